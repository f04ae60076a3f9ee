/*
 * Puts a button in the page head that opens a search for stations by name. Each hit is a row
 * which, when pressed, navigates to the detail page with that station and the days now in view.
 * The days are handed from the page through the button to the rows, so a change of station keeps
 * the range.
 */
import { Image, StyleSheet, TouchableOpacity } from 'react-native'
import switchStation from '@/assets/img/station-detail/switch-station.png'
import { StationRow } from '@/components/station/StationRow'
import { Text } from '@/components/text/Text'
import { useListSearch } from '@/hooks/useListSearch'
import { useNavigate } from '@/hooks/useNavigate'
import type { FoundAsset } from '@/services/endpoints/assets.records'
import { useApi } from '@/services/useApi'
import { Colors, touchRoom } from '@/theme'
import { MISSING } from '@/utils/number'

/**
 * Both ends are required: the page fills in its defaults before it passes them on.
 */
interface Days {
  beginDate: string
  endDate: string
}

/** Searches for another station to look at, over the same days. */
export function StationSwitch({ days }: { days: Days }) {
  // The hook returns the function that opens the search, and the button calls it on press.
  const search = useListSearch(useApi().assets.searchStation, {
    placeholder: '请输入电站名称',
    column: 'alias',
    renderItem: ({ item }) => <FoundStation station={item} days={days} />,
  })
  return (
    <TouchableOpacity role="button" style={[styles.button, touchRoom(10)]} onPress={search}>
      <Image source={switchStation} fadeDuration={0} style={styles.picture} />
      <Text style={styles.text}>切换</Text>
    </TouchableOpacity>
  )
}

function FoundStation({ station: { stationId, stationName }, days }: { station: FoundAsset; days: Days }) {
  // A hook may run only inside a component, so each hit is a component of its own and not just
  // markup within renderItem.
  const navigate = useNavigate()
  // No address is passed along, so the header takes the region from the new station's record.
  return (
    <StationRow
      title={stationName || MISSING}
      onPress={() => navigate('InefficientPowerGenerationDetail', { stationId, stationName, ...days })}
      style={styles.found}
    />
  )
}

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  picture: { width: 14, height: 14, tintColor: Colors.txtLight },
  text: { fontSize: 12, lineHeight: 22, color: Colors.txtLight },
  found: { marginTop: 8, marginHorizontal: 16 },
})
