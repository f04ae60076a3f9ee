import { PageContainer } from '@/components/page/PageContainer'
import { WebContent } from '@/components/page/WebContent'
import { environments } from '@/config/environment'
import { Colors } from '@/theme'
import { useWorkspace } from '@/workspace/useWorkspace'
import { FloatingBack } from '../FloatingBack'

/** The page behind the platform's banner. */
export default function BannerWebview() {
  const { protocolUrl } = environments[useWorkspace().id]
  return (
    <PageContainer headerShown={false} backgroundColor={Colors.transparent} safeAreaShown>
      <WebContent source={{ uri: `${protocolUrl}webanner` }} startInLoadingState showsVerticalScrollIndicator={false} />
      <FloatingBack />
    </PageContainer>
  )
}
