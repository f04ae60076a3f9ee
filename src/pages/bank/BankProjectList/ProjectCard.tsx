import type { ReactNode } from 'react'
import { StyleSheet, TouchableOpacity, View } from 'react-native'
import { DotLabel } from '@/components/basic/DotLabel'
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

/** How a project is. */
export const ProjectState = (state: { color: string; label?: string }) => (
  <DotLabel {...state} style={styles.state} labelStyle={styles.stateLabel} />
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
  state: { flexShrink: 0, maxWidth: '50%', height: 22 },
  stateLabel: { fontWeight: 'bold' },
})
