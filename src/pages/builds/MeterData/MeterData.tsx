import { StyleSheet, View } from 'react-native'
import { Card } from '@/components/basic/Card'
import { LoadFrame } from '@/components/page/LoadFrame'
import { Text } from '@/components/text/Text'
import { useLoad } from '@/hooks/useLoad'
import { useParams } from '@/hooks/useParams'
import { useSend } from '@/hooks/useSend'
import { useSendDataNavBack } from '@/hooks/useSendDataNavBack'
import type { MeterConfig } from '@/services/endpoints/builds.records'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { Colors } from '@/theme'
import { ResultCodeState } from '@/utils/constants'
import { MISSING } from '@/utils/number'
import { MeterPage } from '../meter/MeterPage'
import { Preparing } from '../meter/Preparing'
import { AUXILIARY, typeLabels } from '../meter/types'
import { WiringGuide } from './WiringGuide'

/** Lets the user judge how a meter is wired, and confirm that it is right. */
export default function MeterData() {
  const { stationId, id, actionCode } = useParams<'MeterData'>()
  const api = useApi()
  const [config, load] = useLoad(api.stationBuildNew.meterConfig, { stationId, id })
  const [, confirmData] = useRequest(api.stationBuild.dataCheck)
  const answer = useSendDataNavBack(actionCode)
  const [sending, confirm] = useSend(async () => {
    await confirmData({ stationId, id })
    answer({ resultCode: ResultCodeState.Success })
  })
  const meter = config.data?.data

  return (
    <MeterPage
      title="设备录入-电表数据监测"
      backgroundColor={Colors.bgLight}
      action="校验通过"
      sending={sending}
      onPress={confirm}
    >
      <LoadFrame request={config} onRetry={load} style={styles.head}>
        <View style={styles.facts}>
          <Text style={styles.fact}>{`电能表SN：${meter?.code || MISSING}`}</Text>
          <Text style={styles.fact}>{`电能表类型：${typeOf(meter)}`}</Text>
        </View>
      </LoadFrame>
      <Card titleMask title="电流电压实时数据/测点实时数据">
        <Preparing text="电表数据查看功能开发中，请耐心等待…" />
      </Card>
      <Card titleMask title="数据现象说明">
        <WiringGuide />
      </Card>
      <Card titleMask title="其他说明">
        <Text style={styles.note}>1）若电表为并网表，则有功功率P≥0</Text>
        <Text style={styles.note}>2）请根据实时数据大小判断变比是否合理</Text>
      </Card>
    </MeterPage>
  )
}

function typeOf(meter?: MeterConfig) {
  if (meter?.meterAttribute === AUXILIARY) return '辅助表'
  return (meter?.type && typeLabels[meter.type]) || MISSING
}

const styles = StyleSheet.create({
  head: { marginBottom: 12 },
  facts: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 12 },
  fact: { maxWidth: '100%', fontSize: 14, lineHeight: 22, fontWeight: 'bold', color: Colors.txtDark },
  note: { fontSize: 14, lineHeight: 22, color: Colors.txtLight },
})
