import { useCallback, useState } from 'react'
import type { AlarmRecord } from '@/services/endpoints/messages.records'
import { toggled } from '@/utils/toggled'

type AlarmId = AlarmRecord['alarmId']

/** One that is a task already is not for everybody to relieve. */
const isFree = ({ toDoFlag }: AlarmRecord) => !toDoFlag

/** The alarms that the user ticks, of those that have been loaded. */
export function useSelection() {
  const [rows, setRows] = useState<readonly AlarmRecord[]>([])
  const [ids, setIds] = useState<readonly AlarmId[]>([])
  const [isOpen, setOpen] = useState(false)

  const free = rows.filter(isFree).map(({ alarmId }) => alarmId)
  // What a reload took away or locked is no longer chosen: nobody could see that it is.
  const chosen = ids.filter((id) => free.includes(id))
  const hasAll = free.every((id) => chosen.includes(id))

  const follow = useCallback((loaded: AlarmRecord[]) => {
    setRows(loaded)
    return loaded
  }, [])
  const clear = useCallback(() => {
    setIds([])
    setOpen(false)
  }, [])

  /** For another list: until it has come there is nothing to choose from. */
  const forget = useCallback(() => {
    clear()
    setRows([])
  }, [clear])

  return {
    /** In the order in which they were ticked. */
    chosen,
    hasAll,
    /** There is nothing to choose from. */
    isEmpty: rows.length === 0,
    /** The rows show boxes to tick. */
    isOpen,
    setOpen,
    /** For the list, whenever it has loaded rows. */
    follow,
    clear,
    forget,
    toggle: (id: AlarmId) => setIds(toggled(chosen, id)),
    toggleAll: () => setIds(hasAll ? [] : free),
    canTick: (row: AlarmRecord) => isOpen && isFree(row),
  }
}

export type Selection = ReturnType<typeof useSelection>
