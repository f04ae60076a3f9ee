import { StyleSheet, View } from 'react-native'
import { PageContainer } from '@/components/page/PageContainer'
import { WebContent } from '@/components/page/WebContent'
import { configAssets } from '@/config/brand'
import { environments } from '@/config/environment'
import { useParams } from '@/hooks/useParams'
import { Colors } from '@/theme'

export interface PlatformAgreementParams {
  /** Everything but "service" means the privacy policy. */
  type?: string
}

/** One of the two documents that every user agrees to. */
export default function PlatformAgreement() {
  const { type } = useParams<'PlatformAgreement'>()
  const service = type === 'service'
  const document = service ? configAssets.platformServiceAgreement : configAssets.PrivacyPolicy
  return (
    <PageContainer title={service ? '平台服务协议' : '隐私政策'} safeAreaShown safeAreaBgColor={Colors.white}>
      <View style={styles.page}>
        <WebContent
          source={{ uri: environments['2.0'].protocolUrl + document }}
          startInLoadingState
          showsVerticalScrollIndicator={false}
        />
      </View>
    </PageContainer>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingHorizontal: 10, backgroundColor: Colors.white },
})
