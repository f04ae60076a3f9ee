import { type ReactElement, type ReactNode, useCallback, useState } from 'react'
import type { NativeScrollEvent } from 'react-native'
import { PageContainer } from '@/components/page/PageContainer'
import { MyScrollView } from '@/components/pull-refresh/MyScrollView'
import type { RefreshControlElement } from '@/components/pull-refresh/useNeedPullRefresh'
import { Colors } from '@/theme'

interface Props {
  /** At the right end of the header, once for each ground. */
  headerRight?: { onPicture: ReactElement; onWhite: ReactElement }
  refreshControl: RefreshControlElement
  children?: ReactNode
}

/** So far the page can be scrolled before its header turns white. */
const CLEAR = 8

/** A page that begins with a picture under its header. Only the header is drawn anew when it changes its ground. */
export function ClearHeaderPage({ headerRight, refreshControl, children }: Props) {
  const [scrolled, setScrolled] = useState(false)
  const watch = useCallback(({ contentOffset }: NativeScrollEvent) => setScrolled(contentOffset.y > CLEAR), [])
  return (
    <PageContainer
      title=""
      headerTransparent
      headerStyle={scrolled ? onWhite : onPicture}
      returnTitleStyle={scrolled ? 'dark' : 'light'}
      headerRight={scrolled ? headerRight?.onWhite : headerRight?.onPicture}
      barStyle={scrolled ? 'dark-content' : 'light-content'}
      backgroundColor="#F9FAFC"
    >
      <MyScrollView showsVerticalScrollIndicator={false} onScroll={watch} refreshControl={refreshControl}>
        {children}
      </MyScrollView>
    </PageContainer>
  )
}

const onPicture = { backgroundColor: Colors.transparent }
const onWhite = { backgroundColor: Colors.white }
