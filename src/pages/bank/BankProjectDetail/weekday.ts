import dayjs from 'dayjs'
import { MISSING } from '@/utils/number'

/** From Sunday on. */
const WEEKDAY_LABELS = ['周日', '周一', '周二', '周三', '周四', '周五', '周六']

export const weekdayOf = (date?: string) => WEEKDAY_LABELS[dayjs(date || null).day()] ?? MISSING
