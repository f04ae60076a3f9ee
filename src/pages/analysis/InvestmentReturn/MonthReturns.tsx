/*
 * Shows the totals of one subject in a banner and its stations in a paged list, both for the month
 * chosen between them. The month is the only state held here; its formatted date goes to the
 * summary request and to the list. The subject supplies both endpoints, so the same code serves
 * either tab.
 */
import { useNavigation } from '@react-navigation/native'
import dayjs from 'dayjs'
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { MonthChoice } from '@/components/form/MonthChoice'
import { List } from '@/components/list/List'
import { LoadFrame } from '@/components/page/LoadFrame'
import { useLoad } from '@/hooks/useLoad'
import type { StationMonthReturn } from '@/services/endpoints/investmentReturn.records'
import { useRequest } from '@/services/useRequest'
import { ReturnBanner } from './ReturnBanner'
import { ReturnCard } from './ReturnCard'
import type { Subject } from './subjects'

/** One kind of return in a month: all of it, then station by station. */
export function MonthReturns({ subject }: { subject: Subject }) {
  const navigation = useNavigation()
  const [month, setMonth] = useState(() => new Date())
  // Endpoints and list key work with this text and not with the Date object, so equal days give
  // equal values.
  const date = dayjs(month).format('YYYY-MM-DD')
  const [summary, loadSummary] = useLoad(subject.summary, { appointMonth: date })
  // The request state in the first place is ignored, as only the loading function is handed to the
  // list.
  const [, loadStations] = useRequest(subject.stations, { parallel: false })
  // Runs before the list refreshes. It gives a failed summary another try, but leaves one that has
  // arrived alone.
  const loadMissingSummary = () => {
    if (!summary.data) void loadSummary()
  }
  // A null summary becomes undefined here, because the banner's default of an empty object applies
  // to undefined only.
  return (
    <>
      <LoadFrame request={summary} onRetry={loadSummary}>
        <ReturnBanner subject={subject} summary={summary.data?.data ?? undefined} />
      </LoadFrame>
      <MonthChoice value={month} onChange={setMonth} />
      <List<StationMonthReturn>
        // The stations of one month must not stand below the name of another.
        key={date}
        pagination
        getData={loadStations}
        date={date}
        beforeRefresh={loadMissingSummary}
        keyExtractor={keyOf}
        contentContainerStyle={styles.rows}
        renderItem={({ item }) => (
          <ReturnCard
            station={item}
            subject={subject}
            onPress={() => navigation.navigate('StationDetail', { stationId: item.stationId })}
          />
        )}
      />
    </>
  )
}

const keyOf = ({ stationId }: StationMonthReturn) => String(stationId)

const styles = StyleSheet.create({ rows: { gap: 12, paddingHorizontal: 16, paddingBottom: 16 } })
