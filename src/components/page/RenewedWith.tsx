import { type ReactNode, use, useMemo } from 'react'
import { RefreshContext } from '@/hooks/useLoad'

interface Props {
  answer: unknown
  children: ReactNode
}

/** What belongs to an answer of the platform, and is loaded anew with each new one alone. */
export function RenewedWith({ answer, children }: Props) {
  const { hear } = use(RefreshContext)
  const renewal = useMemo(() => ({ turn: answer, hear }), [answer, hear])
  return <RefreshContext value={renewal}>{children}</RefreshContext>
}
