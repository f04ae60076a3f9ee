import { useNavigation } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import { PageContainer } from '@/components/page/PageContainer'
import { exitApp } from '@/platform/exitApp'
import { events } from '@/utils/events'
import { ConsentCard } from './ConsentCard'
import { saveConsent } from './saveConsent'

/** The first page of a new installation: nothing else opens before the user has agreed. */
export function LandingPage() {
  return (
    <PageContainer headerShown={false} barStyle="dark-content">
      <PrivacyConsentDialog />
    </PageContainer>
  )
}

export function PrivacyConsentDialog() {
  const navigation = useNavigation()

  const agree = () => {
    // Not awaited: should it fail, the question comes again at the next start.
    saveConsent().catch((error) => console.warn('The consent could not be stored:', error))
    events.emit('agreePrivacyPolicy')
  }

  return (
    <View style={styles.backdrop}>
      <ConsentCard
        onOpen={(type) => navigation.navigate('PlatformAgreement', { type })}
        onRefuse={exitApp}
        onAgree={agree}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  backdrop: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: '#ddd' },
})
