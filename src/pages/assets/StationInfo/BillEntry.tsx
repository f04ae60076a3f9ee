import { Image, StyleSheet, TouchableOpacity } from 'react-native'
import picture from '@/assets/img/station-info/month-bill.png'
import { Card } from '@/components/basic/Card'
import { useNavigate } from '@/hooks/useNavigate'
import { useOpenBill } from '@/hooks/useOpenBill'
import type { StationProfitSummary } from '@/services/endpoints/profit.records'
import type { ApiResponse } from '@/services/request/Request'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'

interface Props {
  stationId?: string
  known?: ApiResponse<StationProfitSummary>
}

/** Leads to the bill of last month. */
export function BillEntry({ stationId, known }: Props) {
  const navigate = useNavigate()
  const [, ask] = useRequest(useApi().appVersion.total)
  const press = useOpenBill({
    known,
    ask: async () => (stationId ? ask({ stationId }) : {}),
    open(summary) {
      if (summary?.monthBillAvailable) navigate('MonthBill', { stationId })
      return summary?.monthBillAvailable === true
    },
  })
  return (
    <Card noTitle blockStyle={styles.block}>
      <TouchableOpacity role="link" aria-label="月度账单" onPress={press} style={styles.entry}>
        <Image source={picture} fadeDuration={0} style={styles.picture} />
      </TouchableOpacity>
    </Card>
  )
}

const styles = StyleSheet.create({
  block: { paddingBottom: 12 },
  entry: { aspectRatio: 314 / 65 },
  picture: { width: '100%', height: '100%' },
})
