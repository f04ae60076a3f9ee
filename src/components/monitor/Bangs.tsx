import type { ReactNode } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import abnormal from '@/assets/img/monitor/abnormal.png'
import normal from '@/assets/img/monitor/normal.png'
import offline from '@/assets/img/monitor/offline.png'
import { Text } from '@/components/text/Text'
import { STATUS_BG, STATUS_TXT } from '@/utils/codes/status/colors'

const banners = {
  normal: { icon: normal, text: '电站正常运行中', color: 'green' },
  abnormal: { icon: abnormal, text: '设备异常，请关注并联系运维商', color: 'red' },
  offline: { icon: offline, text: '全部设备已离线', color: 'yellow' },
} as const

interface Props {
  status?: keyof typeof banners
  /** Draws what stands below the banner. */
  render?: () => ReactNode
}

/** Tells in a band how a station is. */
export function Bangs({ status, render }: Props) {
  const banner = status && banners[status]
  return (
    <>
      {banner && (
        <View style={[styles.band, { backgroundColor: STATUS_BG[banner.color] }]}>
          <Image source={banner.icon} fadeDuration={0} style={styles.icon} />
          <Text style={[styles.text, { color: STATUS_TXT[banner.color] }]}>{banner.text}</Text>
        </View>
      )}
      {render?.()}
    </>
  )
}

const styles = StyleSheet.create({
  band: { flexDirection: 'row', alignItems: 'center', minHeight: 31, paddingHorizontal: 12 },
  icon: { width: 16, height: 16, marginRight: 6 },
  text: { flexShrink: 1, fontSize: 12, lineHeight: 18 },
})
