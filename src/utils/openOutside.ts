import { alert } from '@/platform/alert'
import { canOpenAddress, openAddress } from '@/platform/openAddress'

/** Opens an address outside the app, or tells the user why it can't. */
export async function openOutside(url: string): Promise<void> {
  try {
    if (await canOpenAddress(url)) await openAddress(url)
    else alert('提示', `无法打开该链接: ${url}`)
  } catch (error) {
    console.warn('The address does not open:', error)
    alert('提示', '出错了')
  }
}
