export const cleaningMethods = [
  { value: 10, label: '普通水洗' },
  { value: 20, label: '深度水洗' },
  { value: 30, label: '机器人清洗' },
  { value: 40, label: '干洗' },
]
