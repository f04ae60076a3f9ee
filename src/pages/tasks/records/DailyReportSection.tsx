import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { GradientSectionTitle } from '@/components/basic/GradientSectionTitle'
import type { PvReportContent } from '@/services/endpoints/tasks.records'
import { FigureRow } from '../form/FigureRow'
import { TaskTextRow } from '../form/TaskTextRow'
import { isWrongLoss, lossOf, reportFields, reportText, twoDecimals } from './dailyReport'
import type { RecordSectionProps } from './ProcessorRecord'

/** The day of a station: what the platform knows, and what people add to it. */
export function DailyReportSection({ value, onChange }: RecordSectionProps) {
  const report = value.maintainDailyReportContent?.pvReportContent
  return (
    <>
      <View style={styles.band} />
      <GradientSectionTitle label="运维详情" customStyle={styles.title} />
      {reportFields.map((field) => {
        const { key, label, unit, isEntered } = field
        const write = (next: unknown) => onChange(['maintainDailyReportContent', 'pvReportContent', key], next)
        if (!isEntered) return <FigureRow key={key} label={label} unit={unit} value={reportText(report, field)} />
        if (unit) return <LossRow key={key} label={label} unit={unit} value={report?.[key]} onChange={write} />
        return <TaskTextRow key={key} label={label} value={String(report?.[key] ?? '')} onChange={write} />
      })}
    </>
  )
}

interface LossRowProps {
  label: string
  unit: string
  value: PvReportContent['dailyPowerLoss']
  onChange: (loss: string | number | null) => void
}

/** A text while it is typed, a number as soon as the field is left. */
function LossRow({ label, unit, value, onChange }: LossRowProps) {
  // What is no number shows again when the user comes back to this type of task.
  const [text, setText] = useState(isWrongLoss(value) ? String(value) : '')
  // A new station may have emptied the field since, or a colleague changed it. A 0 shows only where it was typed.
  const isTyped = value === text || (value === 0 && lossOf(text) === 0)
  const settle = () => {
    // Who only passes through the field takes no decimals away. What is no number stays, and with it the word that says so.
    if (typeof value !== 'string' || isWrongLoss(value)) return
    const loss = lossOf(value)
    setText(loss === null ? '' : twoDecimals(loss))
    onChange(loss)
  }
  return (
    <FigureRow
      label={label}
      unit={unit}
      wantsNumber
      value={isTyped ? text : lossOf(value) ? twoDecimals(Number(value)) : ''}
      onChange={(typed) => {
        setText(typed)
        onChange(typed)
      }}
      onBlur={settle}
    />
  )
}

const styles = StyleSheet.create({
  // From edge to edge of the screen.
  band: { height: 10, marginHorizontal: -16, backgroundColor: '#F5F5F5' },
  title: { marginTop: 24, marginBottom: 16 },
})
