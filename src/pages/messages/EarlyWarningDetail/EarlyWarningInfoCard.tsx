import { Image, ImageBackground, StyleSheet, View } from 'react-native'
import duration from '@/assets/img/alarm/duration.png'
import recovery from '@/assets/img/alarm/recovery.png'
import time from '@/assets/img/alarm/time.png'
import warning from '@/assets/img/alarm/warning.png'
import inverter from '@/assets/img/device/icon-inverter.png'
import explain from '@/assets/img/message/explain.png'
import excellent from '@/assets/img/message/icon-status-excellent.png'
import good from '@/assets/img/message/icon-status-good.png'
import inefficient from '@/assets/img/message/icon-status-inefficient.png'
import plant from '@/assets/img/message/pv-plant.png'
import { delay } from '@/components/alarm/alarmFacts'
import { IconInfoRow } from '@/components/basic/IconInfoRow'
import { HelpTipModal } from '@/components/dialog/HelpTipModal'
import { Text } from '@/components/text/Text'
import { TextNumberToast } from '@/components/text/TextNumberToast'
import type { EarlyWarningRecord } from '@/services/endpoints/messages.records'
import { Colors } from '@/theme'
import { healthOfWarning, type StationHealth } from '@/utils/codes/health'
import { fixed } from '@/utils/convert'
import { isNumber, MISSING } from '@/utils/number'

/** Each names its state. */
const StationEfficiencyStatusBGIconMap: Partial<Record<StationHealth, number>> = { excellent, good, inefficient }

const RATIO = '系统效率值(PR)'
const FORMULA = 'PR=实际发电量/（光伏装机容量*等效峰值日照小时数）'

/** How efficient the station was, and when. */
export function EarlyWarningInfoCard({ detail }: { detail?: EarlyWarningRecord }) {
  const { stationName, performanceRatio, status, eventOccurDate, eventRealStopDate } = detail ?? {}
  const health = healthOfWarning(status)
  const end = health === 'excellent' ? eventRealStopDate : '至今'
  const lasted = detail ? delay(detail.occurTime, detail.stopTime) : '--天 --时 --分'
  return (
    <View style={styles.card}>
      <View style={styles.titleRow}>
        <Image source={inverter} fadeDuration={0} style={styles.icon} />
        <Text style={styles.title}>{stationName || MISSING}</Text>
      </View>
      <View style={styles.efficiency}>
        <ImageBackground source={StationEfficiencyStatusBGIconMap[health]} fadeDuration={0} style={styles.panel}>
          <View style={styles.labelRow}>
            <Text style={styles.label}>{RATIO}</Text>
            <HelpTipModal title={RATIO} content={FORMULA}>
              <Image source={explain} fadeDuration={0} />
            </HelpTipModal>
          </View>
          <View style={styles.figureRow}>
            <TextNumberToast style={styles.figure}>
              {isNumber(performanceRatio) ? fixed(100 * Number(performanceRatio)) : MISSING}
            </TextNumberToast>
            <Text style={styles.percent}>%</Text>
          </View>
        </ImageBackground>
        <Image source={plant} fadeDuration={0} />
      </View>
      <IconInfoRow source={warning} title="低效开始时间：" content={eventOccurDate ?? MISSING} style={styles.fact} />
      <IconInfoRow source={recovery} title="低效结束时间：" content={(detail && end) ?? MISSING} style={styles.fact} />
      <IconInfoRow source={time} title="预警发生时间：" content={detail?.occurTime ?? MISSING} style={styles.fact} />
      <IconInfoRow
        source={duration}
        title="预警持续时间："
        content={lasted}
        contentStyle={styles.red}
        style={styles.fact}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  card: { padding: 16, backgroundColor: Colors.white },
  titleRow: { flexDirection: 'row', gap: 10 },
  icon: { width: 20, height: 20, marginTop: 1 },
  title: { flex: 1, fontSize: 16, lineHeight: 22, fontWeight: '500', color: Colors.txtDark },
  efficiency: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: 16,
    marginBottom: 4,
    marginLeft: 30,
    paddingRight: 16,
  },
  panel: { width: 176, height: 74.68, justifyContent: 'center', paddingHorizontal: 12 },
  labelRow: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  label: { fontSize: 12, lineHeight: 16, color: Colors.white },
  figureRow: { flexDirection: 'row', alignItems: 'baseline', marginTop: 4 },
  figure: { fontSize: 28, lineHeight: 34, color: Colors.white },
  percent: { marginLeft: 2, fontSize: 14, color: Colors.white },
  fact: { marginTop: 12, paddingLeft: 30 },
  red: { color: Colors.red },
})
