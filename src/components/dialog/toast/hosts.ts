import { isLoading, type ToastEntry, type ToastHintType } from './queue'

/** Without a message only the sign of the kind is shown. */
type ToastArguments =
  [message: string, duration: number, hintType?: ToastHintType] | [duration: number, hintType?: ToastHintType]

export type ToastApi = (...args: ToastArguments) => void

export interface ToastHandle {
  toast: ToastApi
  add(entry: ToastEntry): void
  end(entry: ToastEntry): void
  unfinished(): ToastEntry[]
}

/** The mounted hosts, newest last: one in each root and one in each open window. */
const hosts: ToastHandle[] = []

/**
 * For a host's `ref`. Each host removes itself, as windows need not close in the reverse order of their opening, and
 * leaves what it has not shown to the newest of the others: a window often closes in the moment that reports its result.
 */
export function joinHosts(host: ToastHandle | null) {
  if (!host) return
  hosts.push(host)
  return () => {
    hosts.splice(hosts.indexOf(host), 1)
    for (const entry of host.unfinished()) newestHost()?.add(entry)
  }
}

export const newestHost = () => hosts.at(-1)

/** Shows a loading sign. The function that it returns ends this one alone, wherever it stands by then. */
export function showSign(message?: string) {
  const sign: ToastEntry = { message, hintType: 'loading' }
  newestHost()?.add(sign)
  return () => endFirst((entry) => entry === sign)
}

/** Ends the loading sign that was shown first. */
export const endFirstSign = () => endFirst(isLoading)

/** A window may have opened since it was shown, or closed. */
function endFirst(isWanted: (entry: ToastEntry) => boolean) {
  const host = hosts.findLast((one) => one.unfinished().some(isWanted))
  const entry = host?.unfinished().find(isWanted)
  if (entry) host?.end(entry)
}
