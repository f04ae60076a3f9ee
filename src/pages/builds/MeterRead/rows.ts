export interface MeterReadRow {
  basic: string
  settingValue: string
  readingValue: string
  /** What was set is what the meter answers. */
  status: boolean
}

const row = (basic: string, settingValue: string, readingValue = settingValue): MeterReadRow => ({
  basic,
  settingValue,
  readingValue,
  status: settingValue === readingValue,
})

/** Samples: no meter is read yet. */
export const rows = [
  row('电压一次侧额定值(V)', '100V'),
  row('电压二次侧额定值(V)', '100V', '150V'),
  row('电流一次侧额定值(A)', '100A'),
  row('电流二次侧额定值(A)', '100A'),
  row('外接CT类型选择', '100A'),
  row('接线方式', '3W4P'),
  row('A相电流方向设置', '正向'),
  row('B相电流方向设置', '正向'),
  row('C相电流方向设置', '正向', '反向'),
]
