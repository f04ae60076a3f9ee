/*
 * Shows power, inner temperature and today's yield of an inverter side by side in a white card.
 * The figures come from the device handed in and pass through the converters of useConvert;
 * nothing is loaded here.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { useConvert } from '@/hooks/useConvert'
import type { InverterRunningData } from '@/services/endpoints/monitoring.records'
import { Colors } from '@/theme/index'

/** What the inverter does right now. */
export function LiveFigures({ device }: { device?: InverterRunningData }) {
  const { powerConvert, temperatureConvert, generateConvert } = useConvert()
  // Each figure is read as a pair, the value first and the unit second. The degree sign is
  // appended to what temperatureConvert gives, so that has to be one element for the unit to land
  // second.
  const figures = [
    { name: '实时功率', figure: powerConvert(device?.realTimePower) },
    { name: '内部温度', figure: [...temperatureConvert(device?.internalTemperature), '℃'] },
    { name: '今日发电', figure: generateConvert(device?.todayPowerGeneration) },
  ]
  return (
    <View style={styles.card}>
      {device &&
        figures.map(({ name, figure: [value, unit] }) => (
          <View key={name} style={styles.figure}>
            <Text numberOfLines={1} adjustsFontSizeToFit style={styles.value}>
              {value}
              <Text style={styles.unit}>{`\u00A0${unit}`}</Text>
            </Text>
            <Text style={styles.name}>{name}</Text>
          </View>
        ))}
    </View>
  )
}

/**
 * The 82 is the height of a filled card: 16 + 28 + 4 + 18 + 16. So the card keeps its size when
 * the device arrives.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    minHeight: 82,
    marginBottom: 16,
    paddingVertical: 16,
    borderRadius: 8,
    backgroundColor: Colors.white,
  },
  figure: { flex: 1, alignItems: 'center', paddingHorizontal: 4 },
  value: { fontSize: 20, lineHeight: 28, fontWeight: 'bold', color: Colors.txtDark },
  unit: { fontSize: 10 },
  name: { marginTop: 4, fontSize: 12, lineHeight: 18, color: Colors.txtLight },
})
