import { useNavigation } from '@react-navigation/native'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import darkArrow from '@/assets/img/components/icon-back.png'
import { DropdownGround } from '@/components/form/DropdownSelect'
import { useLandscape } from '@/hooks/useLandscape'
import { Colors } from '@/theme'
import { HEADER_EDGE, HeaderLeft } from './HeaderLeft'
import { PageContainer } from './PageContainer'

interface Props {
  /** Beside the arrow that leads back. */
  head?: ReactNode
  children?: ReactNode
}

/**
 * A page that lies on its side. Its route has neither a header nor the swipe back, which would come from the wrong edge.
 * Where nothing turns, as in a browser, it stands upright: lay it out by the room that it has.
 */
export function LandscapePage({ head, children }: Props) {
  useLandscape()
  const { top, right, bottom, left } = useSafeAreaInsets()
  const canGoBack = useNavigation().canGoBack()
  return (
    <PageContainer headerShown={false} barStyle="dark-content" backgroundColor={Colors.white}>
      <DropdownGround
        style={{
          flex: 1,
          paddingTop: top,
          paddingBottom: bottom,
          paddingLeft: Math.max(left, HEADER_EDGE),
          paddingRight: Math.max(right, HEADER_EDGE),
        }}
      >
        <View style={styles.head}>
          <HeaderLeft canGoBack={canGoBack} backImg={darkArrow} />
          {head}
        </View>
        {children}
      </DropdownGround>
    </PageContainer>
  )
}

const styles = StyleSheet.create({
  // What opens from here lies over the page.
  head: { flexDirection: 'row', alignItems: 'center', height: 48, zIndex: 1 },
})
