/** How grave an alarm is; 0 is the gravest. */
export const ALARM_LEVEL = [
  { label: '紧急', value: 0 },
  { label: '重要', value: 1 },
  { label: '次要', value: 2 },
  { label: '一般', value: 3 },
]
