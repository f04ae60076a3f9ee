import type { ReactNode } from 'react'
import { Boundary } from '@/components/page/Boundary'
import { RetryButton } from '@/components/page/RetryButton'

/** Around a card of a home that has no `LoadFrame` about it. */
export const CardBoundary = ({ children }: { children: ReactNode }) => (
  <Boundary renderFailure={(retry) => <RetryButton onPress={retry} style={{ alignSelf: 'center' }} />}>
    {children}
  </Boundary>
)
