/*
 * Shows a month's power factor: station counts by group on top, then a paged list of stations.
 * Month, groups and algorithm filter are the state. The overview for the month supplies both the
 * counts and, through stationsIn, the ids of the stations in the chosen groups, so the list has to
 * wait whenever those ids are not yet known. The ids then join the month and the algorithm filter
 * in one query for the list.
 */
import dayjs from 'dayjs'
import { useMemo, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Card } from '@/components/basic/Card'
import { SHORT, useToast } from '@/components/dialog/useToast'
import { MonthChoice } from '@/components/form/MonthChoice'
import { List } from '@/components/list/List'
import { LoadFrame } from '@/components/page/LoadFrame'
import { LoadState } from '@/components/page/LoadState'
import { PageContainer } from '@/components/page/PageContainer'
import { useLoad } from '@/hooks/useLoad'
import type { PowerFactorMonthRecord } from '@/services/endpoints/powerFactor.records'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { monthOfYesterday } from '@/utils/dates'
import { AlgorithmChips, type AlgorithmFilter } from './AlgorithmChips'
import { GroupTiles } from './GroupTiles'
import { type GroupKey, stationsIn } from './groups'
import { PowerFactorStationCard } from './PowerFactorStationCard'
import { PowerFactorTitle } from './PowerFactorTitle'

const MONTH = 'YYYY-MM'

/** The power factor of all stations in a month: how many need attention, and each with its gates. */
export default function PowerFactor() {
  const { powerFactor } = useApi()
  const toast = useToast()
  // Kept as text and not as a Date, so that it can be compared, sent and used as a key directly.
  const [month, setMonth] = useState(() => monthOfYesterday().format(MONTH))
  const [groups, setGroups] = useState<readonly GroupKey[]>([])
  const [algorithm, setAlgorithm] = useState<AlgorithmFilter>({ isFilterWhitelist: '' })
  // The reason for a failure goes to a toast, apart from the state that the frames show.
  const [overview, loadOverview] = useLoad(powerFactor.powerFactormonthGroupOverview, { month }, (reason) =>
    toast(reason, SHORT),
  )
  const [, getData] = useRequest(powerFactor.powerFactorPage, { parallel: false })

  // Undefined means no answer yet, and the tiles show the missing sign. An answer without data
  // becomes an empty object, for which they show 0.
  const counts = overview.data && (overview.data.data ?? {})
  // As text: the same stations in a new answer are no reason to load the list again.
  const chosen = JSON.stringify(stationsIn(counts, groups))
  // The ids are parsed back from their text inside the memo, so the query object stays the same
  // until month, filter or the ids themselves change. JSON.parse needs a text, so an undefined
  // choice is read as 'null'; the list is not drawn in that case.
  const query = useMemo(
    () => ({ ...algorithm, monthTime: month, stationIdList: JSON.parse(chosen ?? 'null') }),
    [algorithm, month, chosen],
  )
  // Kept between renders until the month changes, so the header gets the same element when only
  // groups or the filter change.
  const monthChoice = useMemo(
    () => (
      <MonthChoice
        value={dayjs(month).toDate()}
        format={MONTH}
        onChange={(date) => setMonth(dayjs(date).format(MONTH))}
        style={styles.month}
      />
    ),
    [month],
  )

  // JSON.stringify returns undefined for undefined, so that value of chosen tells "ids not known"
  // apart from the text "null". Only the former holds the list back and shows the state of the
  // overview.
  return (
    <PageContainer customTitle={<PowerFactorTitle />} headerRight={monthChoice} safeAreaShown>
      <View style={styles.head}>
        <Card titleMask title="月度功率因数" titleDesc={daysOf(month)} style={styles.card}>
          <LoadFrame request={overview} onRetry={loadOverview}>
            <GroupTiles counts={counts} chosen={groups} onChange={setGroups} />
          </LoadFrame>
        </Card>
        <AlgorithmChips chosen={algorithm} onChoose={setAlgorithm} />
      </View>
      {chosen === undefined ? (
        // Which stations are in the chosen groups of this month is still to come.
        <LoadState request={overview} onRetry={loadOverview} />
      ) : (
        <List
          // The stations of one month must not stand below the name of another.
          key={month}
          pagination
          getData={getData}
          queryConditions={NONE}
          orders={NONE}
          extraQueryParams={query}
          beforeRefresh={loadOverview}
          keyExtractor={keyOf}
          renderItem={renderStation}
          contentContainerStyle={styles.rows}
        />
      )}
    </PageContainer>
  )
}

/**
 * One shared array, so these list props keep their identity from render to render; a literal in
 * the markup would be new each time.
 */
const NONE: readonly never[] = []

/** From the first to the last day. */
function daysOf(month: string) {
  // A month without a day parses as its first day. "2024-02" gives "02/01-02/29", with the leap
  // day found by endOf.
  const first = dayjs(month)
  return `${first.format('MM/DD')}-${first.endOf('month').format('MM/DD')}`
}

const keyOf = ({ stationId }: PowerFactorMonthRecord) => String(stationId)

/**
 * Defined outside the component, like keyOf, so the list receives the same function on each
 * render.
 */
const renderStation = ({ item }: { item: PowerFactorMonthRecord }) => <PowerFactorStationCard station={item} />

const styles = StyleSheet.create({
  month: { alignSelf: 'center', paddingHorizontal: 0 },
  head: { gap: 12, paddingTop: 12, paddingHorizontal: 16 },
  card: { marginBottom: 0 },
  rows: { paddingBottom: 12 },
})
