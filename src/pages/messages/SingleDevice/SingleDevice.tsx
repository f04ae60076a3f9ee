/*
 * Lays out the page of one inverter: name, state, serial number and live figures, then its recent
 * alarms, today's power curve and the way to its maintenance records. One request for the running
 * data feeds the heading, the figures and the curve, while LatestAlarms and LogsRow load for
 * themselves. A pull runs the page's own load through renew, and the renewal reaches those two by
 * RefreshContext. The alarms go by the serial number from the params, the records by the one in
 * the answer.
 */
import { useNavigation } from '@react-navigation/native'
import { useMemo } from 'react'
import { StyleSheet, TouchableOpacity, View } from 'react-native'
import { Card } from '@/components/basic/Card'
import { CopyButton } from '@/components/basic/CopyButton'
import { Charts } from '@/components/chart/Charts'
import { StatusBackground } from '@/components/device/StatusBackground'
import { SHORT, useToast } from '@/components/dialog/useToast'
import { fillDayOfFiveMin } from '@/components/monitor/power/fillDayOfFiveMin'
import { peakOption } from '@/components/monitor/power/peakOption'
import { Empty } from '@/components/page/Empty'
import { LoadFrame } from '@/components/page/LoadFrame'
import { PageContainer } from '@/components/page/PageContainer'
import { MyRefreshControl } from '@/components/pull-refresh/MyRefreshControl'
import { MyScrollView } from '@/components/pull-refresh/MyScrollView'
import { Text } from '@/components/text/Text'
import { RefreshContext, useLoad } from '@/hooks/useLoad'
import { useParams } from '@/hooks/useParams'
import { usePull } from '@/hooks/usePull'
import { useRenewal } from '@/hooks/useRenewal'
import { useApi } from '@/services/useApi'
import { Colors, touchRoom } from '@/theme/index'
import { entriesOf } from '@/utils/entriesOf'
import { LatestAlarms } from './LatestAlarms'
import { LiveFigures } from './LiveFigures'
import { LogsRow } from './LogsRow'
import { statusOf } from './status'

/**
 * Each field is optional, so the page has to bear the lack of any: without thingCode nothing is
 * requested, and without stationId the record conditions carry an empty string.
 */
export interface SingleDeviceParams {
  stationId?: string | number
  /** The inverter's serial number. */
  thingCode?: string
  /** "inverter" for whoever knows it as one. */
  deviceType?: string
  stationParams?: { stationName?: string }
}

