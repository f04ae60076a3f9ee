import { StyleSheet, View } from 'react-native'
import { RoiProgress } from '@/components/station/RoiProgress'

interface Props {
  percentage: number
  /** Decimals. */
  fixed?: number
  title?: string
}

/** A progress bar under whose end stands what it tells. */
export const AprProgress = (props: Props) => (
  <View style={styles.box}>
    <RoiProgress {...props} caption="当前进度" />
  </View>
)

const styles = StyleSheet.create({ box: { height: 36 } })
