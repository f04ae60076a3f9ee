import dayjs from 'dayjs'
import { type ReactNode, useState } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import warning from '@/assets/img/common/warning-circle-icon.png'
import rightArrow from '@/assets/img/components/icon-right-arrow.png'
import { AutoComplete } from '@/components/form/AutoComplete'
import { LabeledFormItem } from '@/components/form/LabeledFormItem'
import { Select } from '@/components/form/Select'
import { FormPage } from '@/components/page/FormPage'
import { LoadFrame } from '@/components/page/LoadFrame'
import { Text, TextInput } from '@/components/text/Text'
import { useFollowingState } from '@/hooks/useFollowingState'
import { useLoad } from '@/hooks/useLoad'
import type { PfMonthElectricity, PfStationOption } from '@/services/endpoints/analysis.records'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { Colors } from '@/theme/index'
import {
  DAILY_HOURS,
  dailyCompensation,
  effectOf,
  figure,
  improvedFactor,
  isCoefficient,
  isCount,
  isPower,
  REACTIVE_LIMIT,
} from './estimate'
import { MonthPickerField } from './MonthPickerField'
import { useGates } from './useGates'

/** Until a gate and a month are chosen there is nothing to count. */
const NO_MONTH: PfMonthElectricity = {
  monthConsumeElectricity: null,
  monthReactiveElectricity: null,
  monthPowerFactor: null,
}

/** How far the inverters behind a gate could raise its power factor. */
export default function PfImproveCalculate() {
  const { stationMaintain } = useApi()
  const [, findStations] = useRequest(stationMaintain.powerFactorStations, { parallel: false })
  const [station, setStation] = useState<PfStationOption>()
  const [month, setMonth] = useState<string>()
  const { gates, gate, choose, reload } = useGates(station?.id, month)

  const asked = gate ? { stationId: station?.id, nodeId: gate.id } : null
  const [found, loadInverters] = useLoad(stationMaintain.getEstimateInverters, asked)
  const [counted, loadMonth] = useLoad(
    stationMaintain.getPowerFactorElectricity,
    asked && month ? { ...asked, monthDate: month } : null,
  )
  const estimate = found.data?.data
  const [count, setCount] = useFollowingState(estimate ? String(Number(estimate.inverterNum) || 0) : '')
  const [ratedPower, setRatedPower] = useFollowingState(figure((estimate?.avgRatedPower ?? 0) / 1000, 0))
  const [coefficient, setCoefficient] = useState('0.9')

  const electricity = gate && month ? (counted.data?.data ?? {}) : NO_MONTH
  const { monthConsumeElectricity, monthReactiveElectricity, monthPowerFactor } = electricity
  const compensation = dailyCompensation({ count, ratedPower, coefficient })
  const improved = improvedFactor(monthConsumeElectricity, monthReactiveElectricity, compensation)

  function chooseStation(next: PfStationOption) {
    if (next.id !== station?.id) setMonth(undefined)
    setStation(next)
  }

  return (
    <FormPage
      title="功率因数改善能力测算"
      head={station?.name ? <TipBar isRegulated={station.isInPowerFactorWhite === true} /> : null}
    >
      <Row label="项目名称">
        <AutoComplete
          label="项目名称"
          aria-label="项目名称"
          hideLabel
          hideBottomLine
          hideEmptyPageAddButton
          placeholder="请选择"
          value={station?.name}
          suffix={<Arrow />}
          inputContentStyle={styles.picker}
          fetch={findStations}
          transform={{ search: (name) => ({ name }), item: (row: PfStationOption) => row }}
          onChange={chooseStation}
        />
      </Row>
      <Row label="关口节点">
        <Select
          aria-label="关口节点"
          title="切换节点"
          placeholder="请选择关口节点"
          options={gates.map(({ id, name }) => ({ label: name, value: id }))}
          value={gate?.id}
          suffix={<Arrow />}
          inputContentStyle={styles.picker}
          onOpen={reload}
          onChange={choose}
        />
      </Row>
      <LoadFrame request={found} onRetry={loadInverters}>
        <NumberRow label="逆变器数量" value={count} accepts={isCount} onChange={setCount} />
        <NumberRow label="逆变器额定功率" value={ratedPower} unit="kW" accepts={isPower} onChange={setRatedPower} />
      </LoadFrame>
      <NumberRow label="无功补偿系数" value={coefficient} accepts={isCoefficient} onChange={setCoefficient} />
      <FigureRow label="无功上限" value={`${figure(100 * REACTIVE_LIMIT, 0)}%`} unit="额定功率" />
      <FigureRow label="日补偿时长" value={String(DAILY_HOURS)} unit="小时" />
      <FigureRow label="日最大无功补偿量" value={compensation} unit="kVarh" />
      <Text style={styles.note}>逆变器数量*逆变器额定功率*无功上线*日补偿时长</Text>
      <Row label="选择月份">
        <MonthPickerField value={month} onChange={setMonth} {...monthsFor(station)} />
      </Row>
      <LoadFrame request={counted} onRetry={loadMonth}>
        <FigureRow label="当月用电量" value={figure(monthConsumeElectricity)} unit="kWh" />
        <FigureRow label="当月无功电量" value={figure(monthReactiveElectricity)} unit="kVarh" />
        <FigureRow label="功率因数" value={figure(monthPowerFactor)} />
      </LoadFrame>
      {station && station.isInPowerFactorWhite !== true && (
        <>
          <FigureRow label="改善后功率因数" value={improved} />
          <LabeledFormItem label="优化效果" labelCol={{ span: 5 }}>
            {effectOf(improved)}
          </LabeledFormItem>
        </>
      )}
    </FormPage>
  )
}

