import { ActivityIndicator } from 'react-native'
import { ToastHost } from '@/components/dialog/ToastHost'
import { joinHosts, newestHost, type ToastApi } from '@/components/dialog/toast/hosts'
import type { ToastLook } from '@/components/dialog/toast/ToastBody'

export { LONG, SHORT } from '@/components/dialog/toast/durations'
export { useLoading } from '@/components/dialog/useLoading'

const look: ToastLook = {
  background: 'rgba(0,0,0,0.7)',
  lines: 2,
  lift: { bottom: '40%' },
  hintBox: { height: 120, paddingVertical: 16 },
  loadingIcon: <ActivityIndicator size="large" color="#fff" />,
  loadingBoxed: true,
  tapHides: false,
}

/** A place for toasts. It stands in one row with the app's own: the newest shows them. */
export function Toast() {
  return <ToastHost ref={joinHosts} look={look} />
}

const toast: ToastApi = (...args) => newestHost()?.toast(...args)

/** Shows every text, that of a cancelled request too. */
export const useToast = () => toast
