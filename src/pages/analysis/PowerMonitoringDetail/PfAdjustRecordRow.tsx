import type { ReactNode } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import arrow from '@/assets/img/power-factor/arrow.png'
import longArrow from '@/assets/img/power-factor/long-arrow.png'
import { Text } from '@/components/text/Text'
import { TextToast } from '@/components/text/TextToast'
import type { PfAdjustRecord } from '@/services/endpoints/gates.records'
import { Colors } from '@/theme'
import { valueFixedConvert } from '@/utils/convert'
import { getMoment } from '@/utils/dates'

interface Props {
  data: PfAdjustRecord
  isLast: boolean
  /** The row tells of a day and not of a month. */
  needDayData: boolean
}

export const PfAdjustRecordRow = ({ data, isLast, needDayData }: Props) => (
  <View style={[styles.record, !isLast && styles.divided]}>
    <Text style={styles.date}>{getMoment(data.month, needDayData ? 'YYYY/MM/DD' : 'YYYY/MM')}</Text>
    <View style={styles.columns}>
      <Column title={<Text style={styles.title}>总计调节无功</Text>}>
        <Figure value={data.generateReactiveTotal} />
        <Text style={styles.unit}>kVarh</Text>
      </Column>
      <Column title={needDayData ? <Text style={styles.title}>功率因数</Text> : <ChangeTitle />}>
        <PowerFactor {...data} needDayData={needDayData} />
      </Column>
    </View>
  </View>
)

const Column = ({ title, children }: { title: ReactNode; children: ReactNode }) => (
  <View style={styles.column}>
    <View style={styles.line}>{title}</View>
    <View style={styles.line}>{children}</View>
  </View>
)

const ChangeTitle = () => (
  <>
    <Text style={styles.title}>功率因数</Text>
    <Text style={styles.note}>(改善前</Text>
    <Image source={arrow} fadeDuration={0} />
    <Text style={styles.note}>改善后)</Text>
  </>
)

function PowerFactor({ pfBefore, pf, needDayData }: PfAdjustRecord & Pick<Props, 'needDayData'>) {
  if (typeof pfBefore !== 'number' && typeof pf !== 'number')
    return <Text style={styles.none}>{needDayData ? '暂无数据' : '本月暂无数据'}</Text>
  if (needDayData) return <Figure value={pf} />
  return (
    <>
      <Figure value={pfBefore} />
      <Image source={longArrow} fadeDuration={0} />
      <Figure value={pf} />
    </>
  )
}

const Figure = ({ value }: { value?: number | null }) => (
  <TextToast style={styles.figure}>{valueFixedConvert(value)}</TextToast>
)

const styles = StyleSheet.create({
  record: { paddingBottom: 14, marginBottom: 14, gap: 10 },
  divided: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: Colors.borderLight },
  date: {
    alignSelf: 'flex-start',
    paddingHorizontal: 8,
    borderRadius: 4,
    backgroundColor: Colors.bgLight,
    fontSize: 12,
    lineHeight: 20,
    color: Colors.txtLight,
  },
  columns: { flexDirection: 'row', gap: 8 },
  column: { flex: 1, gap: 4, borderRightWidth: StyleSheet.hairlineWidth, borderRightColor: Colors.borderLight },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 3 },
  title: { fontSize: 12, lineHeight: 18, color: Colors.txtLight },
  note: { fontSize: 10, lineHeight: 18, color: Colors.txtDesc },
  figure: { fontSize: 14, lineHeight: 20, fontWeight: 'bold', color: Colors.txtDark },
  unit: { fontSize: 10, color: Colors.txtLight },
  none: { fontSize: 14, lineHeight: 20, color: Colors.txtDesc },
})
