import { groups } from '@/services/endpoints/groups'
import { serve } from '../http/routes'

const { maintainDuverAveri } = groups['3.0']

serve(maintainDuverAveri.appHomePage, ({ world, account }) => world.homePages.get(account.id))

serve(maintainDuverAveri.setAppHomePage, (call) => {
  call.world.homePages.set(call.account.id, call.text('homePage'))
})
