import { View } from 'react-native'
import { CoverPicker } from './CoverPicker'

export default function CropperDemo() {
  return (
    <View>
      <CoverPicker
        onMediaReceived={(media) => console.log('[CameraDemo]onMediaReceived', media)}
        onUseDefaultBg={() => console.log('onUseDefaultBg')}
      />
    </View>
  )
}
