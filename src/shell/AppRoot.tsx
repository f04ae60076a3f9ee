import { View } from 'react-native'
import { Text } from '@/components/Text'

export function AppRoot() {
  return (
    <View>
      <Text>Tavio</Text>
    </View>
  )
}
