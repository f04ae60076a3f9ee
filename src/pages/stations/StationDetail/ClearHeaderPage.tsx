import type { ReactElement, ReactNode } from 'react'
import { PageContainer } from '@/components/page/PageContainer'
import { useClearHeader } from '@/components/page/useClearHeader'
import { MyScrollView } from '@/components/pull-refresh/MyScrollView'
import type { RefreshControlElement } from '@/components/pull-refresh/useNeedPullRefresh'

interface Props {
  /** At the right end of the header, once for each ground. */
  headerRight?: { onPicture: ReactElement; onWhite: ReactElement }
  refreshControl: RefreshControlElement
  children?: ReactNode
}

/** A page that begins with a picture under its header. Only the header is drawn anew when it changes its ground. */
export function ClearHeaderPage({ headerRight, refreshControl, children }: Props) {
  const { scrolled, watch, header } = useClearHeader()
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
    </PageContainer>
  )
}
