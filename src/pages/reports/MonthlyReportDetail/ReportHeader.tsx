import { Image, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import icon from '@/assets/img/reports/report-icon.png'
import title from '@/assets/img/reports/report-title.png'
import banner from '@/assets/img/reports/report-top.png'
import { Text } from '@/components/text/Text'
import type { MonthlyReport } from '@/services/endpoints/reports.records'
import { Colors, Dimension } from '@/theme'
import { writePeriod } from '../writePeriod'

/** Who writes, and about which days. */
export function ReportHeader({ report = {} }: { report?: MonthlyReport }) {
  const { top } = useSafeAreaInsets()
  return (
    <View style={{ paddingTop: top + 48 }}>
      <Image source={banner} fadeDuration={0} style={styles.banner} />
      <Image source={icon} fadeDuration={0} style={[styles.icon, { top: top + 34 }]} />
      <Image source={title} fadeDuration={0} role="heading" aria-label="月度报告" style={styles.title} />
      <View style={styles.letter}>
        <Text style={styles.text}>Lumora小管家为您推送</Text>
        <Text style={styles.period}>{writePeriod(report, '-')}</Text>
        <Text style={styles.text}>月度报告，请您查收～</Text>
      </View>
    </View>
  )
}

const { deviceW } = Dimension

const styles = StyleSheet.create({
  banner: { position: 'absolute', top: 0, width: deviceW, height: (deviceW * 280) / 375 },
  title: { marginLeft: 20 },
  icon: { position: 'absolute', right: 24 },
  letter: {
    marginTop: 12,
    marginHorizontal: 16,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: Colors.white,
    borderRadius: 12,
    backgroundColor: 'rgba(255, 255, 255, 0.6)',
  },
  text: { fontSize: 14, lineHeight: 22, color: Colors.txtLight },
  period: { fontSize: 16, lineHeight: 24, fontWeight: 'bold', color: Colors.txtDark },
})
