import { type ComponentType, useEffect, useState } from 'react'
import { PageStatusBar } from '@/components/page/PageStatusBar'
import { Waiting } from '@/components/page/Waiting'
import { identityHomeOf, loadIdentityHome } from '@/services/identityHome'
import { rememberIdentities } from '@/services/session'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { routeTables } from '@/shell/routes/tables'
import { stores } from '@/store/stores'
import { events } from '@/utils/events'
import { BankIndex } from '../pages/home/BankIndex/BankIndex'

const screenOf = (name: string) => routeTables['2.0'].find((route) => route.name === name)?.component

const homes = {
  BankIndex,
  CapitalIndex: screenOf('CapitalIndex'),
  OMDuverAveri: screenOf('OMDuverAveri'),
  StationDetail: screenOf('StationDetail'),
} satisfies Record<string, ComponentType<object> | undefined>

/** The home of "2.0": what the tenant's identities open, or the O&M dashboard for whoever prefers it. */
export default function TabHome() {
  const { maintainDuverAveri, tabHome } = useApi()
  const [, loadHomePage] = useRequest(maintainDuverAveri.appHomePage)
  const [, loadIdentities] = useRequest(tabHome.identityInfo)
  const [home, setHome] = useState<keyof typeof homes>()

  useEffect(() => {
    let newest = 0

    const choose = async () => {
      newest += 1
      const turn = newest
      const chosen = await chooseHome(loadHomePage)
      if (turn === newest) setHome(chosen)
    }

    /** Whoever had no role at his login may have one by now. */
    const findRole = async () => {
      if ((await loadIdentityHome()) !== 'StationDetail') return
      const token = stores['2.0'].getState().accessToken
      const identities = (await loadIdentities()).data?.tenantIdentityList ?? []
      if (identityHomeOf(identities) === 'StationDetail') return
      await rememberIdentities(token, identities)
      await choose()
    }

    void choose()
    findRole().catch((error) => console.log('No identities:', error))
    return events.on('setOMSAsHome', choose)
  }, [loadHomePage, loadIdentities])

  const Home = home && homes[home]
  if (Home) return <Home />
  return (
    <>
      <PageStatusBar barStyle="dark-content" />
      <Waiting />
    </>
  )
}

async function chooseHome(loadHomePage: () => Promise<{ data?: unknown }>): Promise<keyof typeof homes> {
  const home = await loadIdentityHome()
  if (home === 'StationDetail') return home
  try {
    const { data } = await loadHomePage()
    return data === 'maintain' ? 'OMDuverAveri' : home
  } catch (error) {
    console.log('No home page:', error)
    return home
  }
}
