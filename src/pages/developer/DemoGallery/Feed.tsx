import { useNavigation, useNavigationState } from '@react-navigation/native'
import { ScrollView } from 'react-native'
import { Button } from '@/components/basic/Button'
import { PageContainer } from '@/components/page/PageContainer'
import { Text } from '@/components/text/Text'
import { useNavigate } from '@/hooks/useNavigate'

/** Prints where it stands, and leads out of its stack by the names of other screens. */
export function Feed() {
  const navigation = useNavigation()
  const navigate = useNavigate()
  const state = useNavigationState((whole) => whole)
  return (
    <PageContainer title="Lumora" headerShown={false}>
      <ScrollView>
        <Text>Feed</Text>
        <Text>{JSON.stringify(state, null, 2)}</Text>
        <Button onPress={() => navigate('Messages')}>tab message</Button>
        <Button onPress={() => navigate('Login', { itemId: 123 })}>Login</Button>
        <Button onPress={() => navigation.canGoBack() && navigation.goBack()}>Back</Button>
        <Button onPress={() => navigate('Home')}>Home</Button>
      </ScrollView>
    </PageContainer>
  )
}
