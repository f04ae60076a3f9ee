import { StyleSheet, View } from 'react-native'
import { LoadFrame } from '@/components/page/LoadFrame'
import { Text } from '@/components/text/Text'
import { useLoad } from '@/hooks/useLoad'
import type { InverterLedgerDetail } from '@/services/endpoints/ledger.records'
import { useApi } from '@/services/useApi'
import { Colors } from '@/theme/index'
import { convertPower } from '@/utils/convert'
import { getMoment } from '@/utils/dates'
import { MISSING } from '@/utils/number'

/** What the asset ledger knows of an inverter. */
export function InverterLedgerInfo({ inverterId }: { inverterId?: string | number }) {
  const [request, load] = useLoad(useApi().ledger.inverterLedgerDetail, inverterId ? { inverterId } : null)
  return (
    <LoadFrame request={request} onRetry={load}>
      <Facts {...request.data?.data} />
    </LoadFrame>
  )
}

const Facts = ({ stationName, model, ratedPower, manufacturer, runningDate, warrantyPeriod }: InverterLedgerDetail) => (
  <View style={styles.facts}>
    <Fact name="所属场站" value={stationName} />
    <View style={styles.pair}>
      <Fact name={model?.attributeName ?? '型号'} value={model?.attributeValueName} />
      <Fact isWhole name="额定功率" value={convertPower(ratedPower?.attributeValue).join('')} />
    </View>
    <View style={styles.pair}>
      <Fact name={manufacturer?.attributeName ?? '厂家'} value={manufacturer?.attributeValueName} />
      <Fact
        isWhole
        name={runningDate?.attributeName ?? '投产日期'}
        value={getMoment(runningDate?.attributeValue, 'YYYY/MM/DD')}
      />
    </View>
    <Fact name={warrantyPeriod?.attributeName ?? '质保期'} value={warrantyPeriod?.attributeValueName} />
  </View>
)

interface FactProps {
  name: string
  value?: string | null
  /** Short: what stands beside it gives way. */
  isWhole?: boolean
}

const Fact = ({ name, value, isWhole }: FactProps) => (
  <Text numberOfLines={1} style={[styles.name, isWhole && styles.whole]}>
    {name}：<Text style={styles.value}>{value || MISSING}</Text>
  </Text>
)

const styles = StyleSheet.create({
  facts: { gap: 10 },
  pair: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  name: { flexShrink: 1, fontSize: 14, color: Colors.txtLight },
  whole: { flexShrink: 0 },
  value: { color: Colors.txtDark },
})
