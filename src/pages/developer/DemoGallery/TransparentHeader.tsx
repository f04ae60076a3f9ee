import { useHeaderHeight } from '@react-navigation/elements'
import { Image, StyleSheet, View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import header from '@/assets/img/brand/newheaderbg.png'
import { PageContainer } from '@/components/page/PageContainer'
import { AdjustText } from '@/components/text/AdjustText'
import { Dimension } from '@/theme'

/** The header picture is 725 high on a screen 375 wide, and shows its lowest 296 behind the header. */
const scale = Dimension.deviceW / 375

export default function TransparentHeader() {
  const headerHeight = useHeaderHeight()
  return (
    <PageContainer headerTransparent returnTitleStyle="light" barStyle="light-content">
      <SafeAreaView edges={['bottom']}>
        <Image source={header} style={styles.picture} />
        <View style={[styles.box, { marginTop: headerHeight }]}>
          <AdjustText initFontSize={16}>Transparent Header</AdjustText>
        </View>
      </SafeAreaView>
    </PageContainer>
  )
}

const styles = StyleSheet.create({
  picture: { position: 'absolute', top: -429 * scale, width: Dimension.deviceW, height: 725 * scale },
  box: { width: 180, backgroundColor: 'gold' },
})
