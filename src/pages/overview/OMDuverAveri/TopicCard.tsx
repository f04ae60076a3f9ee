import type { ReactNode } from 'react'
import { StyleSheet, TouchableOpacity, View } from 'react-native'
import { TitleMark } from '@/components/basic/TitleMark'
import { homeCardStyles } from '@/components/home/homeCardStyles'
import { Text } from '@/components/text/Text'
import { Colors } from '@/theme'

interface Props {
  title: string
  /** All of the card leads on. */
  onPress?: () => void
  children: ReactNode
}

/** A card of the dashboard under its title. */
export function TopicCard({ title, onPress, children }: Props) {
  const content = (
    <>
      <View style={styles.heading}>
        <TitleMark />
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
      </View>
      {children}
    </>
  )
  if (!onPress) return <View style={homeCardStyles.card}>{content}</View>
  return (
    <TouchableOpacity role="link" activeOpacity={0.8} onPress={onPress} style={homeCardStyles.card}>
      {content}
    </TouchableOpacity>
  )
}

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center' },
  title: { fontSize: 14, lineHeight: 20, fontWeight: 'bold', color: Colors.txtDark },
})
