import { useEffect, useState } from 'react'
import { device } from '@/platform/deviceInfo'
import { storage } from '@/platform/storage'
import { SHOW_PROFIT_IN_CAPITALINDEX_PAGE } from '@/utils/constants'

interface ProfitToggleRecord {
  showProfit: boolean
  /** The version in which the choice was made. */
  appVesion: string
}

/**
 * Whether the income is shown or, in its place, the energy. The choice stays on the device; after an update of the
 * app the income shows again. Whoever may not see the income has no choice.
 */
export function useShowProfit(mayShowProfit: boolean) {
  const [showProfit, setShowProfit] = useState(mayShowProfit)

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, for the permission that the home began with
  useEffect(() => {
    if (!mayShowProfit) return
    const restore = async () => {
      const text = await storage.getItem(SHOW_PROFIT_IN_CAPITALINDEX_PAGE)
      if (!text) return
      const choice: ProfitToggleRecord = JSON.parse(text)
      setShowProfit(choice.showProfit === true || choice.appVesion !== device().appVersion)
    }
    restore().catch((error) => console.log('Choice of the banner not read:', error))
  }, [])

  const toggle = async () => {
    const choice: ProfitToggleRecord = { showProfit: !showProfit, appVesion: device().appVersion }
    try {
      await storage.setItem(SHOW_PROFIT_IN_CAPITALINDEX_PAGE, JSON.stringify(choice))
      setShowProfit(choice.showProfit)
    } catch (error) {
      console.log('Choice of the banner not saved:', error)
    }
  }

  // The permission may go while the home is open.
  return [mayShowProfit && showProfit, toggle] as const
}
