import { useState } from 'react'

/** The chosen position of a slider; `initIndex` only says where it starts. */
export function useChosenIndex(initIndex = 0, onChange?: (index: number) => void) {
  const [chosen, setChosen] = useState(initIndex)
  function choose(index: number) {
    setChosen(index)
    onChange?.(index)
  }
  return [chosen, choose] as const
}
