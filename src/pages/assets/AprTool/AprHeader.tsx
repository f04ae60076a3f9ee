import { useHeaderHeight } from '@react-navigation/elements'
import { LinearGradient } from 'expo-linear-gradient'
import { useState } from 'react'
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native'
import { TipModal } from '@/components/dialog/TipModal'
import { Text } from '@/components/text/Text'
import { Colors, scaleFont } from '@/theme'

interface Props {
  title: string
  description: string
  /** How the figures below are computed. */
  rule: string
  picture: ImageSourcePropType
  height: number
}

/** The band under the clear header of both returns pages. A tap on its text explains the rule. */
export function AprHeader({ title, description, rule, picture, height }: Props) {
  const [explaining, setExplaining] = useState(false)
  const paddingTop = useHeaderHeight()
  return (
    <LinearGradient colors={['#0860D6', '#3F9BFA']} style={[styles.band, { minHeight: scaleFont(height), paddingTop }]}>
      <View style={styles.texts}>
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        <Text role="button" onPress={() => setExplaining(true)} style={styles.description}>
          {description}
          <Text style={styles.link}>测算规则。</Text>
        </Text>
      </View>
      <AprHeaderImg source={picture} />
      <TipModal visible={explaining} onCancel={() => setExplaining(false)} title="年利率测算规则" desc={rule} />
    </LinearGradient>
  )
}

export const AprHeaderImg = ({ source }: { source: ImageSourcePropType }) => (
  <Image source={source} fadeDuration={0} resizeMode="contain" style={styles.picture} />
)

const styles = StyleSheet.create({
  band: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingLeft: 16, paddingRight: 8 },
  texts: { flex: 1, gap: 8, paddingBottom: 12 },
  title: { fontSize: 24, lineHeight: 32, fontWeight: 'bold', color: Colors.white },
  description: { fontSize: 12, lineHeight: 18, color: 'rgba(255, 255, 255, 0.7)' },
  link: { color: Colors.white },
  picture: { width: scaleFont(120), height: scaleFont(120) },
})
