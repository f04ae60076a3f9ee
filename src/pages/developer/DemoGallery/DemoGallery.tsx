import { useEffect } from 'react'
import { DEFAULT_SCREEN_OPTIONS } from '@/components/page/DEFAULT_SCREEN_OPTIONS'
import { PageContainer } from '@/components/page/PageContainer'
import { StackScreen } from '@/components/page/StackScreen'
import { splash } from '@/platform/splash'
import { routes } from './routes'

/** The kit's showcase: a page for each family of components, opened from a front page. */
export default function DemoGallery() {
  useEffect(() => splash.hide(), [])
  return (
    <PageContainer headerShown={false}>
      <StackScreen initialRouteName="HomeContainer" routes={routes} screenOptions={DEFAULT_SCREEN_OPTIONS} />
    </PageContainer>
  )
}
