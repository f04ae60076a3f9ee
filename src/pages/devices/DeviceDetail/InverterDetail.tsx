import { Image, Pressable, StyleSheet, View } from 'react-native'
import arrowRight from '@/assets/img/common/arrow_right.png'
import { AlarmCard } from '@/components/alarm/AlarmCard'
import { Card } from '@/components/basic/Card'
import { belowTip, OfflineTip } from '@/components/device/OfflineTip'
import { SHORT, useToast } from '@/components/dialog/useToast'
import { LoadFrame } from '@/components/page/LoadFrame'
import { Text } from '@/components/text/Text'
import { useLoad } from '@/hooks/useLoad'
import { useNavigate } from '@/hooks/useNavigate'
import type { DeviceDetailInfo } from '@/services/endpoints/devices.records'
import type { PageQuery } from '@/services/endpoints/paging'
import { useApi } from '@/services/useApi'
import { Colors, touchRoom } from '@/theme/index'
import { useWorkspace } from '@/workspace/useWorkspace'
import { DeviceDailyGenerationChart } from './DeviceDailyGenerationChart'
import { DevicePage } from './DevicePage'
import { DeviceParamGrid } from './DeviceParamGrid'
import { DeviceStatusHeader } from './DeviceStatusHeader'
import { InverterLedgerInfo } from './InverterLedgerInfo'
import { LatestDevOpsLogs } from './LatestDevOpsLogs'
import { PowerCurveCard } from './PowerCurveCard'
import { usePowerCurve } from './usePowerCurve'
import { variants } from './variants'

interface Props {
  code: string
  deviceId?: string | number
}

/** The latest work on an inverter, what is still to be solved first. */
const logsOf = (code: string): PageQuery => ({
  current: 1,
  size: 3,
  orders: [
    { column: 'resolved', asc: true },
    { column: 'start_time', asc: false },
  ],
  queryConditions: [{ column: 'devicesInfo', matchType: 'Like', matchValue: code }],
})

export function InverterDetail({ code, deviceId }: Props) {
  const api = useApi()
  const navigate = useNavigate()
  const toast = useToast()
  const { hasLogs } = variants[useWorkspace().id]
  const tell = (reason: string) => toast(reason, SHORT)

  const [detail, loadDetail] = useLoad(api.deviceDetail.getInverterDetail, { code }, tell)
  const curve = usePowerCurve(code, detail, tell)
  const [logs, loadLogs] = useLoad(api.devOpsLog.getlogList, hasLogs ? logsOf(code) : null, tell)
  const load = () => Promise.all([loadDetail(), curve.reload(), loadLogs()])

  const device = detail.data?.data ?? {}
  const { deviceName, thingId, messageList, offlineTagList, productTime, generationAndTimeList } = device
  const frame = { request: detail, onRetry: loadDetail }
  const hasOffline = !!offlineTagList?.length
  const latestLogs = logs.data?.data?.dataList ?? []

  const openStrings = () => navigate('SeriesInfo', { deviceName, deviceCode: code, thingId, inverterId: thingId })

  return (
    <DevicePage
      status={device.deviceStatusInfo}
      failed={[detail, curve.request, logs].some(({ error }) => error !== undefined)}
      load={load}
    >
      <View style={styles.head}>
        <LoadFrame {...frame}>
          <DeviceStatusHeader deviceType="inverter" {...device} />
        </LoadFrame>
        {!!messageList?.length && (
          <LoadFrame {...frame}>
            <LiveAlarms messageList={messageList} onPress={() => navigate('AlarmPage', { alarmName: deviceName })} />
          </LoadFrame>
        )}
      </View>
      {hasOffline && <OfflineTip />}
      <Card title="基本信息" style={hasOffline && belowTip}>
        <InverterLedgerInfo inverterId={deviceId ?? thingId} />
      </Card>
      <Card
        title="设备参数"
        style={hasOffline && belowTip}
        options={
          thingId
            ? [
                <Text key="strings" role="link" onPress={openStrings} style={styles.strings}>
                  组串详情
                </Text>,
              ]
            : undefined
        }
      >
        <LoadFrame {...frame}>
          <DeviceParamGrid deviceType="inverter" {...device} />
        </LoadFrame>
      </Card>
      <PowerCurveCard {...curve} productTime={productTime} />
      <Card title="日发电量">
        <LoadFrame {...frame}>
          <DeviceDailyGenerationChart sourceData={generationAndTimeList ?? none} />
        </LoadFrame>
      </Card>
      {latestLogs.length > 0 && (
        <Card
          title="运维日志"
          options={[
            <Pressable
              key="more"
              role="link"
              aria-label="运维日志：更多"
              onPress={() => navigate('DevOpsLog')}
              style={touchRoom(12)}
            >
              <Image source={arrowRight} fadeDuration={0} />
            </Pressable>,
          ]}
        >
          <LoadFrame request={logs} onRetry={loadLogs}>
            <LatestDevOpsLogs sourceData={latestLogs} />
          </LoadFrame>
        </Card>
      )}
    </DevicePage>
  )
}

interface LiveAlarmsProps {
  messageList: NonNullable<DeviceDetailInfo['messageList']>
  onPress: () => void
}

const LiveAlarms = ({ messageList, onPress }: LiveAlarmsProps) => (
  <AlarmCard
    message={messageList.map(({ occurTimeStr = '', messageText = '' }) => ({
      time: occurTimeStr,
      content: messageText,
    }))}
    onClick={onPress}
  />
)

const none: [] = []

const styles = StyleSheet.create({
  head: { marginBottom: 16 },
  strings: { fontSize: 14, lineHeight: 20, color: Colors.txtLight, ...touchRoom(8) },
})
