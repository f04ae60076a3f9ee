import { Image, ImageBackground, StyleSheet, View } from 'react-native'
import cardBackground from '@/assets/img/account/project-card-bg.png'
import selfInto from '@/assets/img/account/self-into.png'
import { List } from '@/components/list/List'
import { PageContainer } from '@/components/page/PageContainer'
import { Text } from '@/components/text/Text'
import { TextToast } from '@/components/text/TextToast'
import type { AssetsFileItem } from '@/services/endpoints/assets.records'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { Colors, Dimension, scaleFont } from '@/theme'
import { archiveLines } from './archiveLines'

/** Every station of the user, with what its contract says. */
export default function AssetsFile() {
  const [, loadAssets] = useRequest(useApi().assetsFile.allAssets)
  return (
    <PageContainer title="项目档案" barStyle="dark-content">
      <List getData={loadAssets} keyExtractor={stationKey} renderItem={renderStation} />
    </PageContainer>
  )
}

const stationKey = ({ stationId }: AssetsFileItem) => String(stationId)
const renderStation = ({ item }: { item: AssetsFileItem }) => <StationCard station={item} />

function StationCard({ station }: { station: AssetsFileItem }) {
  const marked = station.stationForUserType === 0
  return (
    <ImageBackground source={cardBackground} style={styles.card} imageStyle={styles.background}>
      <View style={styles.heading}>
        <Text numberOfLines={1} style={[styles.name, marked && styles.besideBadge]}>
          {station.stationName}
        </Text>
        {marked && <Image source={selfInto} style={styles.badge} />}
      </View>
      {archiveLines(station).map(([label, value]) => (
        <View key={label} style={styles.line}>
          <Text style={styles.label}>{label}</Text>
          <TextToast numberOfLines={1} style={styles.value}>
            {value}
          </TextToast>
        </View>
      ))}
    </ImageBackground>
  )
}

const styles = StyleSheet.create({
  card: { width: Dimension.deviceW - 10, height: scaleFont(160), marginTop: 10, alignSelf: 'center', padding: 20 },
  // Narrow phones would cut the panels off.
  background: { borderRadius: Dimension.radiusBase, resizeMode: 'stretch' },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8, marginBottom: 8 },
  name: { flexShrink: 1, fontSize: 16, lineHeight: 22, fontWeight: 'bold', color: Colors.txtDark },
  besideBadge: { maxWidth: Dimension.deviceW - 117 },
  badge: { width: 45, height: 17 },
  line: { flexDirection: 'row', height: scaleFont(23), alignItems: 'center' },
  label: { fontSize: 13, color: Colors.txtDesc },
  value: { flex: 1, fontSize: 13, color: Colors.txtDark },
})
