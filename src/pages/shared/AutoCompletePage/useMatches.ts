import { useRef, useState } from 'react'
import type { AutoCompleteSource } from '@/components/form/AutoComplete'
import { useDebounce } from '@/hooks/useDebounce'
import { useFlush } from '@/hooks/useFlush'
import { useUpdateEffect } from '@/hooks/useUpdateEffect'

export interface Match {
  id?: string | number
  name?: string
}

/** Milliseconds that a text must rest before it is searched. */
const REST = 200

const rowsOf = ({ data }: { data?: unknown }) => (data as { dataList?: unknown[] } | undefined)?.dataList
const itemOf = (row: unknown) => ((row as { value?: unknown }).value ?? row) as Match

/**
 * What a type-ahead field finds for the latest text; nothing before the first answer. `failed` is the text whose search
 * failed.
 */
export function useMatches({ fetch, params, transform }: AutoCompleteSource<Match, unknown>) {
  const [matches, setMatches] = useState<Match[]>()
  const [failed, setFailed] = useState<string>()
  const newest = useRef(0)
  const latest = useRef('')

  const search = useDebounce(async (text: string) => {
    if (!fetch) return
    const isAskedAgain = text === latest.current
    latest.current = text
    newest.current += 1
    const turn = newest.current
    const query = { ...params }
    setFailed(undefined)
    // Whether there is nothing for another text is open again.
    setMatches((last) => (last?.length || isAskedAgain ? last : undefined))
    try {
      const answer = await fetch({ ...(transform?.search?.(text, query) ?? { ...query, query: text }) })
      // A slow answer must not replace that to a later text.
      if (turn !== newest.current) return
      const rows = (transform?.list ?? rowsOf)(answer) ?? []
      setMatches(rows.map((row) => (transform?.item ?? itemOf)(row)))
    } catch (error) {
      console.log('The search failed:', error)
      if (turn === newest.current) setFailed(text)
    }
  }, REST)

  // What was not found may have been added before the user comes back.
  useUpdateEffect(() => search(latest.current), [useFlush()])

  return { matches, failed, search }
}
