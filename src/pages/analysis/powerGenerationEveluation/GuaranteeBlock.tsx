import dayjs from 'dayjs'
import { StyleSheet, View } from 'react-native'
import { FoldToggle } from '@/components/basic/FoldToggle'
import { TimePowerProgress } from '@/components/station/TimePowerProgress'
import { AdjustText } from '@/components/text/AdjustText'
import { Text } from '@/components/text/Text'
import { TextNumberToast } from '@/components/text/TextNumberToast'
import type { Guarantee } from '@/services/endpoints/guarantee.records'
import { Colors } from '@/theme'
import { MISSING } from '@/utils/number'
import { GuaranteeChartPanel } from './GuaranteeChartPanel'
import type { GuaranteeLook } from './looks'
import { PeriodProgressCells } from './PeriodProgressCells'
import { energyPair, monthShares } from './progress'

interface Props {
  guarantee: Guarantee
  name?: string | null
  nameSize: number
  look: GuaranteeLook
  open: boolean
  onToggle: () => void
}

/** The month against its guarantee, and the period that it belongs to. */
export function GuaranteeBlock({ guarantee, name, nameSize, look, open, onToggle }: Props) {
  const { actual, guaranteed, unit } = energyPair(guarantee.monthActualE, guarantee.monthGuaranteeE, look.many)
  const period = <PeriodProgressCells guarantee={guarantee} />
  return (
    <View style={styles.block}>
      <AdjustText numberOfLines={2} initFontSize={nameSize} style={styles.name}>
        {name || MISSING}
      </AdjustText>
      <Text style={styles.period}>
        当前周期：{dateOf(guarantee.periodStartTime)}-{dateOf(guarantee.periodEndTime)}
      </Text>
      {look.periodFirst && period}
      <View style={styles.month}>
        <Text style={styles.text}>{'已发\u00a0\u00a0'}</Text>
        <TextNumberToast style={styles.actual}>{actual}</TextNumberToast>
        <TextNumberToast style={styles.guaranteed}>{`\u00a0/${guaranteed}`}</TextNumberToast>
        <Text style={styles.text}>{`\u00a0\u00a0${unit}`}</Text>
      </View>
      <TimePowerProgress {...monthShares(guarantee)} />
      {!look.periodFirst && period}
      {open && <GuaranteeChartPanel stationId={guarantee.stationId} />}
      {guarantee.stationId ? <FoldToggle subject="详情" expanded={open} onPress={onToggle} /> : null}
    </View>
  )
}

const dateOf = (time?: string | null) => (time ? dayjs(time).format('YYYY/MM/DD') : MISSING)

const styles = StyleSheet.create({
  block: { gap: 8, padding: 16 },
  name: { lineHeight: 22, fontWeight: 'bold', color: Colors.txtDark },
  period: { fontSize: 14, lineHeight: 20, color: Colors.txtDesc },
  month: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline' },
  text: { fontSize: 14, lineHeight: 26, color: Colors.txtDark },
  actual: { fontSize: 20, lineHeight: 26, color: Colors.txtDark },
  guaranteed: { fontSize: 12, lineHeight: 26, color: Colors.txtDark },
})
