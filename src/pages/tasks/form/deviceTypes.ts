/** What people work on, in the order in which it is listed. */
export const deviceTypeMapEnum: Readonly<Record<string, string>> = {
  Inverter: '逆变器',
  ElectricMeter: '电能表',
  DataCollector: '远红外',
  EnvironmentalTester: '环测仪',
  Camera: '摄像头',
  NVR: '录像机',
  TemperatureSensor: '温度传感器',
  Component: '组件',
  CombinerBox: '汇流箱',
  GridConnectedCabinet: '并网柜',
  MonitoringEquipment: '监控设备',
  Bridge: '桥架',
  Cable: '电缆',
  Bracket: '支架',
  OneTimeEquipment: '一次设备',
  SecondaryEquipment: '二次设备',
  Store_PCS: 'PCS',
  ETC: '光储一体设备',
  Store_BMS: '电池簇',
  Store_Pack: '电池包',
  AirConditioner: '储能空调',
  charger: '充电桩',
  charger_gun: '充电枪',
  AntiFire: '消防',
  LiquidCooler: '液冷机',
  other: '其他',
}

const order = Object.keys(deviceTypeMapEnum)

/** The place of a type among all; one that nobody knows comes last. */
export const placeOf = (type: string) => (type in deviceTypeMapEnum ? order.indexOf(type) : order.length)

/** These belong to storages and chargers. */
const ofStorages = new Set([
  'Store_PCS',
  'ETC',
  'Store_BMS',
  'Store_Pack',
  'AirConditioner',
  'charger',
  'charger_gun',
  'AntiFire',
  'LiquidCooler',
])

const deviceTypeOptions = order.map((value) => ({ value, label: deviceTypeMapEnum[value] ?? '' }))

/** The types of device that can be entered by hand. */
export const enterableTypes = {
  all: deviceTypeOptions,
  withoutStorages: deviceTypeOptions.filter(({ value }) => !ofStorages.has(value)),
}
