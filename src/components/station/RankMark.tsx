import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import first from '@/assets/img/home/icon-performance-ranking-no1.png'
import second from '@/assets/img/home/icon-performance-ranking-no2.png'
import third from '@/assets/img/home/icon-performance-ranking-no3.png'
import { TextNumber } from '@/components/text/TextNumber'

const medals = [first, second, third]

interface Props {
  rank?: number | null
  /** Off: the first three have numbers, too, as in a list of those that do badly. */
  hasMedals?: boolean
  style?: StyleProp<ViewStyle>
}

/** A place in a ranking; its room stays free when there is none. */
export function RankMark({ rank, hasMedals = true, style }: Props) {
  const place = rank ?? 0
  const medal = hasMedals ? medals[place - 1] : undefined
  return (
    <View style={[styles.cell, style]}>
      {medal ? (
        <Image source={medal} fadeDuration={0} aria-label={`第${place}名`} style={styles.medal} />
      ) : (
        place > 0 && <TextNumber style={styles.number}>{place}</TextNumber>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  cell: { width: 50, alignItems: 'center', justifyContent: 'center' },
  medal: { width: 20, height: 21.73 },
  number: { fontSize: 16, lineHeight: 22, fontWeight: 'bold', color: '#C9C9C9' },
})
