import { useEffect } from 'react'
import { DEFAULT_SCREEN_OPTIONS } from '@/components/DEFAULT_SCREEN_OPTIONS'
import { PageContainer } from '@/components/PageContainer'
import { StackScreen } from '@/components/StackScreen'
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
