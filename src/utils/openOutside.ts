import { alert } from '@/platform/alert'
import { canOpenAddress, openAddress } from '@/platform/openAddress'

interface Messages {
  unsupported?: string
  failed?: (error: unknown) => string
}

/** Opens an address outside the app, or tells the user why it can't. */
export async function openOutside(
  url: string,
  { unsupported = `无法打开该链接: ${url}`, failed = () => '出错了' }: Messages = {},
): Promise<void> {
  try {
    if (await canOpenAddress(url)) await openAddress(url)
    else alert('提示', unsupported)
  } catch (error) {
    alert('提示', failed(error))
  }
}
