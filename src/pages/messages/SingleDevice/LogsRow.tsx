/*
 * Shows the number of maintenance records of a device in a row that opens the page of these
 * records. The same query conditions serve the count and the page, so both speak of the same
 * records. The row can be pressed before the count has come, or without one.
 */
import { useNavigation } from '@react-navigation/native'
import { useMemo } from 'react'
import { Image, StyleSheet, TouchableOpacity } from 'react-native'
import arrow from '@/assets/img/common/arrow_right.png'
import icon from '@/assets/img/message/recordIcon.png'
import { Text } from '@/components/text/Text'
import { useLoad } from '@/hooks/useLoad'
import type { QueryCondition } from '@/services/endpoints/paging'
import { useApi } from '@/services/useApi'
import { Colors } from '@/theme/index'
import { MISSING } from '@/utils/number'

interface Props {
  stationId?: string | number
  stationName?: string
  /** The device's serial number, once it is known. */
  code?: string
  name?: string
}

/**
 * Outside the component, so that it is the same array at each render.
 */
const orders = [
  { column: 'resolved', asc: true },
  { column: 'start_time', asc: false },
]

/** How much work was done on the device, and the way to the records of it. */
export function LogsRow({ stationId, stationName, code, name }: Props) {
  const navigation = useNavigation()
  // Missing values become empty strings, so each condition has a matchValue. The memo hands out a
  // new array only when the station or the device changes.
  const outQuery = useMemo<QueryCondition[]>(
    () => [
      { column: 'stationId', matchType: 'Equals', matchValue: stationId ?? '' },
      { column: 'devicesInfo', matchType: 'Like', matchValue: code ?? '' },
      { column: 'stationName,creator', matchType: 'Like', matchValue: '' },
    ],
    [stationId, code],
  )
  // Only the total of the answer is used, not the ten records of the page.
  const [{ data: answer }] = useLoad(
    useApi().devOpsLog.getlogList,
    code ? { current: 1, size: 10, orders, queryConditions: outQuery } : null,
  )

  // The name falls back to the serial number: code "A1" without a name gives { code: "A1", name:
  // "A1" }. Without a code no device is handed over at all.
  const open = () => {
    const deviceSimpleInfoList = code ? [{ code, name: name ?? code }] : undefined
    navigation.navigate('DevOpsLog', { deviceSimpleInfoList, stationName, stationId, outQuery })
  }
  // No answer yet shows MISSING; an answer without a total shows 0.
  return (
    <TouchableOpacity role="button" onPress={open} style={styles.row}>
      <Image source={icon} fadeDuration={0} style={styles.icon} />
      <Text style={styles.text}>此设备已有{answer ? (answer.data?.total ?? 0) : MISSING}条运维记录</Text>
      <Image source={arrow} fadeDuration={0} />
    </TouchableOpacity>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: 14,
    padding: 16,
    borderRadius: 8,
    backgroundColor: Colors.white,
  },
  icon: { width: 17, height: 18, marginRight: 8 },
  text: { flex: 1, fontSize: 14, lineHeight: 20, color: Colors.txtDark },
})
