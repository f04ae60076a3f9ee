import { Image, StyleSheet, View } from 'react-native'
import warning from '@/assets/img/assets-list/warning-circle.png'
import { LoadFrame } from '@/components/page/LoadFrame'
import { Text } from '@/components/text/Text'
import { useNavigate } from '@/hooks/useNavigate'
import { Colors } from '@/theme'
import type { AssetDetailParams } from '../AssetDetail/AssetDetail'
import { RETURN_CARD } from '../AssetDetail/ScrollContext'
import { Operation } from './cards/Operation'
import { Roi } from './cards/Roi'
import { StationInfo } from './cards/StationInfo'
import type { OwnerAssetCard } from './useAssets'

interface Props {
  /** Missing until it is known which stations there are. */
  id?: string
  card?: OwnerAssetCard
  request: { data?: unknown; loading: boolean; error?: string }
  onRetry: () => void
}

/** One station: where it is, what it brings and how it runs. Each card leads to more about the same. */
export function AssetPage({ id, card, request, onRetry }: Props) {
  const navigate = useNavigate()
  const { info, relation } = card ?? {}
  const open = (place: Pick<AssetDetailParams, 'targetPage' | 'scrollTo'>) => () => {
    if (id) navigate('AssetDetail', { id, name: info?.name ?? '', ...place })
  }
  return (
    <LoadFrame request={request} onRetry={onRetry} style={styles.page}>
      {info && 'ready' in info && !info.ready && <Commissioning />}
      <StationInfo {...info} onHistoryPress={open({ targetPage: 'stationInfo' })} />
      <View style={styles.row}>
        <Roi {...info} onPress={open({ targetPage: 'stationInfo', scrollTo: RETURN_CARD })} />
        <Operation {...relation} onPress={open({ targetPage: 'monitor' })} />
      </View>
    </LoadFrame>
  )
}

const Commissioning = () => (
  <View style={styles.notice}>
    <Image source={warning} fadeDuration={0} />
    <Text style={styles.noticeText}>平台调试中，发电数据仅供参考</Text>
  </View>
)

const styles = StyleSheet.create({
  page: { paddingHorizontal: 16, paddingBottom: 8 },
  row: { flexDirection: 'row', gap: 16, marginTop: 16 },
  notice: {
    height: 46,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    // The card below lies over its lower edge.
    marginBottom: -12,
    paddingBottom: 12,
    paddingHorizontal: 16,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    backgroundColor: '#FEEEF0',
  },
  noticeText: { flexShrink: 1, fontSize: 13, lineHeight: 18, color: Colors.abnormalStatus },
})
