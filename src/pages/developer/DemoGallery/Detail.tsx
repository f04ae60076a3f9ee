import { DEFAULT_SCREEN_OPTIONS } from '@/components/page/DEFAULT_SCREEN_OPTIONS'
import { PageContainer } from '@/components/page/PageContainer'
import { StackScreen } from '@/components/page/StackScreen'
import { DetailModal } from './DetailModal'
import { Feed } from './Feed'

const routes = [
  { name: 'Feed', component: Feed },
  {
    name: 'DetailModal',
    component: DetailModal,
    options: { presentation: 'transparentModal', headerShown: true },
  },
] as const

/** A page with a stack of its own. */
export default function Detail() {
  return (
    <PageContainer headerShown>
      <StackScreen routes={routes} initialRouteName="Feed" screenOptions={DEFAULT_SCREEN_OPTIONS} />
    </PageContainer>
  )
}
