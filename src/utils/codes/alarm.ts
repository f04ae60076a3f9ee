/** Lower is graver. */
export type AlarmLevel = 0 | 1 | 2 | 3

interface LevelLook {
  label: string
  textColor: string
  bgColor: string
}

/** The tag of an alarm. A level that nobody knows has none. */
export const alarmListCardTagMap: Readonly<Record<number, LevelLook>> = {
  0: { label: '紧急', textColor: 'rgba(238, 10, 36, 1)', bgColor: 'rgba(238, 10, 36, 0.08)' },
  1: { label: '重要', textColor: 'rgba(237, 106, 12, 1)', bgColor: 'rgba(237, 106, 12, 0.08)' },
  2: { label: '次要', textColor: 'rgba(250, 171, 12, 1)', bgColor: 'rgba(255, 161, 0, 0.1)' },
  3: { label: '一般', textColor: 'rgba(150, 151, 153, 1)', bgColor: 'rgba(150, 151, 153, 0.08)' },
}

/** The importance of a task that is made of an alarm: 40 for the gravest, and for one of an unknown level. */
export const importanceOf = (level?: number | null) => 40 - 10 * (level ?? 0)

/** The other way round: a task is as important as an alarm of this level. */
export const alarmLevelOf = (importance: number) => 4 - importance / 10

/** The types of devices that raise alarms, as their cards name them. */
export const DeviceTemplateCodeMap: Readonly<Record<string, string>> = {
  Inverter: '光伏逆变器',
  ElectricMeter: '电能表',
  DataCollector: '红外数据采集器',
  EnvironmentalTester: '环境检测仪',
  Camera: '摄像头',
  NVR: '硬盘录像机',
  TemperatureSensor: '温度传感器',
}

/** The same types as a filter offers them, for `GeneralFilterModal`. */
export const filterConfig = [
  {
    title: '设备类型',
    key: 'deviceTemplateCode',
    filterOptions: [
      { label: '电能表', value: 'ElectricMeter' },
      { label: '逆变器', value: 'Inverter' },
      { label: '远红外', value: 'DataCollector' },
      { label: '环测仪', value: 'EnvironmentalTester' },
      { label: '录像机', value: 'NVR' },
      { label: '温度传感器', value: 'TemperatureSensor' },
      { label: '热成像摄像头', value: 'Camera' },
    ],
  },
]
