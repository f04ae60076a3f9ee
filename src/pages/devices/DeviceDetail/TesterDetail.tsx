import { StyleSheet } from 'react-native'
import { Card } from '@/components/basic/Card'
import { belowTip, OfflineTip } from '@/components/device/OfflineTip'
import { SHORT, useToast } from '@/components/dialog/useToast'
import { LoadFrame } from '@/components/page/LoadFrame'
import { useLoad } from '@/hooks/useLoad'
import { useApi } from '@/services/useApi'
import { DailyTrendSwitch } from './DailyTrendSwitch'
import { DevicePage } from './DevicePage'
import { DeviceParamGrid } from './DeviceParamGrid'
import { DeviceStatusHeader } from './DeviceStatusHeader'
import { IrradiationTotalsChart } from './IrradiationTotalsChart'

/** An environmental tester: the weather beside the panels. */
export function TesterDetail({ code }: { code: string }) {
  const { getEnvironmentDetail, getTemp } = useApi().deviceDetail
  const toast = useToast()
  const tell = (reason: string) => toast(reason, SHORT)
  const [detail, loadDetail] = useLoad(getEnvironmentDetail, { code }, tell)
  const [temperature, loadTemperature] = useLoad(getTemp, { code }, tell)
  const load = () => Promise.all([loadDetail(), loadTemperature()])

  const device = detail.data?.data ?? {}
  const frame = { request: detail, onRetry: load }
  const hasOffline = !!device.offlineTagList?.length

  return (
    <DevicePage
      status={device.deviceStatusInfo}
      failed={detail.error !== undefined || temperature.error !== undefined}
      load={load}
    >
      <LoadFrame {...frame} style={styles.head}>
        <DeviceStatusHeader deviceType="environmental" {...device} />
      </LoadFrame>
      {hasOffline && <OfflineTip />}
      <Card title="设备参数" style={hasOffline && belowTip}>
        <LoadFrame {...frame}>
          <DeviceParamGrid deviceType="environmental" {...device} />
        </LoadFrame>
      </Card>
      <Card title="日趋势图">
        <DailyTrendSwitch irradiance={frame} temperature={{ request: temperature, onRetry: loadTemperature }} />
      </Card>
      <Card title="辐照累计量">
        <LoadFrame {...frame}>
          <IrradiationTotalsChart sourceData1={device.dayIrradiance ?? none} sourceData2={device.dayIrrTilt ?? none} />
        </LoadFrame>
      </Card>
    </DevicePage>
  )
}

const none: [] = []

const styles = StyleSheet.create({ head: { marginBottom: 16 } })
