import { useMemo, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { ListTabs } from '@/components/basic/ListTabs'
import { useLoadingSign } from '@/components/dialog/useLoadingSign'
import { Empty } from '@/components/page/Empty'
import { LoadState } from '@/components/page/LoadState'
import { PageContainer } from '@/components/page/PageContainer'
import { Text } from '@/components/text/Text'
import { useLastKnown } from '@/hooks/useLastKnown'
import { useLoad } from '@/hooks/useLoad'
import { useParams } from '@/hooks/useParams'
import { useSend } from '@/hooks/useSend'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { Colors } from '@/theme'
import { MISSING } from '@/utils/number'
import { StringGrid } from './StringGrid'
import { stringRows } from './stringRows'

export interface SeriesParams {
  /** Of an inverter. */
  thingId: string | number
  deviceName?: string
  /** Its serial number. */
  deviceCode?: string
}

const tabs = [
  { key: 'detail', label: '组串详情' },
  { key: 'maintain', label: '组串维护' },
] as const

/** The PV strings of an inverter: what they give, and a switch for each. */
export default function Series() {
  const { deviceName, deviceCode } = useParams<'series'>()
  const [tab, setTab] = useState<(typeof tabs)[number]['key']>('detail')
  const { strings, request, load, toggle } = useStrings()
  return (
    <PageContainer title="组串信息" backgroundColor={Colors.white} safeAreaShown>
      <ScrollView contentContainerStyle={styles.page}>
        <View style={styles.head}>
          <Text role="heading" style={styles.name}>
            {deviceName || MISSING}
          </Text>
          <Text style={styles.code}>序列号：{deviceCode || MISSING}</Text>
        </View>
        <ListTabs tabs={tabs} activeKey={tab} onPress={({ key }) => setTab(key)} style={styles.tabs} />
        {!strings && <LoadState request={request} onRetry={load} />}
        {strings?.length === 0 && <Empty desc="暂无数据" />}
        {strings && <StringGrid strings={strings} onToggle={tab === 'maintain' ? toggle : undefined} />}
      </ScrollView>
    </PageContainer>
  )
}

function useStrings() {
  const { thingId: inverterId } = useParams<'series'>()
  const { getCurrentseries, updateCurrentSeries } = useApi().appVersion
  const sign = useLoadingSign()
  const [request, load] = useLoad(getCurrentseries, { inverterId })
  const [, update] = useRequest(updateCurrentSeries)
  const told = useLastKnown(useMemo(() => stringRows(request.data?.data), [request.data]))
  // What the user has switched since the platform has told the strings.
  const [switched, setSwitched] = useState<Readonly<Record<number, boolean>>>({})

  const [, toggle] = useSend(async (number: number, isOn: boolean) => {
    const before = switched
    setSwitched({ ...before, [number]: isOn })
    sign.show()
    try {
      await update({ inverterId, number: String(number), switchFlag: isOn })
    } catch (refusal) {
      setSwitched(before)
      throw refusal
    } finally {
      // Also after a failure: perhaps only the answer was lost.
      if (await load()) setSwitched({})
      sign.close()
    }
  })

  return {
    strings: told?.map((string) => ({ ...string, isOn: switched[string.number] ?? string.isOn })),
    request,
    load,
    toggle,
  }
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, paddingBottom: 45 },
  head: { gap: 4, padding: 16, borderBottomWidth: 10, borderBottomColor: Colors.bgLight },
  name: { fontSize: 20, lineHeight: 28, fontWeight: 'bold', color: Colors.txtDark },
  code: { fontSize: 14, lineHeight: 20, color: Colors.txtLight },
  tabs: { justifyContent: 'space-around', paddingVertical: 12 },
})
