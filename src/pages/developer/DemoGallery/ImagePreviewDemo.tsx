import { useState } from 'react'
import { Image, type ImageRequireSource, Pressable, StyleSheet, View } from 'react-native'
import logo from '@/assets/img/components/logo.png'
import cloudy from '@/assets/img/weather/cloudy.png'
import dust from '@/assets/img/weather/dust.png'
import hazy from '@/assets/img/weather/hazy.png'
import { PageContainer } from '@/components/page/PageContainer'
import { useBackDataCallback } from '@/hooks/useBackDataCallback'
import { useNavigate } from '@/hooks/useNavigate'
import { ResultCodeState } from '@/utils/constants'

export default function ImagePreviewDemo() {
  const navigate = useNavigate()
  const [images, setImages] = useState<ImageRequireSource[]>([logo, cloudy, cloudy, dust, cloudy, hazy, dust])
  const actionCode = useBackDataCallback<ImageRequireSource[] | undefined>((resultCode, data) => {
    if (resultCode !== ResultCodeState.Success || !data) return
    console.log('back data', data)
    setImages(data)
  })
  return (
    <PageContainer>
      <View style={styles.grid}>
        {images.map((image, current) => (
          <Pressable
            // biome-ignore lint/suspicious/noArrayIndexKey: a picture may stand here twice
            key={current}
            role="button"
            aria-label={`图片${current + 1}`}
            onPress={() => navigate('ImagePreviewPage', { current, deletable: true, images, actionCode })}
          >
            <Image source={image} style={styles.picture} />
          </Pressable>
        ))}
      </View>
    </PageContainer>
  )
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  picture: { width: 100, height: 100 },
})
