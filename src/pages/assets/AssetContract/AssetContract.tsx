import { useNavigation } from '@react-navigation/native'
import { Image, ScrollView, StyleSheet } from 'react-native'
import background from '@/assets/img/asset-contract/background.png'
import { Button } from '@/components/basic/Button'
import { PageContainer } from '@/components/page/PageContainer'
import { Text } from '@/components/text/Text'
import { useLang } from '@/hooks/useLang'
import { useParams } from '@/hooks/useParams'
import type { SignedContract } from '@/services/endpoints/assets.records'
import { Colors } from '@/theme'
import { entriesOf } from '@/utils/entriesOf'
import { SuccessMark } from './SuccessMark'

export interface AssetContractParams {
  data?: SignedContract[]
}

/** Welcomes the owner of stations whose contracts have just been signed, before the app itself opens. */
export default function AssetContract() {
  const navigation = useNavigation()
  const texts = useLang()
  const stations = entriesOf(useParams<'AssetContract'>().data)
  return (
    <PageContainer headerShown={false} safeAreaShown backgroundColor={Colors.white}>
      <ScrollView style={styles.page} contentContainerStyle={styles.content}>
        <Image source={background} fadeDuration={0} style={styles.background} />
        <SuccessMark style={styles.mark} />
        <Text role="heading" style={styles.title}>
          {texts['assetConstract/constractSuccess']}
        </Text>
        {stations.map(({ stationId, stationName }) => (
          <Text key={stationId} style={styles.station}>
            {stationName}
          </Text>
        ))}
      </ScrollView>
      <Button
        type="primary"
        style={styles.button}
        onPress={() => navigation.reset({ index: 0, routes: [{ name: 'TabsNavigationCenter' }] })}
      >
        {texts['assetConstract/viewAssets']}
      </Button>
    </PageContainer>
  )
}

const styles = StyleSheet.create({
  // Of many stations the last ones scroll: the button stays in sight.
  page: { flexGrow: 0, flexShrink: 1 },
  content: { alignItems: 'center' },
  background: { width: '100%', height: 'auto', aspectRatio: 1125 / 564 },
  mark: { marginTop: -57 },
  title: { marginBottom: 8, fontSize: 18, lineHeight: 26, fontWeight: 'bold', color: Colors.txtDark },
  station: { paddingHorizontal: 20, fontSize: 16, lineHeight: 24, color: Colors.txtDark, textAlign: 'center' },
  button: { width: 'auto', marginTop: 33, marginHorizontal: 20 },
})
