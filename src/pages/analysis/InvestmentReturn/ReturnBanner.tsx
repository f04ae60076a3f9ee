/*
 * Draws two totals side by side over a picture: everything so far, and the chosen month. The
 * subject supplies label, icon, converter and the function that picks both amounts from the
 * summary, so the banner knows nothing of money or energy. The total so far always goes through
 * the converter, while a month without an amount gives way to a notice.
 */
import type { ReactNode } from 'react'
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native'
import banner from '@/assets/img/investment-return/banner.png'
import unknown from '@/assets/img/investment-return/unknown.png'
import { Text } from '@/components/text/Text'
import { TextNumberToast } from '@/components/text/TextNumberToast'
import type { ReturnSummary } from '@/services/endpoints/investmentReturn.records'
import { Colors, Dimension, scaleFont } from '@/theme'
import type { Figure } from '@/utils/convert'
import { s2n } from '@/utils/number'
import type { Subject } from './subjects'

interface Props {
  subject: Subject
  /**
   * When left out it counts as an empty object, so both amounts are undefined and the month shows
   * its notice.
   */
  summary?: ReturnSummary
}

/** What all stations together brought: in all, and in the chosen month. */
export function ReturnBanner({ subject: { label, icon, convert, totalsOf }, summary = {} }: Props) {
  // Both subjects return the same two names, whatever the fields of the summary are called.
  const { ever, month } = totalsOf(summary)
  // The month is tested as a number, so 0 is treated like a missing amount and reads, for profit,
  // "收益未更新" with a question mark.
  return (
    <View style={styles.banner}>
      <Image source={banner} fadeDuration={0} style={styles.picture} />
      <Total icon={icon} name={`总${label}`}>
        <Amount figure={convert(ever)} />
      </Total>
      <View style={styles.line} />
      <Total icon={icon} name={`当月${label}`}>
        {s2n(month) ? (
          <Amount figure={convert(month)} />
        ) : (
          <>
            <Text style={styles.notice}>{label}未更新</Text>
            <Image source={unknown} fadeDuration={0} style={styles.question} />
          </>
        )}
      </Total>
    </View>
  )
}

interface TotalProps {
  icon: ImageSourcePropType
  name: string
  children: ReactNode
}

/**
 * The lower line is left to the caller, which lets an amount and a notice share the same frame.
 */
const Total = ({ icon, name, children }: TotalProps) => (
  <View style={styles.total}>
    <View style={styles.name}>
      <Image source={icon} fadeDuration={0} style={styles.icon} />
      <Text style={styles.unit}>{name}</Text>
    </View>
    <View style={styles.amount}>{children}</View>
  </View>
)

/**
 * A fragment and not a view, so text and unit are direct children of the amount row and follow its
 * gap and wrapping.
 */
const Amount = ({ figure: [text, unit] }: { figure: Figure }) => (
  <>
    <TextNumberToast style={styles.figure}>{text}</TextNumberToast>
    <Text style={styles.unit}>{unit}</Text>
  </>
)

/**
 * Banner and picture share this one value so that they cover each other exactly. A device 375 wide
 * gives 150.
 */
const height = Dimension.deviceW * 0.4

/**
 * The picture is positioned absolutely and so takes no room in the row. Figure and notice have the
 * same line height, which keeps the row steady when one replaces the other.
 */
const styles = StyleSheet.create({
  banner: { flexDirection: 'row', alignItems: 'center', height },
  picture: { position: 'absolute', width: '100%', height },
  line: { width: StyleSheet.hairlineWidth, height: 48, backgroundColor: 'rgba(255, 255, 255, 0.6)' },
  total: { flex: 1, gap: 8, paddingHorizontal: 20 },
  name: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  icon: { width: scaleFont(16), height: scaleFont(16) },
  unit: { fontSize: 14, lineHeight: 20, color: Colors.white },
  amount: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 4 },
  figure: { fontSize: 24, lineHeight: 32, color: Colors.white },
  notice: { fontSize: 16, lineHeight: 32, fontWeight: 'bold', color: Colors.white },
  question: { width: 14, height: 14 },
})
