import type { ReactNode } from 'react'
import { StyleSheet, TouchableOpacity, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { Colors, Dimension } from '@/theme'
import { MISSING } from '@/utils/number'

interface Props {
  name?: string
  /** At the right end of the name. */
  state?: ReactNode
  onPress?: () => void
  children?: ReactNode
}

/** A project in a list. */
export function ProjectCard({ name, state, onPress, children }: Props) {
  const content = (
    <>
      <View style={styles.heading}>
        <Text numberOfLines={2} style={styles.name}>
          {name || MISSING}
        </Text>
        {state}
      </View>
      {children}
    </>
  )
  if (!onPress) return <View style={styles.card}>{content}</View>
  return (
    <TouchableOpacity role="link" onPress={onPress} style={styles.card}>
      {content}
    </TouchableOpacity>
  )
}

interface DotProps {
  color: string
  text?: string
}

/** How a project is. */
export const StateDot = ({ color, text }: DotProps) => (
  <View style={styles.state}>
    <View style={[styles.dot, { backgroundColor: color }]} />
    <Text numberOfLines={1} style={[styles.stateText, { color }]}>
      {text}
    </Text>
  </View>
)

export const cardStyles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 12 },
  fact: { flexShrink: 1, fontSize: Dimension.fontSmall, lineHeight: 18, color: Colors.txtLight },
})

const styles = StyleSheet.create({
  card: {
    gap: 12,
    marginBottom: 16,
    padding: 16,
    borderRadius: Dimension.radiusBase,
    backgroundColor: Colors.white,
    boxShadow: '0 2px 8px rgba(11, 42, 85, 0.06)',
  },
  heading: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  name: { flex: 1, minWidth: 0, fontSize: 16, lineHeight: 22, fontWeight: 'bold', color: Colors.txtDark },
  state: { flexShrink: 0, flexDirection: 'row', alignItems: 'center', maxWidth: '50%', height: 22 },
  dot: { width: 6, height: 6, marginRight: 6, borderRadius: 3 },
  stateText: { flexShrink: 1, fontSize: Dimension.fontBase, fontWeight: 'bold' },
})
