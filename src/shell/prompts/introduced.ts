import { storage } from '@/platform/storage'
import { INTRODUCED } from '@/utils/constants'

/** Whether the feature introduction has been shown; if not, it is the callback's turn. No answer when nobody can tell. */
export async function getIfIntroducedFn(introduce: () => void): Promise<boolean | undefined> {
  try {
    if (await storage.getItem(INTRODUCED)) return true
    introduce()
    return false
  } catch (error) {
    console.log('获取是否跳转引导页失败', error)
  }
}

export async function setIfIntroducedFn(value: string): Promise<void> {
  try {
    await storage.setItem(INTRODUCED, value)
  } catch (error) {
    console.log('设置是否跳转引导本地缓存失败', error)
  }
}
