import { useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import type { MeterEnergyRow, SettlementDetail } from '@/services/endpoints/statements.records'
import { Colors } from '@/theme'
import { ChargeTable } from '../statement/ChargeTable'
import { NONE, sumText } from '../statement/cells'
import { MeterTable } from '../statement/MeterTable'

const sides = {
  selfUse: {
    name: '光伏自用电',
    total: '自用电费\n合计',
    read: (statement: SettlementDetail) => ({
      rows: statement.stationPeriodSummaryList,
      sum: statement.totalAmount,
      capitals: statement.totalAmountUpper,
      meters: statement.meterInfoList,
    }),
  },
  systemCost: {
    name: '光伏系统成本',
    total: '系统成本\n电费合计',
    read: (statement: SettlementDetail) => ({
      rows: statement.stationDownSummaryList,
      sum: statement.downTotalAmount,
      capitals: statement.downTotalAmountUpper,
      meters: statement.downMeterInfoList,
    }),
  },
}

type Side = keyof typeof sides

const namesOf = (meter: MeterEnergyRow) => [
  { text: meter.meterDisplayName },
  { text: meter.meterThingCode && `(${meter.meterThingCode})` },
  { text: meter.stateGridMeterName, faded: true },
  { text: meter.stateGridMeterNo && `(${meter.stateGridMeterNo})`, faded: true },
]

/** The energy that was used and, where the statement tells it, what the system costs: each with its own tables. */
export function Sides({ statement }: { statement: SettlementDetail }) {
  const [chosen, choose] = useState<Side>('selfUse')
  const hasBoth = statement.displaySettlementDownFlag === true
  const side = hasBoth ? chosen : 'selfUse'
  const { name, total, read } = sides[side]
  const { rows, sum, capitals, meters } = read(statement)
  return (
    <>
      {hasBoth ? (
        <View role="tablist" style={styles.strip}>
          {(Object.keys(sides) as Side[]).map((one) => (
            <Pressable
              key={one}
              role="tab"
              aria-selected={one === side}
              style={[styles.tab, one === side && styles.chosen]}
              onPressIn={() => choose(one)}
              onPress={() => choose(one)}
            >
              <Text style={[styles.name, one === side && styles.chosenName]}>{sides[one].name}</Text>
            </Pressable>
          ))}
        </View>
      ) : (
        <View style={styles.strip}>
          <View style={[styles.tab, styles.chosen]}>
            <Text style={[styles.name, styles.chosenName]}>{name}</Text>
          </View>
        </View>
      )}
      <ChargeTable
        rows={rows}
        quantity={`计费数量kWh\n(${name})`}
        total={total}
        priceDecimals={6}
        sum={sumText(sum)}
        capitals={capitals || NONE}
      />
      <MeterTable meters={meters} namesOf={namesOf} />
    </>
  )
}

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    marginBottom: 8,
    padding: 2,
    borderRadius: 8,
    backgroundColor: Colors.opacityBlue,
  },
  tab: { flex: 1, height: 40, alignItems: 'center', justifyContent: 'center', borderRadius: 6 },
  chosen: { backgroundColor: Colors.white },
  name: { fontSize: 14, lineHeight: 20, color: Colors.txtLight },
  chosenName: { fontWeight: 'bold', color: Colors.blue },
})
