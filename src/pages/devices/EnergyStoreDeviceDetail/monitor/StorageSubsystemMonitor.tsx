import { useNavigation } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import batteryIcon from '@/assets/img/storage/battery.png'
import converterIcon from '@/assets/img/storage/pcs.png'
import { ExpandableCard } from '@/components/basic/ExpandableCard'
import { LoadFrame } from '@/components/page/LoadFrame'
import { Text } from '@/components/text/Text'
import { TextNumber } from '@/components/text/TextNumber'
import { useLoad } from '@/hooks/useLoad'
import { useApi } from '@/services/useApi'
import { Colors, token } from '@/theme/index'
import { DEVICE_CODE_ENUM } from '@/utils/codes/device'
import { MISSING } from '@/utils/number'
import { figure } from '../figure'
import { AssistCards } from './AssistCards'
import { DeviceStatusCard } from './DeviceStatusCard'

interface Props {
  /** Of the cabinet. */
  id: string | number
  isWorking: boolean
}

/** What stands in a cabinet: the converter and the battery lead to pages of their own. */
export function StorageSubsystemMonitor({ id, isWorking }: Props) {
  const navigation = useNavigation()
  const [request, load] = useLoad(useApi().deviceStorage.subSystemMonitor, { id })
  const { pcsSys, batterySys, assistSys } = request.data?.data ?? {}
  const converterId = pcsSys?.id
  const batteryId = batterySys?.id
  return (
    <LoadFrame request={request} onRetry={load}>
      <ExpandableCard
        prefixIcon
        title="设备监测"
        expandChildren={<AssistCards systems={assistSys} isWorking={isWorking} />}
        style={styles.card}
      >
        <DeviceStatusCard
          title="PCS"
          icon={converterIcon}
          status={pcsSys?.status}
          onPress={
            converterId
              ? () => navigation.navigate('PCSDeviceDetail', { id: converterId, type: DEVICE_CODE_ENUM.StorePCS })
              : undefined
          }
          data={[
            { label: '实时功率', value: figure(pcsSys?.realTimePower, { times: 1 / 1000 }), unit: 'kW' },
            { label: '今日充电量', value: figure(pcsSys?.todayCharge), unit: 'kWh' },
            { label: '今日放电量', value: figure(pcsSys?.todayDischarge), unit: 'kWh' },
          ]}
        />
        <DeviceStatusCard
          title="电池系统"
          icon={batteryIcon}
          status={batterySys?.status}
          onPress={
            batteryId
              ? () => navigation.navigate('BMSDeviceDetail', { id: batteryId, type: DEVICE_CODE_ENUM.StoreBMS })
              : undefined
          }
          data={[
            { label: 'SOC/SOH', value: <ChargeAndHealth soc={batterySys?.soc} soh={batterySys?.soh} /> },
            { label: '电芯温度极差', value: figure(batterySys?.tinCellDiff?.value), unit: '℃' },
            { label: '电芯电压极差', value: figure(batterySys?.ucellDiff?.value, { times: 1000 }), unit: 'mV' },
          ]}
        />
      </ExpandableCard>
    </LoadFrame>
  )
}

/** Two shares in percent. */
function ChargeAndHealth({ soc, soh }: { soc?: number; soh?: number }) {
  const [charge, health] = [soc, soh].map((share) => figure(share, { decimals: 0 }))
  return (
    <View style={styles.shares}>
      <TextNumber style={styles.charge}>{charge}</TextNumber>
      {charge !== MISSING && <Text style={styles.percent}>%</Text>}
      <Text style={styles.slash}>/</Text>
      <TextNumber style={styles.health}>{health}</TextNumber>
      {health !== MISSING && <Text style={styles.percent}>%</Text>}
    </View>
  )
}

const figureColor = Colors.txtDark

const styles = StyleSheet.create({
  card: { marginTop: token.space.large, paddingBottom: token.space.medium },
  shares: { flexDirection: 'row', alignItems: 'baseline' },
  charge: { fontSize: 18, lineHeight: 24, color: figureColor },
  health: { fontSize: 16, lineHeight: 24, color: figureColor },
  slash: { marginHorizontal: 1, fontSize: 16, lineHeight: 24, color: figureColor },
  percent: { fontSize: 10, lineHeight: 14, color: figureColor },
})
