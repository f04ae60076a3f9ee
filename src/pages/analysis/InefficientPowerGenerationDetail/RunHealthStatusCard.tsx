/*
 * Shows a verdict as a tinted card with a picture on the left and a sentence on the right. The
 * verdict arrives complete from verdictOn, with wording and look already merged, so nothing is
 * decided here about health. Only the parts a verdict has are drawn: a coloured figure within the
 * sentence, and a coloured name below it.
 */
import { LinearGradient } from 'expo-linear-gradient'
import { Image, StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { TextNumber } from '@/components/text/TextNumber'
import { Colors } from '@/theme'
import type { verdictOn } from './verdicts'

/** What the platform thinks of a site, beside others of its city. */
export function RunHealthStatusCard({ verdict }: { verdict: ReturnType<typeof verdictOn> }) {
  // The shadow colour serves twice, as the start of the gradient and as the flat ellipse under the
  // picture, while color marks the figure and the name.
  const { lead, figure, rest, name, picture, color, shadow } = verdict
  return (
    <LinearGradient colors={[shadow, Colors.white]} style={styles.card}>
      <View style={styles.sign}>
        <Image source={picture} fadeDuration={0} />
        <View style={[styles.ground, { backgroundColor: shadow }]} />
      </View>
      <View style={styles.texts}>
        <Text style={[styles.text, !name && styles.apart]}>
          {lead}
          {figure && <TextNumber style={[styles.figure, { color }]}>{`  ${figure}  `}</TextNumber>}
          {rest}
        </Text>
        {name && <Text style={[styles.name, { color }]}>{name}</Text>}
      </View>
    </LinearGradient>
  )
}

/**
 * Verdicts without a name break their text with two newlines, so the tighter line height keeps the
 * empty line between them small.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 100,
    marginBottom: 12,
    padding: 12,
    borderRadius: 8,
  },
  sign: { alignItems: 'center', gap: 4 },
  ground: { width: 34, height: 4, borderRadius: 17 },
  texts: { flex: 1, gap: 4 },
  text: { fontSize: 12, lineHeight: 22, color: Colors.txtDark },
  // An empty line stands between the two lines of a text without a name.
  apart: { lineHeight: 15 },
  figure: { fontSize: 16 },
  name: { fontSize: 16, lineHeight: 24, fontWeight: 'bold' },
})
