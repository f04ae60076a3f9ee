import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import banner from '@/assets/img/bill/month-bill-banner.png'
import title from '@/assets/img/bill/month-bill-title.png'
import { Text } from '@/components/text/Text'
import { TextNumberToast } from '@/components/text/TextNumberToast'
import { Colors } from '@/theme/index'
import { splitValueByReg3, withDecimals } from '@/utils/number'
import type { Reading } from './MonthBillItem'
import { TextWrapper } from './TextWrapper'

interface Props {
  period: string
  /** kWh */
  generate: Reading
  /** 元 */
  income: Reading
  style?: StyleProp<ViewStyle>
}

/** The head of a month's bill. */
export function MonthBillStat({ period, generate, income, style }: Props) {
  return (
    <View style={[styles.head, style]}>
      <Image source={banner} style={styles.banner} />
      <Image source={title} style={styles.title} />
      <View style={styles.chip}>
        <Text style={styles.period}>周期：{period}</Text>
      </View>
      <TextWrapper>
        <Text>月发电：</Text>
        <TextNumberToast>{withDecimals(generate)}</TextNumberToast>
        <Text>kWh</Text>
      </TextWrapper>
      <TextWrapper>
        <Text>月收益：</Text>
        <TextNumberToast>{splitValueByReg3(income)}</TextNumberToast>
        <Text>元</Text>
      </TextWrapper>
    </View>
  )
}

const styles = StyleSheet.create({
  head: { alignItems: 'flex-start', paddingHorizontal: 20, paddingBottom: 20 },
  banner: { position: 'absolute', top: -3, right: 8, width: 127, height: 106 },
  title: { width: 128, height: 41 },
  chip: {
    marginTop: 8,
    marginBottom: 14,
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderRadius: 4,
    backgroundColor: 'rgba(0, 108, 230, 0.05)',
  },
  period: { fontSize: 12, lineHeight: 17, color: Colors.blue },
})
