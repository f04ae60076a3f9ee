import { type ReactNode, use } from 'react'
import { Image, ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native'
import done from '@/assets/img/bank/check-success.png'
import { SHORT, useToast } from '@/components/dialog/useToast'
import { useFileViewer } from '@/components/media/useFileViewer'
import { Empty } from '@/components/page/Empty'
import { LoadState } from '@/components/page/LoadState'
import { Text } from '@/components/text/Text'
import { useLoad } from '@/hooks/useLoad'
import { useApi } from '@/services/useApi'
import { Colors, Dimension } from '@/theme'
import { getMoment } from '@/utils/dates'
import { shiftPoint } from '@/utils/number'
import { ProjectContext } from '../ProjectContext'
import { weekdayOf } from './weekday'

/** How the bank approved a project: the quota, the contracts, the money. */
export function ExamineContent() {
  const { id } = use(ProjectContext)
  const toast = useToast()
  const [{ data, loading, error }, load] = useLoad(useApi().financialBanks.approveOverview, { id }, (reason) =>
    toast(reason, SHORT),
  )
  const [viewer, show] = useFileViewer()
  if (!data) return <LoadState request={{ loading, error }} onRetry={load} />
  if (!data.data) return <Empty style={styles.empty} />

  const { approveDate, approveAmount = 0, contractDate, loanDate, loanAmount, ...files } = data.data
  const contracts = [
    { name: '销售合同', address: files.salesContractUrl },
    { name: '三方合同', address: files.tripartiteContractUrl },
  ].flatMap(({ name, address }) => (address ? { name, address } : []))
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <View style={styles.card}>
        <Text role="heading" style={styles.month}>
          {getMoment(approveDate, 'M月')}
        </Text>
        <Step date={approveDate} title="审核通过">
          <Text style={styles.text}>{`额度批复 批复${shiftPoint(approveAmount, -4)}万`}</Text>
        </Step>
        {contracts.length > 0 && (
          <Step date={contractDate} title="合同确认">
            {contracts.map(({ name, address }) => (
              <View key={name} style={styles.contract}>
                <Text style={styles.text}>{name}</Text>
                <TouchableOpacity role="button" aria-label={`查看${name}`} hitSlop={8} onPress={() => show([address])}>
                  <Text style={styles.link}>查看合同</Text>
                </TouchableOpacity>
              </View>
            ))}
          </Step>
        )}
        {Number(loanAmount ?? 0) !== 0 && (
          <Step date={loanDate} title="金融订单申请">
            <Text style={styles.text}>{`已放款${shiftPoint(loanAmount, -4)}万元`}</Text>
          </Step>
        )}
      </View>
      {viewer}
    </ScrollView>
  )
}

interface StepProps {
  date?: string
  title: string
  children: ReactNode
}

/** Something that is done, beside its day. */
const Step = ({ date, title, children }: StepProps) => (
  <View style={styles.step}>
    <View style={styles.date}>
      <Text style={styles.weekday}>{weekdayOf(date)}</Text>
      <Text style={styles.day}>{getMoment(date, 'DD')}</Text>
    </View>
    <View style={styles.panel}>
      <View style={styles.heading}>
        <Image source={done} fadeDuration={0} />
        <Text style={styles.title}>{title}</Text>
      </View>
      <View style={styles.separator}>
        <View style={styles.dot} />
        <View style={styles.line} />
      </View>
      {children}
    </View>
  </View>
)

const styles = StyleSheet.create({
  empty: { backgroundColor: Colors.transparent },
  page: { padding: 16 },
  card: { gap: 16, padding: 16, borderRadius: Dimension.radiusBase, backgroundColor: Colors.white },
  month: { fontSize: 18, lineHeight: 26, fontWeight: 'bold', color: Colors.txtDark },
  step: { flexDirection: 'row', gap: 12 },
  date: { width: 36, alignItems: 'center', paddingTop: 12 },
  weekday: { fontSize: 12, lineHeight: 18, color: Colors.txtDesc },
  day: { fontSize: 18, lineHeight: 24, fontWeight: 'bold', color: Colors.txtDark },
  panel: { flex: 1, gap: 8, padding: 12, borderRadius: Dimension.radiusBase, backgroundColor: Colors.bgLight },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  title: { fontSize: 16, lineHeight: 22, fontWeight: 'bold', color: Colors.txtDark },
  separator: { flexDirection: 'row', alignItems: 'center' },
  dot: { width: 5, height: 5, borderRadius: 2.5, backgroundColor: '#07C160' },
  line: { flex: 1, height: StyleSheet.hairlineWidth, backgroundColor: '#07C160' },
  contract: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  text: { fontSize: 14, lineHeight: 20, color: '#666666' },
  link: { fontSize: 12, lineHeight: 20, color: Colors.blue },
})
