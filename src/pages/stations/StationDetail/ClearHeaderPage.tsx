import type { ReactElement, ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { PageContainer } from '@/components/page/PageContainer'
import { useClearHeader } from '@/components/page/useClearHeader'
import { MyScrollView } from '@/components/pull-refresh/MyScrollView'
import type { RefreshControlElement } from '@/components/pull-refresh/useNeedPullRefresh'
import { Colors } from '@/theme'

interface Props {
  /** At the right end of the header, once for each ground. */
  headerRight?: { onPicture: ReactElement; onWhite: ReactElement }
  refreshControl: RefreshControlElement
  children?: ReactNode
}

/** A page that begins with a picture under its header. Only the header is drawn anew when it changes its ground. */
export function ClearHeaderPage({ headerRight, refreshControl, children }: Props) {
  const { scrolled, watch, header } = useClearHeader()
  const { top } = useSafeAreaInsets()
  return (
    <PageContainer
      title=""
      {...header}
      returnTitleStyle={scrolled ? 'dark' : 'light'}
      headerRight={scrolled ? headerRight?.onWhite : headerRight?.onPicture}
      barStyle={scrolled ? 'dark-content' : 'light-content'}
      backgroundColor="#F9FAFC"
    >
      <MyScrollView showsVerticalScrollIndicator={false} onScroll={watch} refreshControl={refreshControl}>
        {children}
      </MyScrollView>
      {/* As a home, a station has no header that the clock could stand on. */}
      {scrolled && <View style={[styles.underClock, { height: top }]} />}
    </PageContainer>
  )
}

const styles = StyleSheet.create({
  underClock: { position: 'absolute', top: 0, left: 0, right: 0, backgroundColor: Colors.white },
})