/** An inverter as a message leads to it: how it runs today, and what was wrong with it lately. */
export default function SingleDevice() {
  const { stationId, thingCode, deviceType, stationParams } = useParams<'SingleDevice'>()
  const toast = useToast()
  // isPowerCurve goes along since the curve below is drawn from timeAndValueList in the same
  // answer. A failure is also told in a toast, besides the request state that LoadFrame gets.
  const [request, load] = useLoad(
    useApi().monitor.runningData,
    thingCode ? { code: thingCode, isPowerCurve: true } : null,
    (reason) => toast(reason, SHORT),
  )
  // Both RefreshContext providers below get this one renewal. A new part of the page that loads
  // for itself has to stand within such a provider to be reached by it.
  const [renewal, renew] = useRenewal()
  const pull = usePull(() => renew(load))

  // The empty object lets the fields be taken apart before an answer has come. It is a new one at
  // each render, so the memos below depend on the single fields and not on device.
  const device = request.data?.data ?? {}
  const { code, thingId, deviceName, deviceStatus, timeAndValueList } = device
  // Undefined for a state that statusOf doesn't know, and while nothing is loaded; the heading
  // then leaves out the dot and the label.
  const status = statusOf(deviceStatus, deviceType)
  // The header gets the same element until one of these fields changes. The thingId goes out under
  // two names, as thingId and as inverterId.
  const strings = useMemo(
    () => <StringsButton deviceName={deviceName} deviceCode={code} thingId={thingId} inverterId={thingId} />,
    [deviceName, code, thingId],
  )
  // Entries whose dateTime is no string are dropped before fillDayOfFiveMin gets them, and each
  // value is made a number afterwards. Without a list the curve is undefined, but an empty list is
  // truthy and still makes a chart.
  const curve = useMemo(
    () =>
      timeAndValueList &&
      peakOption(
        fillDayOfFiveMin(entriesOf(timeAndValueList).filter(({ dateTime }) => typeof dateTime === 'string')).map(
          ({ value }) => Number(value),
        ),
        blue,
      ),
    [timeAndValueList],
  )

  // Empty stands in for the chart only when an answer has come without a curve; before that,
  // Charts is drawn with undefined options and holds the place. LiveFigures gets the raw data
  // rather than the empty object, as it tells by undefined that there is nothing to show.
  return (
    <PageContainer title="设备详情" headerTransparent headerRight={strings}>
      <StatusBackground statusStr={deviceStatus} />
      <MyScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
        refreshControl={<MyRefreshControl {...pull} />}
      >
        <LoadFrame request={request} onRetry={load}>
          <View style={styles.heading}>
            <Text numberOfLines={2} style={styles.name}>
              {deviceName}
            </Text>
            {status && (
              <>
                <View style={[styles.dot, { backgroundColor: status.color }]} />
                <Text style={[styles.status, { color: status.color }]}>{status.label}</Text>
              </>
            )}
          </View>
          <View style={styles.serial}>
            {code ? (
              <CopyButton text={code} label="复制序列号">
                <Text style={styles.code}>序列号：{code}</Text>
              </CopyButton>
            ) : (
              <Text style={styles.code}>序列号：</Text>
            )}
          </View>
          <LiveFigures device={request.data?.data} />
        </LoadFrame>
        <Card title="实时告警" titleMask>
          <RefreshContext value={renewal}>
            <LatestAlarms code={thingCode} />
          </RefreshContext>
        </Card>
        <Card title="24小时功率曲线" titleMask>
          {request.data && !curve ? <Empty /> : <Charts options={curve} style={styles.chart} />}
        </Card>
        <RefreshContext value={renewal}>
          <LogsRow stationId={stationId} stationName={stationParams?.stationName} code={code} name={deviceName} />
        </RefreshContext>
      </MyScrollView>
    </PageContainer>
  )
}

/**
 * A component of its own, so that it can call useNavigation while the element is made in a memo.
 * The params go on to the SeriesInfo page as they are.
 */
function StringsButton(params: ReactNavigation.RootParamList['SeriesInfo']) {
  const navigation = useNavigation()
  return (
    <TouchableOpacity role="button" onPress={() => navigation.navigate('SeriesInfo', params)} style={touchRoom(10)}>
      <Text style={styles.strings}>组串信息</Text>
    </TouchableOpacity>
  )
}

/**
 * The area fades from an opacity of 0.2 to 0. Being constant, it needn't be among the dependencies
 * of the curve's memo.
 */
const blue = {
  line: ['#0A75EE', '#7ADBFF'],
  area: ['rgba(10, 117, 238, 0.2)', 'rgba(10, 117, 238, 0)'],
  peak: { color: Colors.blue, fontSize: 10 },
} as const

/**
 * The heading's minimum of 28 is the line height of the name, so the row keeps its height while
 * the name is still empty.
 */
const styles = StyleSheet.create({
  content: { paddingTop: 16, paddingHorizontal: 16, paddingBottom: 24 },
  heading: { flexDirection: 'row', alignItems: 'center', minHeight: 28 },
  name: { flex: 1, fontSize: 20, lineHeight: 28, fontWeight: 'bold', color: Colors.txtDark },
  dot: { width: 4, height: 4, marginHorizontal: 6, borderRadius: 2 },
  status: { fontSize: 16, lineHeight: 24, fontWeight: 'bold' },
  serial: { flexDirection: 'row', marginTop: 8, marginBottom: 24 },
  code: { fontSize: 14, lineHeight: 20, color: Colors.txtLight },
  chart: { height: 190 },
  strings: { fontSize: 14, lineHeight: 20, color: Colors.blue },
})
