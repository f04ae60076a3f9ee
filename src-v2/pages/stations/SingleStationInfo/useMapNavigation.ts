import { useNavigation } from '@react-navigation/native'
import { useActionSheet } from '@/components/dialog/useActionSheet'
import { useUnderLoading } from '@/components/dialog/useLoadingSign'
import { LONG, useToast } from '@/components/dialog/useToast'
import { CurrentLocationError, useCurrentLocation } from '@/hooks/useCurrentLocation'
import { usePress } from '@/hooks/useSend'
import { openAddress } from '@/platform/openAddress'
import { system } from '@/platform/system'
import { type MapApp, type Place, routeAddress } from './routeAddress'

const names: Record<MapApp, string> = { AppleMap: 'Apple地图', AMap: '高德地图' }

/** Lets the user choose a map app, which guides him from where he is to a place. */
export function useMapNavigation() {
  const locate = useCurrentLocation()
  const navigation = useNavigation()
  const toast = useToast()
  const underLoading = useUnderLoading()
  const { showActionSheetWithOptions } = useActionSheet()

  async function guide(app: MapApp, from: Place, to: Place) {
    try {
      await openAddress(routeAddress(app, system(), from, to))
    } catch (error) {
      console.warn('No map app opens:', error)
      toast(' 请先下载高德地图 ', LONG)
    }
  }

  const [, navigateTo] = usePress(async (destination: Place) => {
    // It may take seconds to find the phone.
    try {
      const { latitude, longitude } = await underLoading(locate())
      if (!navigation.isFocused()) return
      const here = { lat: latitude, lng: longitude, addr: '' }
      const apps: MapApp[] = system() === 'ios' ? ['AppleMap', 'AMap'] : ['AMap']
      showActionSheetWithOptions(
        { options: [...apps.map((app) => names[app]), '取消'], cancelButtonIndex: apps.length },
        (index) => {
          const app = apps[index ?? apps.length]
          if (app) void guide(app, here, destination)
        },
      )
    } catch (error) {
      if (!(error instanceof CurrentLocationError)) throw error
      if (navigation.isFocused()) toast(error.message, LONG)
    }
  })
  return navigateTo
}
