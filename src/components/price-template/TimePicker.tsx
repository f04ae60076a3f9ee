import dayjs from 'dayjs'
import { type ReactNode, useRef } from 'react'
import { Image, Pressable, type ScrollViewInstance, StyleSheet, View } from 'react-native'
import arrow from '@/assets/img/common/arrow_right.png'
import { ListTabs } from '@/components/basic/ListTabs'
import { Sideways } from '@/components/basic/Sideways'
import { RetryButton } from '@/components/page/RetryButton'
import { Text } from '@/components/text/Text'
import type { PriceScopeDay } from '@/services/endpoints/bills.records'
import { Colors } from '@/theme/index'
import { type DateLevel, monthsOf, stepFrom } from './dates'

interface Props {
  /** The month or the day that is shown: "YYYY-MM", "YYYY-MM-DD". */
  value: string
  /** The days that can be chosen. */
  data: readonly PriceScopeDay[]
  /** Asks for the days again when they could not be loaded. */
  onRetry?: () => void
  /** Nothing before it can be chosen. */
  productionTime?: string | number | null
  activeKey: DateLevel
  setActiveKey: (level: DateLevel) => void
  onChange: (value: string) => void
}

const levels = [
  { key: 'm', label: '月级' },
  { key: 'd', label: '日级' },
] as const

const WEEKDAYS = '日一二三四五六'

/** Chooses a month of a year, or a day of a month. */
export function TimePicker({ value, data, onRetry, productionTime, activeKey, setActiveKey, onChange }: Props) {
  const produced = dayjs(productionTime || undefined)
  const start = produced.isValid() ? produced : dayjs()
  const period = dayjs(value).format(activeKey === 'm' ? 'YYYY' : 'YYYY-MM')

  return (
    <View>
      <ListTabs tabs={levels} activeKey={activeKey} onPress={({ key }) => setActiveKey(key)} style={styles.levels} />
      <View style={styles.period}>
        <Step name="上一" level={activeKey} to={stepFrom(activeKey, value, -1, start)} onPress={onChange} />
        <Text style={styles.periodText}>{period}</Text>
        <Step name="下一" level={activeKey} to={stepFrom(activeKey, value, 1, start)} onPress={onChange} />
      </View>
      {activeKey === 'm' ? (
        <Chips key={period} chosen={dayjs(value).month()}>
          {monthsOf(value, start).map((month) => (
            <Chip
              key={month.value}
              chosen={month.value === value}
              disabled={month.disabled}
              onPress={() => onChange(month.value)}
            >
              <Text
                style={[styles.month, month.value === value && styles.chosenText, month.disabled && styles.disabled]}
              >
                {month.label}
              </Text>
            </Chip>
          ))}
        </Chips>
      ) : onRetry ? (
        <View style={styles.failure}>
          <RetryButton onPress={onRetry} />
        </View>
      ) : (
        <Chips key={period} chosen={data.findIndex(({ validDate }) => validDate === value)}>
          {data.map(({ validDate, isSpecial }) => (
            <Chip key={validDate} chosen={validDate === value} onPress={() => onChange(validDate)}>
              <Text style={styles.weekday}>{WEEKDAYS[dayjs(validDate).day()]}</Text>
              <View style={styles.day}>
                <Text style={[styles.dayText, validDate === value && styles.chosenText]}>
                  {dayjs(validDate).format('DD')}
                </Text>
              </View>
              {isSpecial && <View style={styles.dot} />}
            </Chip>
          ))}
        </Chips>
      )}
    </View>
  )
}

interface StepProps {
  name: '上一' | '下一'
  level: DateLevel
  /** Nowhere at the last date. */
  to?: string
  onPress: (value: string) => void
}

const Step = ({ name, level, to, onPress }: StepProps) =>
  to ? (
    <Pressable
      role="button"
      aria-label={`${name}${level === 'm' ? '年' : '月'}`}
      style={[styles.step, name === '上一' && styles.back]}
      onPress={() => onPress(to)}
    >
      <Image source={arrow} />
    </Pressable>
  ) : (
    <View style={styles.step} />
  )

/** A row that begins at the chosen one of its chips; half of the one before tells that there are more. */
function Chips({ chosen, children }: { chosen: number; children: ReactNode }) {
  const row = useRef<ScrollViewInstance>(null)
  return (
    <Sideways
      ref={row}
      style={styles.chips}
      onContentSizeChange={() => row.current?.scrollTo({ x: CHIP * Math.max(0, chosen - 0.5), animated: false })}
    >
      {children}
    </Sideways>
  )
}

interface ChipProps {
  chosen: boolean
  disabled?: boolean
  onPress: () => void
  children: ReactNode
}

const Chip = ({ chosen, disabled, onPress, children }: ChipProps) => (
  <Pressable role="radio" aria-checked={chosen} disabled={disabled} style={styles.place} onPress={onPress}>
    <View style={[styles.chip, chosen && styles.chosen]}>{children}</View>
  </Pressable>
)

const CHIP = 68

const styles = StyleSheet.create({
  levels: { justifyContent: 'center', gap: 40 },
  period: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  periodText: { minWidth: 64, fontSize: 14, lineHeight: 20, color: Colors.txtDark, textAlign: 'center' },
  step: { width: 56, height: 44, alignItems: 'center', justifyContent: 'center' },
  back: { transform: [{ scaleX: -1 }] },
  chips: { flexGrow: 0, height: 64 },
  failure: { height: 64, alignItems: 'center', justifyContent: 'center' },
  place: { width: CHIP, alignItems: 'center' },
  chip: { minWidth: 56, height: 60, alignItems: 'center', justifyContent: 'center', borderRadius: 8 },
  chosen: { backgroundColor: '#e2e2e2' },
  month: { fontSize: 14, lineHeight: 20, color: Colors.txtDark },
  chosenText: { fontWeight: '600' },
  disabled: { color: '#e2e2e2' },
  weekday: { fontSize: 12, lineHeight: 16, color: Colors.txtDesc },
  day: { width: 28, height: 28, alignItems: 'center', justifyContent: 'center' },
  dayText: { fontSize: 14, lineHeight: 20, color: Colors.txtDark },
  dot: { position: 'absolute', bottom: 4, width: 4, height: 4, borderRadius: 2, backgroundColor: Colors.blue },
})
