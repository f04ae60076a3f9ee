import { useEffect, useState } from 'react'
import { Hint } from './Hint'

type Show = (text: string) => void

/** The mounted hosts, newest last: one in each root and one in each open window. */
const hosts: Show[] = []

/** Explains something for a moment. */
export const showHint: Show = (text) => hosts.at(-1)?.(text)

/** Where hints open: in a sentence, beside the word that was tapped, a window would push the words apart. */
export function HintHost() {
  const [hint, setHint] = useState<{ text: string }>()
  useEffect(() => {
    const show: Show = (text) => setHint({ text })
    hosts.push(show)
    return () => void hosts.splice(hosts.indexOf(show), 1)
  }, [])
  return hint && <Hint text={hint.text} onClose={() => setHint(undefined)} />
}
