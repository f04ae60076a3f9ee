import { type ComponentType, useEffect, useState } from 'react'
import { Waiting } from '@/components/page/Waiting'
import { loadIdentityHome } from '@/services/identityHome'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { routeTables } from '@/shell/routes/tables'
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
  const [, loadHomePage] = useRequest(useApi().maintainDuverAveri.appHomePage)
  const [home, setHome] = useState<keyof typeof homes>()

  useEffect(() => {
    let newest = 0

    const choose = async () => {
      newest += 1
      const turn = newest
      const chosen = await chooseHome(loadHomePage)
      if (turn === newest) setHome(chosen)
    }

    void choose()
    return events.on('setOMSAsHome', choose)
  }, [loadHomePage])

  const Home = home && homes[home]
  return Home ? <Home /> : <Waiting />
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
