import { useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { GradientSectionTitle } from '@/components/basic/GradientSectionTitle'
import { LONG, useToast } from '@/components/dialog/useToast'
import { Text } from '@/components/text/Text'
import { TextNumberToast } from '@/components/text/TextNumberToast'
import { useLang } from '@/hooks/useLang'
import { useLoad } from '@/hooks/useLoad'
import type { TouPeriodSpan } from '@/services/endpoints/bills.records'
import { useApi } from '@/services/useApi'
import { Colors, Dimension } from '@/theme/index'
import { type TouPeriod, touPeriods } from '@/utils/codes/touPeriod'
import { withDecimals } from '@/utils/number'
import { dayParts } from './hours'
import { handlePriceInfos, monthRange, neighbour, type PriceGroupRow, thisMonth } from './monthPrices'
import { PriceSheet } from './PriceSheet'

export interface PriceTemplateModalProps {
  stationId?: string | number
  handleClose: () => void
}

/** What electricity costs around a station, month by month. Lies in a `Modal` of its owner. */
export default function PriceTemplateModal({ stationId, handleClose }: PriceTemplateModalProps) {
  const { electrovalence } = useApi()
  const texts = useLang()
  const toast = useToast()
  const tell = (reason: string) => toast(reason, LONG, 'warning')
  const [month, setMonth] = useState(thisMonth)
  const [months, loadRange] = useLoad(electrovalence.timeRange, stationId ? { stationId } : null, tell)
  const range = monthRange(months.data?.data ?? {})
  const [prices, loadPrices] = useLoad(electrovalence.template, range ? { stationId, queryDate: month } : null, tell)
  const [request, load] = range ? [prices, loadPrices] : [months, loadRange]
  const template = prices.data?.data ?? {}
  const rows = handlePriceInfos(template)
  /** Once the prices have come, none counts as 0. */
  const known = (figure?: number | null) => (request.data ? figure || 0 : undefined)

  return (
    <PriceSheet
      note="电价说明：电价已按照折扣情况进行计算"
      onClose={handleClose}
      style={styles.sheet}
      time={
        <View style={styles.months}>
          <Step month={neighbour(month, -1, range)} back onPress={setMonth} />
          <Text style={styles.month}>{range && month}</Text>
          <Step month={neighbour(month, 1, range)} onPress={setMonth} />
        </View>
      }
      request={request}
      onRetry={load}
    >
      <View style={[styles.box, styles.feedIn]}>
        <Text style={styles.text}>
          上网电价 : <TextNumberToast>{priceText(known(template.outPrice))}</TextNumberToast> 元/kWh
        </Text>
        <Text style={styles.text}>折扣 : {withDecimals(known(template.priceRatio))}</Text>
      </View>
      <GradientSectionTitle label={texts['electrovalence/template/subtitle1']} customStyle={styles.heading} />
      {rows.length > 0 ? (
        <>
          <DayStrip spans={template.pricePeriodList} />
          <View style={[styles.box, styles.prices]}>
            {rows.map((row) => (
              <PriceRow key={row.type} {...row} />
            ))}
          </View>
        </>
      ) : (
        <View style={styles.nothing}>
          <Text style={styles.text}>{request.data ? '电价尚未配置，请联系商务' : ''}</Text>
        </View>
      )}
      <Text style={styles.tip}>{texts['electrovalence/template/tip']}</Text>
    </PriceSheet>
  )
}

const priceText = (value: unknown) => withDecimals(value, 6)

interface StepProps {
  /** Without one there is nowhere to go. */
  month?: string
  back?: boolean
  onPress: (month: string) => void
}

const Step = ({ month, back, onPress }: StepProps) =>
  month ? (
    <Pressable role="button" style={styles.step} onPress={() => onPress(month)}>
      <Text style={[styles.stepText, !back && styles.next]}>{back ? `<\u00A0${month}` : `${month}\u00A0>`}</Text>
    </Pressable>
  ) : (
    <View style={styles.step} />
  )

/** Their colours are so pale that white letters could not be read on them. */
const pale: readonly TouPeriod[] = ['flat', 'valley', 'deep']

/** The day from left to right, in the colours of its periods. */
const DayStrip = ({ spans }: { spans?: readonly TouPeriodSpan[] }) => (
  <>
    <View style={styles.strip}>
      {dayParts(spans).map(({ period, from, to }) => (
        <View
          key={`${period} ${from}`}
          style={[
            styles.part,
            { left: `${(from / 24) * 100}%`, width: `${((to - from) / 24) * 100}%` },
            { backgroundColor: touPeriods[period].block },
          ]}
        >
          <Text numberOfLines={1} ellipsizeMode="clip" style={[styles.partName, pale.includes(period) && styles.dark]}>
            {touPeriods[period].name}
          </Text>
        </View>
      ))}
    </View>
    <View style={styles.clock}>
      {['00:00', '12:00', '24:00'].map((time) => (
        <Text key={time} style={styles.time}>
          {time}
        </Text>
      ))}
    </View>
  </>
)

const PriceRow = ({ type, price, periodList }: PriceGroupRow) => (
  <View style={styles.row}>
    <Text style={styles.name}>{touPeriods[type].name}</Text>
    <View style={styles.spans}>
      {periodList.map(({ startTime, endTime }, index) => (
        <Text key={startTime} style={styles.text}>
          {`( ${startTime}-${endTime} )${index === 0 ? ' : ' : ''}`}
        </Text>
      ))}
    </View>
    <Text style={styles.text}>
      <TextNumberToast style={styles.price}>{priceText(price)}</TextNumberToast> 元/kWh
    </Text>
  </View>
)

const styles = StyleSheet.create({
  sheet: { height: Dimension.deviceH * 0.7, backgroundColor: Colors.white },
  months: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingHorizontal: 16 },
  month: { fontSize: 16, lineHeight: 24, fontWeight: 'bold', color: Colors.blue },
  step: { width: 90, height: 44, justifyContent: 'center' },
  stepText: { fontSize: 14, lineHeight: 20, color: Colors.txtLight },
  next: { textAlign: 'right' },
  box: { padding: 12, borderRadius: 4, backgroundColor: Colors.bgLight },
  feedIn: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 8 },
  text: { fontSize: 12, lineHeight: 20, color: Colors.txtLight },
  heading: { marginVertical: 16 },
  strip: { height: 21, borderRadius: 2, overflow: 'hidden', backgroundColor: Colors.bgLight },
  part: { position: 'absolute', top: 0, bottom: 0, alignItems: 'center', justifyContent: 'center' },
  partName: { fontSize: 10, lineHeight: 14, color: Colors.white },
  dark: { color: Colors.txtDark },
  clock: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 4, marginBottom: 12 },
  time: { fontSize: 10, lineHeight: 14, color: Colors.txtDesc },
  prices: { gap: 13 },
  row: { flexDirection: 'row', alignItems: 'baseline' },
  name: { width: 36, fontSize: 14, lineHeight: 20, fontWeight: 'bold', color: Colors.txtDark },
  spans: { flex: 1 },
  price: { fontSize: 18, lineHeight: 24, color: Colors.txtDark },
  nothing: { height: 240, alignItems: 'center', justifyContent: 'center' },
  tip: { marginVertical: 12, fontSize: 12, lineHeight: 18, color: Colors.txtDesc },
})
