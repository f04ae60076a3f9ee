/*
 * Shows one station's returns for a month as a pressable row, with the region as a tag beside the
 * name and the figures below in equal columns. What the figures are is up to the subject: its
 * figuresOf turns the station into named pairs of text and unit, and the card only lays them out.
 */
import { StyleSheet, View } from 'react-native'
import { StationRow } from '@/components/station/StationRow'
import { StationTags } from '@/components/station/StationTags'
import { Text } from '@/components/text/Text'
import { TextNumberToast } from '@/components/text/TextNumberToast'
import type { StationMonthReturn } from '@/services/endpoints/investmentReturn.records'
import { Colors } from '@/theme'
import { MISSING } from '@/utils/number'
import type { Subject } from './subjects'

interface Props {
  station: StationMonthReturn
  /**
   * The name of each figure serves as its React key, so names within one subject must differ.
   */
  subject: Subject
  onPress: () => void
}

export function ReturnCard({ station, subject, onPress }: Props) {
  // The location may be null or absent; the empty object lets both names come out undefined.
  const { firstLevelName, secondLevelName } = station.location ?? {}
  // Each level falls back by itself, so a known province still shows beside a missing city. An
  // empty name counts as missing too.
  const region = `${firstLevelName || MISSING} · ${secondLevelName || MISSING}`
  return (
    <StationRow
      title={station.stationName || MISSING}
      right={
        <View style={styles.region}>
          <StationTags tags={[region]} />
        </View>
      }
      onPress={onPress}
    >
      <View style={styles.halves}>
        {subject.figuresOf(station).map(({ name, figure: [value, unit] }) => (
          <View key={name} style={styles.half}>
            <View style={styles.figure}>
              <TextNumberToast style={styles.value}>{value}</TextNumberToast>
              <Text style={styles.unit}>{unit}</Text>
            </View>
            <Text style={styles.name}>{name}</Text>
          </View>
        ))}
      </View>
    </StationRow>
  )
}

/**
 * The region is held to 48% of the width so that a long one leaves room for the station's name.
 */
const styles = StyleSheet.create({
  region: { maxWidth: '48%' },
  halves: { flexDirection: 'row' },
  half: { flex: 1, alignItems: 'center', gap: 4 },
  figure: { flexDirection: 'row', alignItems: 'baseline', gap: 4 },
  value: { fontSize: 20, lineHeight: 26, color: Colors.txtDark },
  unit: { fontSize: 12, lineHeight: 18, color: Colors.txtLight },
  name: { fontSize: 12, lineHeight: 18, color: Colors.txtDesc },
})
