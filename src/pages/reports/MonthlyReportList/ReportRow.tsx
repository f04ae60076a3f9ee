import { Image, StyleSheet, TouchableOpacity, View } from 'react-native'
import arrowRight from '@/assets/img/common/arrow_right.png'
import reportIcon from '@/assets/img/services/monthly-report.png'
import { Text } from '@/components/text/Text'
import { TextToast } from '@/components/text/TextToast'
import type { MonthlyReportItem } from '@/services/endpoints/reports.records'
import { Colors } from '@/theme'
import { MISSING } from '@/utils/number'
import { writePeriod } from '../writePeriod'

interface Props {
  report: MonthlyReportItem
  onPress: () => void
}

export const ReportRow = ({ report, onPress }: Props) => (
  <TouchableOpacity role="link" onPress={onPress} style={styles.row}>
    <Image source={reportIcon} fadeDuration={0} style={styles.icon} />
    <View style={styles.texts}>
      <TextToast numberOfLines={1} style={styles.name}>
        {report.reportName || MISSING}
      </TextToast>
      <Text style={styles.period}>{`报告周期：${writePeriod(report, '~')}`}</Text>
    </View>
    <Image source={arrowRight} fadeDuration={0} />
  </TouchableOpacity>
)

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    marginBottom: 12,
    padding: 16,
    borderRadius: 12,
    backgroundColor: Colors.white,
  },
  icon: { width: 40, height: 40, marginRight: 12 },
  texts: { flex: 1, alignItems: 'flex-start', marginRight: 8 },
  name: { fontSize: 16, lineHeight: 24, fontWeight: 'bold', color: Colors.txtDark },
  period: { marginTop: 4, fontSize: 12, lineHeight: 18, color: Colors.txtDesc },
})
