import { useState } from 'react'
import { View } from 'react-native'
import { Button } from '@/components/basic/Button'
import { FadeView } from '@/components/basic/FadeView'
import { Text } from '@/components/text/Text'

export default function FadeAnimation() {
  const [visible, setVisible] = useState(false)
  return (
    <View>
      <Button onPress={() => setVisible(!visible)}>Fade</Button>
      <FadeView visible={visible} style={{ backgroundColor: 'red' }}>
        <Text>Animation</Text>
      </FadeView>
    </View>
  )
}
