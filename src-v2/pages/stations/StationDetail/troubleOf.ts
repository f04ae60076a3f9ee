const reasons: Readonly<Record<string, string>> = {
  safetyHazard: '安全出现隐患',
  powerGenerationFault: '设备故障',
  powerGenerationLowEfficiency: '设备低效发电',
  communicationFailure: '通讯异常',
}

/** Why a station is abnormal, by the codes that the platform gives; without a list nothing can be said. */
export function troubleOf(codes?: readonly string[] | null): string {
  if (!Array.isArray(codes)) return ''
  const known = codes.flatMap((code) => reasons[code] ?? [])
  if (known.length === 0)
    return '可能原因为：安全出现隐患、设备故障、设备低效发电、通讯异常等，请查看逆变器设备详情并联系运维商'
  return `原因：${known.join('、')}，请查看逆变器设备详情并联系运维商`
}
