import { alert } from '@/platform/alert'
import { canOpenAddress, openAddress } from '@/platform/openAddress'

/** Opens an address outside the app, or tells the user why it can't. */
export async function openOutside(
  url: string,
  messages: { unsupported: string; failed: (error: unknown) => string },
): Promise<void> {
  try {
    if (await canOpenAddress(url)) await openAddress(url)
    else alert('提示', messages.unsupported)
  } catch (error) {
    alert('提示', messages.failed(error))
  }
}
