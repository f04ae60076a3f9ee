import dayjs from 'dayjs'
import { useMemo } from 'react'
import { CollapsePanel } from '@/components/basic/CollapsePanel'
import type { DateLevel } from '@/components/chart/labels'
import { useConvert } from '@/hooks/useConvert'
import { useLastUntilFailure } from '@/hooks/useLastUntilFailure'
import type { MetricCurves } from '@/services/endpoints/profit.records'
import type { RequestState } from '@/services/useRequest'
import { entriesOf } from '@/utils/entriesOf'
import { CollapseTable, ColumnTitle, RowFigure, RowTitle, TableRow } from './CollapseTable'
import { type DetailType, details, nameOf, rowsOf } from './details'
import { levels } from './levels'
import { TouPieCard } from './TouPieCard'

interface Props {
  request: RequestState<MetricCurves>
  type: DetailType
  level: DateLevel
}

/** The totals of each day, month or year; an opened one tells when they came about. */
export function DetailCollapseList({ request, type, level }: Props) {
  const { currencyConvertKV, unitConvertGenerate } = useConvert()
  const answer = useLastUntilFailure(request.data, request)
  const rows = useMemo(() => rowsOf(entriesOf(answer?.data?.dataList)), [answer])
  const { columns, unit } = details[type]
  return (
    <CollapseTable
      titles={
        <TableRow widths={widths}>
          {['日期', ...columns.map(nameOf)].map((title) => (
            <ColumnTitle key={title} text={title} />
          ))}
        </TableRow>
      }
    >
      {rows.map((row) => (
        <CollapsePanel
          key={row.dateTime}
          header={
            <TableRow widths={widths}>
              <RowTitle text={dayjs(row.dateTime).format(levels[level].format)} />
              {columns.map((tag, place) => {
                if (unit === '元')
                  return <RowFigure key={tag} value={`￥${currencyConvertKV(row.values[tag]).value}`} />
                const energy = unitConvertGenerate(row.values[tag])
                // The last column has less room.
                return (
                  <RowFigure key={tag} value={String(energy.value)} unit={place ? energy.unit : ` ${energy.unit}`} />
                )
              })}
            </TableRow>
          }
        >
          <TouPieCard data={row} type={type} />
        </CollapsePanel>
      ))}
    </CollapseTable>
  )
}

const widths = [88, 106, 106]
