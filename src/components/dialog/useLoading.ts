import { loadingHost, newestHost } from './toast/hosts'

const show = (message?: string) => newestHost()?.loading(message)
const close = () => loadingHost()?.closeLoading()
const loading = [show, close] as const

/** Shows a loading sign until it is closed or tapped away; it does not keep a button from being pressed again. */
export const useLoading = () => loading
