import { showDialog } from './browser/dialog'
import type { DateDialogOptions } from './dateDialog'

export type { DateDialogOptions }

/** The date and the time as the browser's fields write them, in local time. */
function fieldTexts(date: Date): { date: string; time: string } {
  const local = new Date(date.getTime() - date.getTimezoneOffset() * 60_000).toISOString()
  return { date: local.slice(0, 10), time: local.slice(11, 16) }
}

export function showDateDialog({ value, mode = 'date', ...limits }: DateDialogOptions): Promise<Date | undefined> {
  const input = document.createElement('input')
  input.type = mode
  input.style.cssText = 'font:inherit;font-size:16px;padding:8px 10px;border:1px solid #dcdee0;border-radius:6px'
  input.value = fieldTexts(value)[mode]
  if (limits.minimumDate) input.min = fieldTexts(limits.minimumDate)[mode]
  if (limits.maximumDate) input.max = fieldTexts(limits.maximumDate)[mode]
  const chosen = () => {
    if (!input.value || !input.validity.valid) return undefined
    const texts = { ...fieldTexts(value), [mode]: input.value }
    return new Date(`${texts.date}T${texts.time}`)
  }
  return new Promise((resolve) => {
    showDialog(mode === 'date' ? '选择日期' : '选择时间', input, [
      { text: '取消', onPress: () => resolve(undefined) },
      { text: '确定', onPress: () => resolve(chosen()) },
    ])
  })
}
