/**
 * iPhones from mainland China ask their user at an app's first request whether it may use the network, and let that
 * request fail: it had better be one that nobody waits for.
 */
export function askForNetwork(host: string): void {
  fetch(host, { method: 'HEAD' }).catch(() => {})
}
