import { useState } from 'react'
import { Image, type ImageSourcePropType, Pressable, StyleSheet, View } from 'react-native'
import critical from '@/assets/img/power-use/price-critical.png'
import deep from '@/assets/img/power-use/price-deep.png'
import flat from '@/assets/img/power-use/price-flat.png'
import peak from '@/assets/img/power-use/price-peak.png'
import valley from '@/assets/img/power-use/price-valley.png'
import { Triangle } from '@/components/basic/Triangle'
import { Empty } from '@/components/page/Empty'
import { Text } from '@/components/text/Text'
import { TextNumber } from '@/components/text/TextNumber'
import type { PeriodElectricity } from '@/services/endpoints/monitoring.records'
import { Colors } from '@/theme/index'
import { isTouPeriod, type TouPeriod, touPeriods } from '@/utils/codes/touPeriod'
import { generateConvert, valueFixedConvert } from '@/utils/convert'

const icons: Record<TouPeriod, ImageSourcePropType> = { critical, peak, flat, valley, deep }

/** What was used in the periods of a day's prices; a tapped one tells from where it came. */
export function PeriodElectricityList({ info }: { info: readonly PeriodElectricity[] }) {
  const [open, setOpen] = useState<string>()
  if (info.length === 0) return <Empty style={styles.empty} />
  return (
    <View style={styles.list}>
      {info.map((period) => {
        const { periodType } = period
        const isOpen = periodType === open
        return (
          <Period
            key={periodType}
            period={period}
            open={isOpen}
            onPress={() => setOpen(isOpen ? undefined : periodType)}
          />
        )
      })}
    </View>
  )
}

/** The unit stands beside the figure's name: only its 万 is left. */
const writeEnergy = (kWh?: number | null) => {
  const [value, unit] = generateConvert(kWh)
  return `${value}${unit.replace('kWh', '')}`
}

interface PeriodProps {
  period: PeriodElectricity
  open: boolean
  onPress: () => void
}

function Period({ period: { periodType, totalEpData, selfUseEData, epData }, open, onPress }: PeriodProps) {
  const known = isTouPeriod(periodType) ? periodType : undefined
  const color = open && styles.openText
  return (
    <View>
      <Pressable role="button" aria-expanded={open} onPress={onPress} style={[styles.row, open && styles.openRow]}>
        <View style={styles.name}>
          {known && <Image source={icons[known]} fadeDuration={0} />}
          <Text style={[styles.nameText, color]}>{known ? touPeriods[known].name : periodType}</Text>
        </View>
        <View style={styles.figure}>
          <Text style={styles.label}>用电量(kWh)</Text>
          <TextNumber style={[styles.value, color]}>{writeEnergy(totalEpData?.ep)}</TextNumber>
        </View>
        <View style={styles.figure}>
          <Text style={styles.label}>用电量占比(%)</Text>
          <TextNumber style={[styles.value, color]}>{valueFixedConvert(totalEpData?.proportion)}</TextNumber>
        </View>
      </Pressable>
      {open && (
        <View style={styles.sources}>
          <View style={styles.pointer}>
            <Triangle color={PANEL} height={6} />
          </View>
          <Source name="光伏消纳电量" share={selfUseEData} />
          <Source name="市电用电量" share={epData} />
        </View>
      )}
    </View>
  )
}

const Source = ({ name, share }: { name: string; share: PeriodElectricity['epData'] }) => (
  <Text style={styles.label}>
    {name} (kWh):{'  '}
    <TextNumber style={styles.source}>
      {writeEnergy(share?.ep)}({valueFixedConvert(share?.proportion)}%)
    </TextNumber>
  </Text>
)

const PANEL = '#FAFAFA'

const styles = StyleSheet.create({
  empty: { backgroundColor: 'transparent' },
  list: { gap: 10 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 54,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: '#EAEAEA',
    borderRadius: 4,
    backgroundColor: '#FBFBFB',
  },
  openRow: { borderColor: Colors.blue, backgroundColor: 'rgba(10, 117, 238, 0.05)' },
  openText: { color: Colors.blue },
  name: { width: 72, flexDirection: 'row', alignItems: 'center', gap: 6 },
  nameText: { fontSize: 14, color: Colors.txtDark },
  figure: { flex: 1, gap: 2 },
  label: { fontSize: 12, lineHeight: 18, color: Colors.txtLight },
  value: { fontSize: 16, lineHeight: 20, fontWeight: 'bold', color: Colors.txtDark },
  sources: { gap: 4, marginTop: 8, padding: 10, borderRadius: 4, backgroundColor: PANEL },
  pointer: { position: 'absolute', top: -6, left: 28 },
  source: { fontSize: 14, color: Colors.txtDark },
})
