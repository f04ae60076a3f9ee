import { StyleSheet, View } from 'react-native'
import background from '@/assets/img/assets-list/headerbg.png'
import { HomePage } from '@/components/home/HomePage'
import { Empty } from '@/components/page/Empty'
import { PageContainer } from '@/components/page/PageContainer'
import { Text } from '@/components/text/Text'
import { Colors } from '@/theme'
import { AssetPage } from './AssetPage'
import { AssetPager } from './AssetPager'
import { useAssets } from './useAssets'

/** The stations of an owner, one a page. */
export default function AssetsList() {
  const { ids, list, loadList, place, setPlace, loadOf, load, pull } = useAssets()
  return (
    <PageContainer headerShown={false}>
      <HomePage background={background} backgroundHeight={296} {...pull}>
        <View style={styles.head}>
          <Text style={styles.title}>我的资产</Text>
          <Text style={styles.subtitle}>智慧光伏电站</Text>
        </View>
        {!ids && <AssetPage request={list} onRetry={loadList} />}
        {ids?.length === 0 && <Empty style={styles.empty} />}
        {ids && ids.length > 0 && (
          <AssetPager
            ids={ids}
            place={place}
            onTurn={setPlace}
            renderPage={(id) => {
              const request = loadOf(id)
              return <AssetPage id={id} card={request.data} request={request} onRetry={() => load(id)} />
            }}
          />
        )}
      </HomePage>
    </PageContainer>
  )
}

const styles = StyleSheet.create({
  head: { marginTop: 8, marginBottom: 16, marginHorizontal: 16 },
  title: { fontSize: 24, lineHeight: 34, fontWeight: 'bold', color: Colors.white },
  subtitle: { fontSize: 14, lineHeight: 20, color: 'rgba(255, 255, 255, 0.8)' },
  // Clear of the picture behind the title.
  empty: { marginTop: 200, backgroundColor: 'transparent' },
})
