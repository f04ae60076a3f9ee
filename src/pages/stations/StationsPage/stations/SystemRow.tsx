import { Image, StyleSheet, TouchableOpacity, View } from 'react-native'
import ess from '@/assets/img/system/ess.png'
import pv from '@/assets/img/system/pv.png'
import { DataCard } from '@/components/basic/DataCard'
import { Text } from '@/components/text/Text'
import type { SystemListEntry } from '@/services/endpoints/stations.records'
import { Colors } from '@/theme'
import { getMoment } from '@/utils/dates'
import { MISSING } from '@/utils/number'
import { SystemStatusIcons } from './SystemStatusIcons'
import { capacityOf, figuresOf } from './systemFigures'

interface Props {
  system: SystemListEntry
  isStorage: boolean
  isLast: boolean
  onPress: () => void
}

/** A system of a station with what it does now. */
export function SystemRow({ system, isStorage, isLast, onPress }: Props) {
  const { systemName, productionTime, areaName } = system
  const tags = [
    `装机容量${capacityOf(system, isStorage).join('')}`,
    `${getMoment(productionTime, 'YYYY/MM/DD')}并网`,
    areaName || MISSING,
  ]
  return (
    <TouchableOpacity role="link" onPress={onPress} style={[styles.row, !isLast && styles.divided]}>
      <View style={styles.title}>
        <Image source={isStorage ? ess : pv} fadeDuration={0} style={styles.picture} />
        <Text numberOfLines={1} style={styles.name}>
          {systemName || MISSING}
        </Text>
        <SystemStatusIcons system={system} />
      </View>
      <View style={styles.tags}>
        {tags.map((tag, index) => (
          <Text
            // biome-ignore lint/suspicious/noArrayIndexKey: a tag is its place
            key={index}
            numberOfLines={1}
            style={[styles.tag, index === 2 && styles.area]}
          >
            {tag}
          </Text>
        ))}
      </View>
      <View style={styles.figures}>
        {figuresOf(system, isStorage).map(({ label, figure: [value, unit] }) => (
          <DataCard key={label} label={label} value={value} unit={unit} />
        ))}
      </View>
    </TouchableOpacity>
  )
}

const PICTURE = 20
const GAP = 6

const styles = StyleSheet.create({
  row: { paddingTop: 2, paddingBottom: 14 },
  divided: { marginBottom: 12, borderBottomWidth: StyleSheet.hairlineWidth, borderColor: Colors.borderLight },
  title: { flexDirection: 'row', alignItems: 'center' },
  picture: { width: PICTURE, height: PICTURE, marginRight: GAP },
  name: { flexShrink: 1, fontSize: 14, lineHeight: 20, color: Colors.txtDark },
  tags: { flexDirection: 'row', gap: GAP, marginTop: 6, marginLeft: PICTURE + GAP },
  tag: {
    flexShrink: 0,
    paddingHorizontal: 6,
    borderRadius: 2,
    fontSize: 11,
    lineHeight: 18,
    color: Colors.txtLight,
    backgroundColor: Colors.bgDark,
    overflow: 'hidden',
  },
  // Gets the room that the others leave.
  area: { flexShrink: 1 },
  figures: { flexDirection: 'row', marginTop: 12 },
})
