import { StyleSheet, View } from 'react-native'
import { Triangle } from '@/components/basic/Triangle'
import { ReturnTrack, trackShare } from '@/components/revenue/ReturnTrack'
import { TextNumber } from '@/components/text/TextNumber'
import { Colors } from '@/theme'
import { s2n } from '@/utils/number'
import { cardStyles } from './cardStyles'

/** A percentage on its way to 100 and somewhat beyond; its label tells it as it is. */
export function AssetReturnBar({ progress }: { progress?: number | null }) {
  const place = `${100 * trackShare(progress)}%` as const
  return (
    <View style={cardStyles.upper}>
      <View style={styles.riders}>
        <TextNumber numberOfLines={1} style={[styles.label, { left: place }]}>
          {`${(s2n(progress) ?? 0).toFixed(2)}%`}
        </TextNumber>
      </View>
      <View style={[styles.pointer, { left: place }]}>
        <Triangle height={4} color={Colors.blue} />
      </View>
      <ReturnTrack progress={progress} />
      <TextNumber style={styles.goal}>100%</TextNumber>
    </View>
  )
}

const LABEL = 50

const styles = StyleSheet.create({
  riders: { marginRight: LABEL },
  label: { width: LABEL, fontSize: 12, lineHeight: 16, textAlign: 'center', color: Colors.blue },
  pointer: { alignSelf: 'flex-start', marginLeft: -4, marginBottom: 2, transform: [{ rotate: '180deg' }] },
  // Below the mark of the track.
  goal: {
    left: `${100 / 1.2}%`,
    width: 40,
    marginLeft: -20,
    fontSize: 10,
    lineHeight: 14,
    textAlign: 'center',
    color: Colors.txtDesc,
  },
})
