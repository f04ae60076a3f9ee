import { newestHost, type ToastApi } from './toast/hosts'

export { LONG, SHORT } from './toast/durations'

// The rejection text of a request that was cancelled: nothing to tell the user.
const CANCELED = 'canceled'

const toast: ToastApi = (...args) => {
  if (args[0] !== CANCELED) newestHost()?.toast(...args)
}

export const useToast = () => toast
