import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet, View } from 'react-native'
import Svg, { Path } from 'react-native-svg'
import { TapToastView } from '@/components/text/TapToastView'
import { Text } from '@/components/text/Text'
import { TextNumberToast } from '@/components/text/TextNumberToast'
import { Colors, toTheRight } from '@/theme'
import type { UnitValue } from '@/utils/convert'
import { MISSING } from '@/utils/number'
import { calculatePartAngles, calculatePath } from './ring'

interface Part {
  label: string
  /** Of the whole, from 0 to 1. */
  share: number
  figure: UnitValue
}

interface Props {
  caption: string
  total: UnitValue
  selfUse: Part
  grid: Part
}

const BOX = 68
const RADIUS = 32.5
const GAP = 0.02

/** How a total divides between what is used on site and what goes to the grid. */
export function ShareRing({ caption, total, selfUse, grid }: Props) {
  const parts = [
    { ...selfUse, color: '#3D67EF' },
    { ...grid, color: '#F35A53' },
  ]
  const drawn = parts.filter(({ share }) => share !== 0)
  const angles = calculatePartAngles(
    drawn.map(({ share }) => share),
    GAP,
  )
  return (
    <View style={styles.row}>
      <TapToastView showModal={total.value === MISSING} style={styles.ring}>
        <Svg width={BOX} height={BOX} viewBox={`0 0 ${BOX} ${BOX}`} style={StyleSheet.absoluteFill}>
          {angles.map((part, index) => (
            <Path
              key={part.start}
              d={calculatePath(part, BOX, RADIUS)}
              stroke={drawn[index]?.color}
              strokeWidth={3}
              strokeLinecap="round"
              strokeLinejoin="round"
              fill="none"
            />
          ))}
        </Svg>
        <TextNumberToast style={styles.total}>{total.value}</TextNumberToast>
        <LinearGradient colors={['#3D67EF00', '#3D67EF', '#3D67EF00']} {...toTheRight} style={styles.divider} />
        <Text style={styles.caption}>{`${caption}\n(${total.unit})`}</Text>
      </TapToastView>
      <View style={styles.legend}>
        {parts.map(({ label, figure, color }) => (
          <View key={label} style={styles.entry}>
            <View style={[styles.mark, { backgroundColor: color }]} />
            <Text style={styles.label}>{label}</Text>
            <TextNumberToast style={styles.value}>{figure.value}</TextNumberToast>
            <Text style={styles.label}>{figure.unit}</Text>
          </View>
        ))}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginTop: 12 },
  ring: { width: BOX, height: BOX, alignItems: 'center', justifyContent: 'center' },
  total: { fontSize: 12, lineHeight: 16, fontWeight: 'bold', color: Colors.txtDark },
  divider: { width: 40, height: 1, marginVertical: 2 },
  caption: { fontSize: 9, lineHeight: 11, color: Colors.txtDesc, textAlign: 'center' },
  legend: { flex: 1, marginLeft: 20, gap: 6 },
  entry: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 6 },
  mark: { width: 8, height: 8, borderRadius: 2 },
  label: { fontSize: 12, lineHeight: 20, color: Colors.txtLight },
  value: { fontSize: 16, lineHeight: 20, fontWeight: 'bold', color: Colors.txtDark },
})
