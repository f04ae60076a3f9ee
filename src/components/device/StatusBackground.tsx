import { useHeaderHeight } from '@react-navigation/elements'
import { Image, StyleSheet, View } from 'react-native'
import error from '@/assets/img/message/bg-error.png'
import normal from '@/assets/img/message/bg-normal.png'
import standby from '@/assets/img/message/bg-standby.png'
import warning from '@/assets/img/message/bg-warning.png'
import { scaleFont } from '@/theme/index'

const grounds: Readonly<Record<string, number>> = {
  fault: error,
  working: normal,
  abnormal: standby,
  dormancy: warning,
}

interface Props {
  /** The name of the device's state, `en` in `DEVICE_STATISTIC_STATUS_MAP`; some have no picture. */
  statusStr?: string
}

/** Room for the header of a device's page. A light in the colour of its state shines from there into the page below. */
export function StatusBackground({ statusStr = '' }: Props) {
  const ground = grounds[statusStr]
  return (
    <View style={{ height: useHeaderHeight() }}>
      {ground ? <Image source={ground} fadeDuration={0} resizeMode="stretch" style={styles.ground} /> : null}
    </View>
  )
}

const styles = StyleSheet.create({
  ground: { position: 'absolute', top: 0, left: 0, width: '100%', height: scaleFont(191) },
})
