import type { FilterValue } from '@/components/form/filter/groups'
import type { QueryCondition } from '@/services/endpoints/paging'

/** Whether the alarms are relieved, as the platform wants it told. */
export type AlarmTab = 'false' | 'true'

/** Which alarms are listed. */
export interface AlarmQuery {
  tab: AlarmTab
  levels: readonly number[]
  /** Types of devices. */
  types: readonly FilterValue[]
}

export const allOf = (tab: AlarmTab): AlarmQuery => ({ tab, levels: [], types: [] })

/** With one of the two also the other is sent: an empty list is no condition. */
export const conditionsOf = ({ levels, types }: AlarmQuery): QueryCondition[] =>
  levels.length === 0 && types.length === 0
    ? []
    : [
        { column: 'alarmLevel', matchType: 'In', matchValue: levels },
        { column: 'deviceTemplateCode', matchType: 'In', matchValue: types },
      ]
