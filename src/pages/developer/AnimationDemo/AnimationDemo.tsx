import { useEffect } from 'react'
import { View } from 'react-native'
import { Text } from '@/components/text/Text'
import { splash } from '@/platform/splash'
import CommonStyles from '@/theme'

export default function AnimationDemo() {
  useEffect(() => splash.hide(), [])
  return (
    <View style={CommonStyles.flexCenter}>
      <Text>AnimationDemo</Text>
    </View>
  )
}
