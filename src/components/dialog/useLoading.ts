import { endFirstSign, showSign } from './toast/hosts'

const loading = [(message?: string) => void showSign(message), endFirstSign] as const

/** Shows a loading sign until it is closed or tapped away; it does not keep a button from being pressed again. */
export const useLoading = () => loading
