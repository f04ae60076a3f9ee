const working = { value: 'working', label: '运行', color: '#23B8A9' }

export const inverterStatus = [
  { value: 'fault', label: '故障', color: '#EE0A24' },
  { value: 'abnormal', label: '异常', color: '#969799' },
  { value: 'dormancy', label: '休眠', color: '#FAAB0C' },
  working,
]

export const collectorStatus = [{ value: 'abnormal', label: '离线', color: '#969799' }, working]

/** Of environmental monitors. */
export const enMonitorStatus = [{ value: 'abnormal', label: '异常', color: '#969799' }, working]

export const stationStatus = [
  { value: 'abnormal', label: '异常', color: '#172339' },
  { value: 'normal', label: '正常', color: '#4871F9' },
]
