import { LinearGradient } from 'expo-linear-gradient'
import { Image, Pressable, StyleSheet, View } from 'react-native'
import Animated from 'react-native-reanimated'
import arrow from '@/assets/img/common/arrow_right.png'
import abnormal from '@/assets/img/station-detail/abnormal.png'
import changePicture from '@/assets/img/station-detail/change-picture.png'
import shadow from '@/assets/img/station-detail/shadow.png'
import usualPicture from '@/assets/img/station-detail/station.png'
import tip from '@/assets/img/station-detail/tip.png'
import { ImagesPicker } from '@/components/media/ImagesPicker'
import { LoadingIcon } from '@/components/page/LoadingIcon'
import { WeatherIcon } from '@/components/station/WeatherIcon'
import { Text } from '@/components/text/Text'
import { useNavigate } from '@/hooks/useNavigate'
import { Colors } from '@/theme'
import { MISSING } from '@/utils/number'
import type { StationTag } from './stationTags'
import type { StationHead } from './tabs'
import type { StationPicture } from './useStationPicture'

interface Props {
  stationId: string
  station?: StationHead
  picture: StationPicture
}

/** What a station is, on its own picture, and what is wrong with it. */
export function StationHeader({ stationId, station, picture }: Props) {
  const navigate = useNavigate()
  return (
    <>
      {station?.trouble !== undefined && <Trouble text={station.trouble} />}
      <View style={styles.card}>
        {station?.isCommissioning && <Commissioning />}
        <View style={styles.face}>
          <View style={StyleSheet.absoluteFill}>
            <Image source={usualPicture} fadeDuration={0} style={styles.picture} />
            {picture.uri ? <Image source={{ uri: picture.uri }} resizeMode="cover" style={styles.picture} /> : null}
            <LinearGradient colors={shade} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0.4 }} style={styles.picture} />
          </View>
          <View style={styles.titleRow}>
            <Text role="heading" numberOfLines={2} style={styles.title}>
              {station?.name || MISSING}
            </Text>
            {station?.name !== undefined && <WeatherIcon type={station.weather} />}
          </View>
          <View style={styles.tags}>
            {station?.tags.map((tag) => (
              <Tag key={tag.text} {...tag} />
            ))}
          </View>
          <Pressable role="link" style={styles.ledger} onPress={() => navigate('StationLedger', { stationId })}>
            <Text style={styles.ledgerText}>查看台账信息</Text>
            <Image source={arrow} tintColor={Colors.white} style={styles.arrow} />
          </Pressable>
          {station?.takesPicture && (
            <View style={styles.change}>
              {picture.sending ? (
                <LoadingIcon type="lottie" theme="light" style={styles.sending} />
              ) : (
                <ImagesPicker
                  maxSelectionNum={1}
                  onMediaReceived={picture.replace}
                  buttonNode={<Image source={changePicture} style={styles.changeIcon} />}
                />
              )}
            </View>
          )}
        </View>
      </View>
      <Image source={shadow} style={styles.shadow} />
    </>
  )
}

const Tag = ({ text, icon, color }: StationTag) => (
  <View style={[styles.tag, color !== undefined && { backgroundColor: color }]}>
    {icon && <Image source={icon} style={styles.tagIcon} />}
    <Text style={styles.tagText}>{text}</Text>
  </View>
)

const Commissioning = () => (
  <View style={styles.commissioning}>
    <Image source={tip} />
    <Text style={styles.commissioningText}>平台调试中，发电数据仅供参考</Text>
  </View>
)

/** It is known later than the rest, and moves that gently down. */
const Trouble = ({ text }: { text: string }) => (
  <Animated.View style={unfolding}>
    <View style={styles.trouble}>
      <View style={styles.troubleTitle}>
        <Image source={abnormal} />
        <Text style={styles.troubleName}>电站异常</Text>
      </View>
      {text ? <Text style={styles.troubleText}>{text}</Text> : null}
    </View>
  </Animated.View>
)

// Not in the toolkit's own style sheet: in a browser that drops animations.
const unfolding = {
  overflow: 'hidden',
  animationName: { from: { maxHeight: 0, opacity: 0 }, to: { maxHeight: 120, opacity: 1 } },
  animationDuration: '300ms',
} as const

/** White text must be readable on any photo. */
const shade = ['rgba(6, 30, 74, 0.62)', 'rgba(6, 30, 74, 0.12)'] as const

const styles = StyleSheet.create({
  card: { marginHorizontal: 16, borderRadius: 12, overflow: 'hidden' },
  face: { minHeight: 128, padding: 16, paddingBottom: 12 },
  // Of a padded box, a phone would take the whole to be what lies within the padding.
  picture: { position: 'absolute', width: '100%', height: '100%' },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: 8, marginRight: 32 },
  title: { flexShrink: 1, fontSize: 18, lineHeight: 24, fontWeight: 'bold', color: Colors.white },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 6, marginVertical: 10, minHeight: 18 },
  tag: {
    height: 18,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 3,
    paddingHorizontal: 6,
    borderRadius: 4,
    backgroundColor: 'rgba(255, 255, 255, 0.24)',
  },
  tagIcon: { width: 11, height: 11 },
  tagText: { fontSize: 10, lineHeight: 14, color: Colors.white },
  ledger: { alignSelf: 'flex-start', flexDirection: 'row', alignItems: 'center', marginTop: 'auto', opacity: 0.8 },
  ledgerText: { fontSize: 12, lineHeight: 20, color: Colors.white },
  arrow: { width: 12, height: 12, marginLeft: 2 },
  change: { position: 'absolute', top: 0, right: 0, width: 48, height: 48 },
  changeIcon: { width: 16, height: 16, margin: 16 },
  sending: { width: 16, height: 16, margin: 16 },
  shadow: { width: '100%', height: 26 },
  commissioning: {
    height: 29,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 12,
    backgroundColor: '#EA576F',
  },
  commissioningText: { fontSize: 13, color: Colors.white },
  trouble: { marginHorizontal: 16, marginBottom: 8, padding: 12, borderRadius: 8, backgroundColor: '#FDE7E9' },
  troubleTitle: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  troubleName: { fontSize: 14, lineHeight: 20, fontWeight: '500', color: Colors.red },
  troubleText: { marginTop: 4, fontSize: 12, lineHeight: 18, color: Colors.txtLight },
})
