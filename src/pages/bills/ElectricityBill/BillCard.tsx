import { Image, StyleSheet, TouchableOpacity, View } from 'react-native'
import storage from '@/assets/img/bill/icon-bill-ess.png'
import sun from '@/assets/img/bill/icon-bill-pv.png'
import { Text } from '@/components/text/Text'
import { TextToast } from '@/components/text/TextToast'
import { useNavigate } from '@/hooks/useNavigate'
import type { NewBillRecord } from '@/services/endpoints/newBills.records'
import { useManagesAssets } from '@/store/useManagesAssets'
import { Colors, scaleFont } from '@/theme'
import { getMoment } from '@/utils/dates'
import { MISSING, withDecimals } from '@/utils/number'
import { totalText } from '../billTexts'
import { Facts } from '../Facts'
import { badgeOf, billListStatusMap } from './statuses'

const statements: Partial<Record<string, 'AccountBillDetail' | 'StoreBillDetail'>> = {
  PV_CONSUMPTION: 'AccountBillDetail',
  STORAGE_ALLOCATION: 'StoreBillDetail',
}

/** A bill in the list or among what a search found. It leads to its statement. */
export function BillCard({ bill }: { bill: NewBillRecord }) {
  const { settlementId: id, billType, appStatus, projectName, stationName, userTenantName, beginDate, endDate } = bill
  const navigate = useNavigate()
  const badge = badgeOf(appStatus, useManagesAssets())
  const status = billListStatusMap[appStatus ?? '']
  const statement = statements[billType ?? '']
  return (
    <TouchableOpacity
      role="link"
      disabled={!statement}
      style={styles.card}
      onPress={() => statement && navigate(statement, { id })}
    >
      <View style={styles.head}>
        <Image source={billType === 'STORAGE_ALLOCATION' ? storage : sun} fadeDuration={0} style={styles.icon} />
        <TextToast numberOfLines={1} style={styles.name}>
          {projectName || MISSING}
        </TextToast>
        {badge && <Text style={[styles.badge, badge.isLate && styles.late]}>{badge.label}</Text>}
        {status && <Text style={[styles.pill, { backgroundColor: status.bgColor }]}>{status.label}</Text>}
      </View>
      <Facts
        facts={[
          { title: '系统名称：', content: stationName || MISSING },
          { title: '用能企业：', content: userTenantName || MISSING },
          {
            title: '账单总额：',
            content: totalText({ ...bill, totalPayAmount: withDecimals(bill.totalPayAmount) }),
          },
          {
            title: '账单周期：',
            content:
              beginDate && endDate ? `${getMoment(beginDate, 'YYYY MM/DD')}～${getMoment(endDate, 'MM/DD')}` : MISSING,
          },
        ]}
      />
    </TouchableOpacity>
  )
}

const styles = StyleSheet.create({
  card: { gap: 10, marginTop: 12, marginHorizontal: 16, padding: 16, borderRadius: 8, backgroundColor: Colors.white },
  head: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  icon: { width: scaleFont(20), height: scaleFont(20) },
  name: { flex: 1, fontSize: 16, lineHeight: 22, fontWeight: 'bold', color: Colors.txtDark },
  badge: {
    paddingHorizontal: 6,
    borderRadius: 2,
    fontSize: 12,
    lineHeight: 18,
    color: '#3D77EA',
    backgroundColor: 'rgba(61, 119, 234, 0.1)',
    overflow: 'hidden',
  },
  late: { color: '#FF2A2A', backgroundColor: 'rgba(255, 42, 42, 0.1)' },
  pill: {
    paddingHorizontal: 8,
    borderRadius: 10,
    fontSize: 12,
    lineHeight: 20,
    color: Colors.white,
    overflow: 'hidden',
  },
})
