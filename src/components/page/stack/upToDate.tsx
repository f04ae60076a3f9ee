import type { ReactElement } from 'react'
import { RefreshContext } from '@/hooks/useLoad'
import { useSentMeanwhile } from '@/hooks/useSentMeanwhile'

/**
 * The frame of a screen that shows what the platform has: what its user sends elsewhere may change that, so all of it is
 * loaded anew when he comes back.
 */
export const upToDate = ({ children }: { children: ReactElement }) => <UpToDate>{children}</UpToDate>

const UpToDate = ({ children }: { children: ReactElement }) => (
  <RefreshContext value={useSentMeanwhile()}>{children}</RefreshContext>
)
