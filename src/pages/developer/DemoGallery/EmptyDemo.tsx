import { ScrollView, type TextStyle } from 'react-native'
import emptySample from '@/assets/img/components/empty-sample.png'
import { Empty } from '@/components/page/Empty'
import { Text } from '@/components/text/Text'
import CommonStyles from '@/theme'

const faces: TextStyle[] = [
  {},
  { fontWeight: 'bold' },
  { fontWeight: 'bold', ...CommonStyles.dinBoldFont },
  CommonStyles.dinBoldFont,
]

export default function EmptyDemo() {
  return (
    <ScrollView>
      <Empty source={emptySample} desc="文案最不多不超过两行，距离两侧距离为60" />
      {faces.map((face) => (
        <Text key={JSON.stringify(face)} style={[{ fontSize: 40 }, face]}>
          1830 你好 abc
        </Text>
      ))}
    </ScrollView>
  )
}
