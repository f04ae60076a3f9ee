/** The periods of a construction project, as the station lists call them. */
export const BUILD_STEPS = [
  { key: 'declaring', label: '申报' },
  { key: 'building', label: '建设' },
  { key: 'netting', label: '并网' },
  { key: 'delivering', label: '验收' },
  { key: 'others', label: '其他' },
] as const

export type BuildStep = (typeof BUILD_STEPS)[number]['key']
