import { useNavigation } from '@react-navigation/native'
import { useStore } from 'react-redux'
import { LONG, useToast } from '@/components/dialog/useToast'
import { environments } from '@/config/environment'
import { useLoad } from '@/hooks/useLoad'
import { useNavigate } from '@/hooks/useNavigate'
import { loadIdentityHome } from '@/services/identityHome'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import type { StoreState } from '@/store/stores'
import { useWorkspace } from '@/workspace/useWorkspace'
import type { ServiceEntry } from './hubs'

/** Runs what a pressed tile stands for. */
export function useServiceAction() {
  const { id: workspace } = useWorkspace()
  const navigation = useNavigation()
  const navigate = useNavigate()
  const toast = useToast()
  const store = useStore<StoreState>()
  const { user, maintainDuverAveri } = useApi()
  const [supportUser, loadSupportUser] = useLoad(user.pUserId)
  const [, loadHomePage] = useRequest(maintainDuverAveri.appHomePage)

  const openWebApp = (path: string, title: string) => {
    const { accessToken } = store.getState()
    const userId = supportUser.data?.data
    if (!userId || !accessToken) {
      toast('正在加载认证信息，请稍等...', LONG, 'warning')
      if (!supportUser.loading) void loadSupportUser()
      return
    }
    const url = `${environments[workspace].supportHost}${path}?puserid=${userId}&ptoken=${accessToken}`
    navigate('SupportWebView', { url, title })
  }

  const openSuperBrain = async () => {
    try {
      const { data } = await loadHomePage()
      const isHome = data === 'maintain' && (await loadIdentityHome()) !== 'StationDetail'
      // Whoever has gone elsewhere in the meantime stays there.
      if (navigation.isFocused()) navigate(isHome ? 'TabHome' : 'OMDuverAveri')
    } catch (error) {
      console.log('No home page:', error)
    }
  }

  return ({ name, onOk }: ServiceEntry) => {
    if (typeof onOk === 'string') navigate(onOk)
    else if ('webApp' in onOk) openWebApp(onOk.webApp, name)
    else if ('notice' in onOk) toast(onOk.notice, LONG, 'warning')
    else void openSuperBrain()
  }
}
