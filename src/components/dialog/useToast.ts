import { CANCELED } from '@/utils/failures'
import { newestHost, type ToastApi } from './toast/hosts'

export { LONG, SHORT } from './toast/durations'
export type { ToastHintType } from './toast/queue'

const toast: ToastApi = (...args) => {
  // Whoever cancelled a request need not be told.
  if (args[0] !== CANCELED) newestHost()?.toast(...args)
}

export const useToast = () => toast
