import { useNavigation } from '@react-navigation/native'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import darkArrow from '@/assets/img/components/icon-back.png'
import { Empty } from '@/components/page/Empty'
import { HeaderLeft } from '@/components/page/HeaderLeft'
import { HEADER_HEIGHT } from '@/components/page/header/height'
import { headerTitleStyle } from '@/components/page/header/titleStyle'
import { LoadingIcon } from '@/components/page/LoadingIcon'
import { PageContainer } from '@/components/page/PageContainer'
import { WebContent } from '@/components/page/WebContent'
import { Text } from '@/components/text/Text'
import { useGoBack } from '@/hooks/useGoBack'
import { Colors } from '@/theme'

interface WebPageProps {
  /** Nothing while the address is being asked for. */
  url?: string
  title?: string
  /** Otherwise the web page has the whole screen and closes itself. */
  withHeader?: boolean
  /** Over the header. */
  tip?: string
  /** Why no page will come that could close itself. */
  failure?: string
}

/** A web page that may close its screen. */
export function WebPage({ url, title, withHeader = false, tip, failure }: WebPageProps) {
  const navigation = useNavigation()
  const goBack = useGoBack()
  const [loaded, setLoaded] = useState(false)
  const hear = (message: string) => {
    if (message === 'canGoBack') goBack()
  }
  return (
    <PageContainer headerShown={false} barStyle="dark-content" backgroundColor={Colors.white}>
      <SafeAreaView style={styles.page}>
        {withHeader || failure ? (
          <View style={styles.header}>
            <HeaderLeft canGoBack={navigation.canGoBack()} backImg={darkArrow} />
            <Text role="heading" numberOfLines={1} style={styles.title}>
              {title}
            </Text>
            {tip ? (
              <Text role="alert" style={styles.tip}>
                {tip}
              </Text>
            ) : null}
          </View>
        ) : null}
        {url ? <WebContent source={{ uri: url }} onMessage={hear} onLoadEnd={() => setLoaded(true)} /> : null}
        {failure ? <Empty desc={failure} /> : null}
        {loaded || failure ? null : (
          <View style={styles.loading}>
            <LoadingIcon type="lottie" size="large" theme="tint" />
          </View>
        )}
      </SafeAreaView>
    </PageContainer>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  header: { height: HEADER_HEIGHT, paddingHorizontal: 16, justifyContent: 'center' },
  title: {
    ...headerTitleStyle,
    position: 'absolute',
    left: 56,
    right: 56,
    textAlign: 'center',
    pointerEvents: 'none',
  },
  tip: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: HEADER_HEIGHT,
    lineHeight: HEADER_HEIGHT,
    fontSize: 14,
    textAlign: 'center',
    color: Colors.txtWhite,
    backgroundColor: Colors.red,
  },
  loading: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
})
