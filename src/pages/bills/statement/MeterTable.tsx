import { Fragment } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import type { MeterEnergyRow } from '@/services/endpoints/statements.records'
import { Colors } from '@/theme'
import { entriesOf } from '@/utils/entriesOf'
import { meterText } from './cells'
import { tableStyles } from './tableStyles'

interface Props {
  meters?: readonly MeterEnergyRow[] | null
  /** The texts that name a meter, one below the other. */
  namesOf: (meter: MeterEnergyRow) => MeterName[]
}

export interface MeterName {
  text?: string | null
  faded?: boolean
}

/** What each meter of a statement counted. */
export const MeterTable = ({ meters, namesOf }: Props) => (
  <View style={tableStyles.table}>
    <View style={styles.row}>
      {['电表号', '', '电量'].map((head) => (
        <View key={head} style={[tableStyles.label, styles.third]}>
          <Text style={tableStyles.labelText}>{head}</Text>
        </View>
      ))}
    </View>
    {entriesOf(meters).map((meter, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: a meter may come without a name
      <Fragment key={index}>
        {index > 0 && <View style={styles.gap} />}
        <View style={styles.row}>
          <View style={[tableStyles.cell, styles.third]}>
            {namesOf(meter).map(
              ({ text, faded }, line) =>
                text && (
                  // biome-ignore lint/suspicious/noArrayIndexKey: lines never change places
                  <Text key={line} style={[styles.name, faded && styles.faded]}>
                    {text}
                  </Text>
                ),
            )}
          </View>
          <View style={styles.figures}>
            {entriesOf(meter.meterDetailList).map((line, place) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: two lines may have one name
              <View key={place} style={[styles.row, styles.line]}>
                <View style={[tableStyles.cell, styles.half]}>
                  <Text style={tableStyles.labelText}>{line.electricityType}</Text>
                </View>
                <View style={[tableStyles.cell, styles.half]}>
                  <Text style={tableStyles.figure}>{meterText(line)}</Text>
                </View>
              </View>
            ))}
          </View>
        </View>
      </Fragment>
    ))}
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  third: { width: '33.33%' },
  figures: { flex: 1 },
  line: { flexGrow: 1, minHeight: 42 },
  half: { width: '50%' },
  gap: { height: 8, backgroundColor: Colors.bgDark },
  name: { maxWidth: '100%', fontSize: 12, lineHeight: 18, color: Colors.txtDark, textAlign: 'center' },
  faded: { color: Colors.txtDesc },
})
