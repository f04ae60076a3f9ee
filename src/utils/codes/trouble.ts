// Without pictures, so that the simulated platform can read it.

/** What can be wrong at a station. Its alarms tell it by code, notices and filters by key. */
export const troubleKinds = [
  { code: 3, key: 'securityRisks', label: '安全隐患' },
  { code: 1, key: 'genError', label: '发电故障' },
  { code: 4, key: 'commAbnormality', label: '通讯异常' },
  { code: 2, key: 'genInefficient', label: '发电低效' },
  { code: 5, key: 'others', label: '其他' },
] as const

type TroubleKind = (typeof troubleKinds)[number]
export type ExceptionType = TroubleKind['code']

const labelsBy = (field: 'code' | 'key'): Readonly<Record<string, string>> =>
  Object.fromEntries(troubleKinds.map((kind) => [kind[field], kind.label]))

export const exceptionTypeMap = labelsBy('code')
export const influencesMap = labelsBy('key')
