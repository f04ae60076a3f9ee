import { type ReactNode, use, useState } from 'react'
import { Image, Pressable, ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native'
import unfold from '@/assets/img/components/icon-arrow-bottom.png'
import fold from '@/assets/img/components/icon-arrow-up.png'
import { useFileViewer } from '@/components/media/useFileViewer'
import { Empty } from '@/components/page/Empty'
import { LoadState } from '@/components/page/LoadState'
import { Text } from '@/components/text/Text'
import { useLoad } from '@/hooks/useLoad'
import type { BuildingOverview } from '@/services/endpoints/finance.records'
import { useApi } from '@/services/useApi'
import { Colors, Dimension } from '@/theme'
import { financePeriod } from '@/utils/codes/finance'
import { getMoment } from '@/utils/dates'
import { MISSING } from '@/utils/number'
import { ProjectContext } from '../ProjectContext'
import { weekdayOf } from './weekday'

/** How far the works are for which the bank pays. */
export function BuildingContent() {
  const { id, periodId } = use(ProjectContext)
  const isBefore = periodId != null && periodId < financePeriod.building
  return isBefore ? <Empty style={styles.empty} /> : <Construction id={id} />
}

function Construction({ id }: { id: string | number }) {
  const [{ data, loading, error }, load] = useLoad(useApi().financialBanks.overviewBuilding, { id })
  const [viewer, show] = useFileViewer()
  if (!data) return <LoadState request={{ loading, error }} onRetry={load} />
  if (!data.data) return <Empty style={styles.empty} />

  const { startDate, buildingDays, payDeviceDate, ...overview } = data.data
  const { hasChecked, checkDate, checkFileUrl, hasFinalPay, warrantyDate, warrantyValidTime } = overview
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <View style={styles.row}>
        <Text style={styles.head}>{`${startDate || MISSING}开始建设`}</Text>
        <Text style={styles.head}>{`已持续${buildingDays ?? MISSING}天`}</Text>
      </View>

      <DateLine date={payDeviceDate} />
      <View style={styles.card}>
        <Matter title="首笔工程进度款支付" state="已确认" />
        <Purchase {...overview} />
      </View>

      {hasChecked === true && (
        <>
          <DateLine date={checkDate} />
          <View style={styles.card}>
            <Matter title="工程验收" state="验收通过">
              {checkFileUrl ? (
                <TouchableOpacity role="button" hitSlop={8} onPress={() => show([checkFileUrl])}>
                  <Text style={styles.link}>查看验收报告</Text>
                </TouchableOpacity>
              ) : null}
            </Matter>
            <Matter title="工程尾款支付" state={hasFinalPay === true ? '已确认' : undefined} />
          </View>
        </>
      )}

      <DateLine date={warrantyDate} />
      {warrantyValidTime ? (
        <View style={styles.card}>
          <Matter title="质保款" />
          <Text style={styles.detail}>{`质保款时效 ${warrantyValidTime}`}</Text>
        </View>
      ) : null}
      {viewer}
    </ScrollView>
  )
}

const DateLine = ({ date }: { date?: string }) =>
  date ? (
    <View style={styles.dateLine}>
      <Text style={styles.date}>{getMoment(date, 'MM月DD日')}</Text>
      <Text style={styles.head}>{weekdayOf(date)}</Text>
    </View>
  ) : null

interface MatterProps {
  title: string
  state?: string
  /** At the end of the line, after the state. */
  children?: ReactNode
}

const Matter = ({ title, state, children }: MatterProps) => (
  <View style={styles.row}>
    <Text style={styles.matter}>{`- ${title}`}</Text>
    <Text style={[styles.state, children ? styles.early : null]}>{state}</Text>
    {children}
  </View>
)

/** The equipment that was bought, told when the user asks for it. */
function Purchase({ inverterOrderInfo, componentOrderInfo }: BuildingOverview) {
  const [expanded, setExpanded] = useState(false)
  const orders = [
    { title: '逆变器', content: inverterOrderInfo },
    { title: '组件', content: componentOrderInfo },
  ].filter(({ content }) => content)
  if (orders.length === 0) return null
  return (
    <>
      <Matter title="设备采购" state="已确认" />
      <View style={styles.orders}>
        <Pressable
          role="button"
          aria-expanded={expanded}
          hitSlop={8}
          style={styles.row}
          onPress={() => setExpanded(!expanded)}
        >
          <Text style={styles.subheading}>设备信息</Text>
          <Image source={expanded ? fold : unfold} fadeDuration={0} style={styles.arrow} />
        </Pressable>
        {expanded &&
          orders.map(({ title, content }) => (
            <View key={title}>
              <Text style={styles.subheading}>{title}</Text>
              <Text style={styles.detail}>{content}</Text>
            </View>
          ))}
      </View>
    </>
  )
}

const styles = StyleSheet.create({
  empty: { backgroundColor: Colors.transparent },
  page: { gap: 12, padding: 16 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  head: { fontSize: 12, lineHeight: 18, color: Colors.txtLight },
  dateLine: { flexDirection: 'row', alignItems: 'baseline', gap: 8, marginTop: 8 },
  date: { fontSize: 18, lineHeight: 26, fontWeight: 'bold', color: Colors.txtDark },
  card: { gap: 12, padding: 16, borderRadius: Dimension.radiusBase, backgroundColor: Colors.white },
  matter: { flexShrink: 1, fontSize: 16, lineHeight: 22, fontWeight: 'bold', color: Colors.txtDark },
  state: { flexShrink: 0, fontSize: 14, lineHeight: 20, color: Colors.normalStatus },
  // Follows its title.
  early: { flexGrow: 1 },
  link: { fontSize: 14, lineHeight: 20, color: Colors.blue },
  orders: { gap: 12, marginLeft: 12 },
  subheading: { fontSize: 14, lineHeight: 20, color: Colors.txtDark },
  arrow: { width: 14, height: 14 },
  detail: { fontSize: 14, lineHeight: 20, color: '#666666' },
})