/** The months that are over since a station produces, if there are any. */
function monthsFor(station?: PfStationOption) {
  const lastMonth = dayjs().subtract(1, 'month')
  const first = station ? dayjs(station.productTime || null) : dayjs().subtract(10, 'year')
  const hasMonths = first.isValid() && !first.isAfter(lastMonth, 'month')
  return {
    minDate: first.toDate(),
    maxDate: lastMonth.toDate(),
    disabledText: hasMonths ? undefined : '当前电站未就绪，无法进行功率因数测算',
  }
}

const TipBar = ({ isRegulated }: { isRegulated: boolean }) => (
  <View style={styles.tip}>
    <Image source={warning} fadeDuration={0} style={styles.tipIcon} />
    <Text style={styles.tipText}>
      {isRegulated ? '该电站已参与功率因数调节，不需要测算' : '该结果为参考值，具体调节能力需以实际情况为准。'}
    </Text>
  </View>
)

const Arrow = () => <Image source={rightArrow} fadeDuration={0} style={styles.arrow} />

const Row = ({ label, children }: { label: string; children: ReactNode }) => (
  <LabeledFormItem label={label} labelCol={{ span: 10 }}>
    {children}
  </LabeledFormItem>
)

interface FigureRowProps {
  label: string
  value: string
  unit?: string
}

const FigureRow = ({ label, value, unit }: FigureRowProps) => (
  <Row label={label}>
    <View style={styles.figure}>
      <Text style={styles.value}>{value}</Text>
      <Text style={styles.unit}>{unit}</Text>
    </View>
  </Row>
)

interface NumberRowProps extends FigureRowProps {
  /** What it refuses is not written. */
  accepts: (text: string) => boolean
  onChange: (text: string) => void
}

const NumberRow = ({ label, value, unit, accepts, onChange }: NumberRowProps) => (
  <Row label={label}>
    <View style={styles.figure}>
      <TextInput
        aria-label={label}
        keyboardType="decimal-pad"
        placeholder="请输入"
        placeholderTextColor={Colors.txtHint}
        value={value}
        onChangeText={(text) => accepts(text) && onChange(text)}
        style={[styles.value, styles.input]}
      />
      <Text style={styles.unit}>{unit}</Text>
    </View>
  </Row>
)

const styles = StyleSheet.create({
  tip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingVertical: 8,
    paddingHorizontal: 16,
    backgroundColor: Colors.lightYellow,
  },
  tipIcon: { width: 14, height: 14, tintColor: Colors.orange },
  tipText: { flexShrink: 1, fontSize: 12, lineHeight: 18, color: Colors.orange },
  picker: { paddingLeft: 0 },
  arrow: { width: 16, height: 16 },
  figure: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  value: { fontSize: 14, lineHeight: 20, color: Colors.txtDark },
  input: { flex: 1, minWidth: 0, height: 50 },
  unit: { fontSize: 14, lineHeight: 20, color: Colors.txtDesc },
  note: { paddingVertical: 8, fontSize: 12, lineHeight: 18, color: Colors.txtDesc },
})
