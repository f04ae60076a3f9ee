import type { ReactElement } from 'react'
import type { FilterGroup } from '@/components/form/filter/groups'
import { groups } from '@/services/endpoints/groups'
import type { AlarmRecord, NotificationRecord, StationAlarmPayload } from '@/services/endpoints/messages.records'
import type { PageResult, QueryCondition } from '@/services/endpoints/paging'
import type { Endpoint } from '@/services/endpoints/types'
import { filterConfig } from '@/utils/codes/alarm'
import { troubleKinds } from '@/utils/codes/trouble'
import type { PerWorkspace } from '@/workspace/types'
import { DeviceAlarmNoticeCard } from './DeviceAlarmNoticeCard'
import { StationAlarmNoticeCard } from './StationAlarmNoticeCard'
import { StationAlarmNoticeCardV2 } from './StationAlarmNoticeCardV2'

/** Alarms of stations, or of their devices. */
export type AlarmKind = 'alarm' | 'deviceAlarm'

/** A kind of alarm notices: where they come from, how they are found and how they look. */
export interface NoticeList<Row = object> {
  key: AlarmKind
  label: string
  endpoint: Endpoint<PageResult<Row>>
  conditions: readonly QueryCondition[]
  extraQueryParams?: Readonly<Record<string, unknown>>
  filter: readonly FilterGroup[]
  placeholder: string
  /** The column that is searched. */
  searched: string
  /** What counts as read once the list is seen. */
  cleared: readonly AlarmKind[]
  keyOf: (row: Row) => unknown
  draw: (row: Row) => ReactElement
}

const listOf = <Row extends object>(list: NoticeList<Row>) => list as unknown as NoticeList

export const influenceFilterConfig: readonly FilterGroup[] = [
  {
    title: '影响范围',
    key: 'influences',
    filterOptions: troubleKinds.map(({ key, label }) => ({ label, value: key })),
  },
]

export const stationFilterConfig: readonly FilterGroup[] = [
  {
    title: '异常类型',
    key: 'exceptionType',
    filterOptions: troubleKinds
      .filter(({ key }) => key !== 'others')
      .map(({ code, label }) => ({ label, value: code })),
  },
]

/** Where there are several, each has a tab. */
export const noticeLists: PerWorkspace<readonly NoticeList[]> = {
  '3.0': [
    listOf<NotificationRecord>({
      key: 'alarm',
      label: '场站告警',
      endpoint: groups['3.0'].messageV2.stationMessageList,
      conditions: [{ column: 'category', matchType: 'Equals', matchValue: 'alarm' }],
      filter: influenceFilterConfig,
      placeholder: '请输入场站名称',
      searched: 'keyword',
      cleared: ['alarm', 'deviceAlarm'],
      keyOf: ({ notificationId }) => notificationId,
      draw: (notice) => <StationAlarmNoticeCard {...notice} />,
    }),
  ],
  '2.0': [
    listOf<NotificationRecord>({
      key: 'alarm',
      label: '电站告警',
      endpoint: groups['2.0'].notification.index,
      conditions: [{ column: 'type', matchType: 'Equals', matchValue: 'alarm' }],
      filter: stationFilterConfig,
      placeholder: '请输入电站名称',
      searched: 'stationName',
      cleared: ['alarm'],
      keyOf: ({ notificationId }) => notificationId,
      // A row may also be the alarm itself.
      draw: (row) => <StationAlarmNoticeCardV2 alarm={row.payload?.alarm ?? (row as StationAlarmPayload)} />,
    }),
    listOf<AlarmRecord>({
      key: 'deviceAlarm',
      label: '设备告警',
      endpoint: groups['2.0'].notification.devices,
      conditions: [],
      extraQueryParams: { resolvedFlag: false },
      filter: filterConfig,
      placeholder: '请输入电站/设备/故障名称等',
      searched: 'keyword',
      cleared: ['deviceAlarm'],
      keyOf: ({ alarmId }) => alarmId,
      draw: (alarm) => <DeviceAlarmNoticeCard alarm={alarm} />,
    }),
  ],
}
