import { useState } from 'react'
import { FlatList, Image } from 'react-native'
import first from '@/assets/img/tour/content-1.png'
import second from '@/assets/img/tour/content-2.png'
import third from '@/assets/img/tour/content-3.png'
import { PageContainer } from '@/components/page/PageContainer'
import { pictureSize } from '@/platform/pictureSize'
import { Dimension } from '@/theme'
import { FloatingBack } from '../FloatingBack'

const pictures = [first, second, third].map((source) => {
  const { width, height } = pictureSize(source)
  return { source, style: { width: Dimension.deviceW, height: (height * Dimension.deviceW) / width } }
})

/** From here on the arrow stands on a light ground. */
const LIGHT_GROUND = (Dimension.deviceW / 375) * 180 - 50

/** What the app can do, as one long picture. */
export default function ViewPage() {
  const [scrolledDown, setScrolledDown] = useState(false)
  return (
    <PageContainer headerShown={false} barStyle={scrolledDown ? 'dark-content' : 'light-content'}>
      <FlatList
        data={pictures}
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item }) => <Image {...item} fadeDuration={0} />}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        onScroll={({ nativeEvent }) => setScrolledDown(nativeEvent.contentOffset.y > LIGHT_GROUND)}
      />
      <FloatingBack dark={scrolledDown} />
    </PageContainer>
  )
}
