import { LinearGradient } from 'expo-linear-gradient'
import type { ReactNode } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import arrow from '@/assets/img/common/progress-arrow.png'
import { GradientText } from '@/components/text/GradientText'
import { placeLabel } from '@/components/text/gradient/placeLabel'
import { Text } from '@/components/text/Text'
import { useClientLayout } from '@/hooks/useClientLayout'
import { FIGURE_FONT, iosFont, token, toTheRight } from '@/theme/index'

interface Props {
  /** How much of the month has passed. */
  timePercentage: number
  /** How much of the month's target has been generated; more than 100 fills the track, too. */
  powerPercentage: number
}

const { linearMain, linearMainEnd } = token.color
const ofPower = { colors: ['#5850CC', '#C14779'] as const, ...toTheRight }

/** Sets the share of a month's target against that of its time. */
export function TimePowerProgress({ timePercentage, powerPercentage }: Props) {
  const [{ width }, measure] = useClientLayout()
  const time = withinTrack(timePercentage)
  const power = withinTrack(powerPercentage)
  return (
    <View style={styles.room}>
      <View onLayout={measure} style={styles.track}>
        <View style={[styles.fill, styles.time, { width: `${time}%` }]} />
        <LinearGradient
          colors={[linearMain, linearMainEnd]}
          {...toTheRight}
          style={[styles.fill, { width: `${power}%` }]}
        />
        <Label side="above" percentage={time} track={width}>
          <Text numberOfLines={1} style={styles.timeText}>
            时间进度 {timePercentage.toFixed(1)}%
          </Text>
        </Label>
        <Label side="below" percentage={power} track={width}>
          <View style={styles.power}>
            <GradientText {...ofPower} style={styles.powerText}>{`发电进度\u00a0`}</GradientText>
            <GradientText {...ofPower} style={[styles.powerText, styles.figure]}>
              {`${powerPercentage.toFixed(1)}%`}
            </GradientText>
          </View>
        </Label>
      </View>
    </View>
  )
}

const withinTrack = (percentage: number) => Math.min(100, Math.max(0, percentage))

interface LabelProps {
  side: 'above' | 'below'
  percentage: number
  track: number
  children: ReactNode
}

/** Its arrow points at the end of a fill. Near an end of the track the whole label keeps to one side of it. */
function Label({ side, percentage, track, children }: LabelProps) {
  const [{ width }, measure] = useClientLayout()
  return (
    <View onLayout={measure} style={[styles.label, styles[side], placeLabel(percentage, width, track)]}>
      {side === 'above' && children}
      <Image source={arrow} fadeDuration={0} style={[styles.arrow, side === 'above' && styles.turned]} />
      {side === 'below' && children}
    </View>
  )
}

const styles = StyleSheet.create({
  room: { paddingVertical: 30 },
  track: { height: 6, borderRadius: 3, backgroundColor: '#EDEDED' },
  fill: { position: 'absolute', left: 0, height: 6, borderRadius: 3 },
  time: { backgroundColor: 'rgba(200, 71, 115, 0.5)' },
  label: { position: 'absolute' },
  above: { top: -30 },
  below: { bottom: -30 },
  arrow: { width: 6, height: 5 },
  turned: { transform: [{ rotate: '180deg' }] },
  timeText: { fontSize: 12, lineHeight: 17, fontFamily: iosFont('PingFangSC-Regular'), color: '#C84773' },
  power: { flexDirection: 'row' },
  powerText: { fontSize: 12, lineHeight: 17, fontWeight: '400' },
  figure: { fontFamily: FIGURE_FONT },
})
