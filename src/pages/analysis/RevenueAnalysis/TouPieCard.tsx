import { useMemo, useState } from 'react'
import { Image, Pressable, StyleSheet, View } from 'react-native'
import swap from '@/assets/img/revenue/swap.png'
import { Text } from '@/components/text/Text'
import { useConvert } from '@/hooks/useConvert'
import { Colors, touchRoom } from '@/theme/index'
import { type DetailRow, type DetailType, details, splitTag } from './details'
import { periodColors } from './shares'
import { TouSplit } from './TouSplit'

const initPieData = [
  { period: 'critical', label: '尖峰:\u00a0', colors: periodColors.yellow },
  { period: 'peak', label: '高峰:\u00a0', colors: periodColors.red },
  { period: 'flat', label: '平段:\u00a0', colors: periodColors.blue },
  { period: 'valley', label: '低谷:\u00a0', colors: periodColors.teal },
  { period: 'deep', label: '深谷:\u00a0', colors: periodColors.violet },
] as const

/** How one total of a row splits over the periods of the day's prices, or, after a switch, the other. */
export function TouPieCard({ data, type }: { data: DetailRow; type: DetailType }) {
  const { unitConvertGenerate, unitConvertIncome } = useConvert()
  const [switched, setSwitched] = useState(false)
  const { unit, splits } = details[type]
  const [shown, other] = switched ? [splits[1], splits[0]] : splits

  const shares = useMemo(() => {
    const convert = unit === '元' ? unitConvertIncome : unitConvertGenerate
    return initPieData.map(({ period, ...look }) => {
      const value = data.values[splitTag(shown.prefix, period)]
      const figure = convert(value)
      return { ...look, value, text: String(figure.value), unit: figure.unit }
    })
  }, [data, unit, shown, unitConvertGenerate, unitConvertIncome])

  return (
    <TouSplit shares={shares}>
      <Pressable role="button" style={touchRoom(8)} onPress={() => setSwitched(!switched)}>
        <View style={styles.switch}>
          <Image source={swap} fadeDuration={0} />
          <Text style={styles.label}>{`切换${other.name}`}</Text>
        </View>
      </Pressable>
    </TouSplit>
  )
}

const styles = StyleSheet.create({
  switch: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderWidth: 0.5,
    borderColor: '#969696',
    borderRadius: 4,
  },
  label: { fontSize: 10, lineHeight: 14, color: Colors.txtDark },
})
