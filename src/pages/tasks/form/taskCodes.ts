export const ImportanceLevelOptions = [
  { value: 40, label: '紧急' },
  { value: 30, label: '重要' },
  { value: 20, label: '次要' },
  { value: 10, label: '一般' },
]

/** Who has asked for a task. */
export const TASK_ORIGIN = [
  { value: 10, label: '人工录入', key: '10' },
  { value: 20, label: '平台监测', key: '20' },
  { value: 30, label: '计划下发', key: '30' },
]

/** How its processor hears of a task. */
export const PushMethodsOptions = [
  { key: 'platform', value: '平台' },
  { key: 'sms', value: '短信' },
  { key: 'app', value: 'APP' },
]

/** Within which time a task is to be done. */
export const PlantFinishedTime = [
  { value: 10, label: '2小时内' },
  { value: 20, label: '4小时内' },
  { value: 30, label: '8小时内' },
  { value: 40, label: '24小时内' },
  { value: 50, label: '48小时内' },
  { value: 60, label: '72小时内' },
  { value: 70, label: '一周内' },
]

/** The time that fits an importance. */
export const PlannedFinishByImportance: Readonly<Record<number, number>> = { 40: 40, 30: 50, 20: 60, 10: 70 }

/** What an alarm among the objects of a task concerns. */
export const WRAN_TYPES = { DEVICE: '1-1', STATION: '1-2' } as const
