import { useNavigation } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import { Button } from '@/components/basic/Button'
import { PageContainer } from '@/components/page/PageContainer'
import { Text } from '@/components/text/Text'
import { Colors } from '@/theme'

/** A card over the page below it. */
export function DetailModal() {
  const navigation = useNavigation()
  return (
    <PageContainer headerShown={false} backgroundColor={Colors.transparent}>
      <View style={styles.page}>
        <View style={styles.card}>
          <Text style={styles.title}>Message</Text>
          <Text>
            The connected apps could not be reloaded. Make sure that the app is running and that the device can reach
            the development server, then try again.
          </Text>
          <Button onPress={() => navigation.canGoBack() && navigation.goBack()}>close</Button>
        </View>
      </View>
    </PageContainer>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  card: { width: 300, height: 400, padding: 16, borderRadius: 8, gap: 16, backgroundColor: Colors.white },
  title: { textAlign: 'center' },
})
