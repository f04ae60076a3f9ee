import { useState } from 'react'
import type { AssessedDevice } from '@/services/endpoints/tasks.records'
import { toggled } from '@/utils/toggled'

/** Which devices show the course of their repair; any number may. */
export function useUnfolded() {
  const [numbers, setNumbers] = useState<readonly unknown[]>([])
  return {
    none: numbers.length === 0,
    has: ({ sn }: AssessedDevice) => numbers.includes(sn),
    toggle: ({ sn }: AssessedDevice) => setNumbers((last) => toggled(last, sn)),
  }
}
