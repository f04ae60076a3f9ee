import { type ComponentType, useEffect, useState } from 'react'
import { Boundary } from './Boundary'
import { PageFailure } from './PageFailure'
import { Waiting } from './Waiting'

export type Loader = () => Promise<{ default: ComponentType<never> }>

/** A screen whose code is fetched when it is first opened. */
export const lazyScreen = (load: Loader) => lazyPart(load as () => Promise<{ default: ComponentType<object> }>)

/** Something whose code is fetched when it is first shown. A failure stays inside it and can be retried. */
export function lazyPart<Props extends object>(load: () => Promise<{ default: ComponentType<Props> }>) {
  let Part: ComponentType<Props> | undefined
  // Not by `lazy`: React shows what it waited for at most every 300 ms, and a start opens several screens in a row.
  // biome-ignore lint/correctness/noComponentHookFactories: called once for each of them, when its module loads
  function FetchedPart(props: Props) {
    const [outcome, setOutcome] = useState<{ error?: unknown }>({})
    useEffect(() => {
      if (Part) return
      const fetchPart = async () => {
        Part = (await load()).default
      }
      fetchPart().then(
        () => setOutcome({}),
        (error) => setOutcome({ error }),
      )
    }, [])
    if (outcome.error) throw outcome.error
    return Part ? <Part {...props} /> : <Waiting />
  }

  return (props: Props) => (
    <Boundary renderFailure={(retry) => <PageFailure onRetry={retry} />}>
      <FetchedPart {...props} />
    </Boundary>
  )
}
