import { useState } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import station from '@/assets/img/demand-query/station.png'
import { List } from '@/components/list/List'
import { PageContainer } from '@/components/page/PageContainer'
import { Text } from '@/components/text/Text'
import { useParams } from '@/hooks/useParams'
import type { DemandMonthRecord } from '@/services/endpoints/demand.records'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { Colors, scaleFont } from '@/theme'
import { MISSING } from '@/utils/number'
import { DemandMonthCard } from './DemandMonthCard'

/** How the sun lowered the highest demand of a station, month by month. */
export default function DemandQueryMonthlyOverview() {
  const { stationId, stationName, connectionDate } = useParams<'DemandQueryMonthlyOverview'>()
  const [, getData] = useRequest(useApi().demandQuery.detail, { parallel: false })
  const [query] = useState({ stationId })

  return (
    <PageContainer headerShown title="月度需量概览" barStyle="dark-content">
      <View style={styles.head}>
        <View style={styles.station}>
          <Image source={station} fadeDuration={0} style={styles.picture} />
          <View style={styles.texts}>
            <Text style={styles.name}>{stationName || MISSING}</Text>
            <Text style={styles.date}>并网时间：{connectionDate || MISSING}</Text>
          </View>
        </View>
        <Text style={styles.note}>计算公式：节省电费=降低需量*需量单价，需量值和节省电费为预估值，可能存在偏差</Text>
      </View>
      <List
        pagination
        getData={getData}
        extraQueryParams={query}
        keyExtractor={keyOf}
        renderItem={renderMonth}
        contentContainerStyle={styles.rows}
      />
    </PageContainer>
  )
}

const keyOf = ({ month }: DemandMonthRecord) => String(month)

const renderMonth = ({ item }: { item: DemandMonthRecord }) => <DemandMonthCard record={item} />

const styles = StyleSheet.create({
  head: { gap: 12, padding: 16, backgroundColor: Colors.white },
  station: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  picture: { width: scaleFont(44), height: scaleFont(44) },
  texts: { flex: 1, gap: 4 },
  name: { fontSize: 16, lineHeight: 22, fontWeight: 'bold', color: Colors.txtDark },
  date: { fontSize: 14, lineHeight: 20, color: Colors.txtLight },
  note: { fontSize: 12, lineHeight: 18, color: Colors.txtDesc },
  rows: { paddingBottom: 12 },
})
