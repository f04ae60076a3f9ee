/*
 * Draws the head of both health detail pages: the site's name, an optional control beside it, and
 * chips for region, installed capacity and weather source. It takes what the previous screen
 * passed on and fills the gaps from the health record once that arrives, so the head can be drawn
 * before any answer is in. It loads nothing itself. A monitor code picks the last chip from a
 * fixed table, and the page's own word for its site completes the help text.
 */
import type { ReactNode } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import question from '@/assets/img/common/question.png'
import tick from '@/assets/img/components/tick3x.png'
import inverter from '@/assets/img/device/icon-inverter.png'
import { HelpTipModal } from '@/components/dialog/HelpTipModal'
import { Text } from '@/components/text/Text'
import { TextToast } from '@/components/text/TextToast'
import { useConvert } from '@/hooks/useConvert'
import type { RunHealth } from '@/services/endpoints/pvMonitor.records'
import { Colors } from '@/theme'
import { MISSING } from '@/utils/number'
import { regionOf } from '../health/texts'

/** Where the sun is measured, by the platform's code. */
const monitors: Readonly<Record<number, { text: string; isDone: boolean; help?: string }>> = {
  0: { text: '未配备环测仪', isDone: false, help: '未配备环测仪，且该区域尚未建设平台气象数据' },
  1: { text: '已配备环测仪', isDone: true },
  2: {
    text: '已匹配平台气象数据',
    isDone: true,
    help: '未配备环测仪，已智能匹配平台气象数据，该计算结果仅供参考',
  },
}

/**
 * Everything but the subject may be absent: the chips for region and monitor are then left out,
 * while name and capacity keep their places.
 */
interface Props {
  /** As the screen before knew them; the record tells them otherwise. */
  name?: string
  /**
   * Goes before the region from the record, unless it is empty or equals the text for an unknown
   * region.
   */
  address?: string
  /**
   * Undefined until the health request has answered.
   */
  record?: RunHealth
  /**
   * Code 0 is a real state, "no monitor", and differs from undefined, which means that nothing is
   * known yet.
   */
  monitorStatus?: number
  /** What the page calls its site. */
  subject: '本光伏系统' | '本电站'
  /** Leads to another station. */
  right?: ReactNode
}

/** Of which site the page tells, and by what it is judged. */
export function RunHealthHeader({ name, address, record, monitorStatus, subject, right }: Props) {
  // The converter returns its result in pieces, which the capacity chip joins into one text
  // without a gap.
  const { powerConvert } = useConvert()
  // Either may name neither province nor city.
  const region = [address, record && regionOf(record)].find((text) => text && text !== regionOf({}))
  // Tested against undefined and not for truth, because code 0 has an entry of its own. A code
  // outside the table also gives undefined, so no chip is drawn for it.
  const monitor = monitorStatus === undefined ? undefined : monitors[monitorStatus]
  // The help texts start without a subject, as it is put in front here: code 0 on a station page
  // reads "本电站未配备环测仪…". Code 1 has no help and so gets no question mark.
  return (
    <View style={styles.head}>
      <View style={styles.line}>
        <Image source={inverter} fadeDuration={0} style={styles.picture} />
        <Text style={styles.name}>{name || record?.stationName || MISSING}</Text>
        {right}
      </View>
      <View style={styles.chips}>
        {region && (
          <View style={styles.chip}>
            <Text style={styles.text}>{region}</Text>
          </View>
        )}
        <View style={styles.chip}>
          <TextToast style={styles.text}>{`装机容量${powerConvert(record?.powerCapacity).join('')}`}</TextToast>
        </View>
        {monitor && (
          <View style={styles.chip}>
            {monitor.isDone && <Image source={tick} fadeDuration={0} style={styles.tick} />}
            <Text style={styles.text}>{monitor.text}</Text>
            {monitor.help && (
              <HelpTipModal title="提示" content={subject + monitor.help}>
                <Image source={question} fadeDuration={0} style={styles.question} />
              </HelpTipModal>
            )}
          </View>
        )}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  head: { gap: 10, paddingVertical: 12, paddingHorizontal: 16, backgroundColor: Colors.white },
  line: { flexDirection: 'row', alignItems: 'flex-start', gap: 8 },
  picture: { width: 20, height: 20, marginTop: 1 },
  name: { flex: 1, fontSize: 16, lineHeight: 22, fontWeight: '500', color: Colors.txtDark },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  chip: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 6,
    paddingVertical: 3,
    borderRadius: 2,
    backgroundColor: 'rgba(153, 153, 153, 0.1)',
  },
  text: { flexShrink: 1, fontSize: 10, lineHeight: 14, color: Colors.txtLight },
  tick: { width: 10, height: 10, tintColor: Colors.green },
  question: { width: 12, height: 12 },
})
