/** Whether a version is newer than the one written as text. */
export function compareVersions(major: number, minor: number, patch: number, installed: string): boolean {
  const [x = 0, y = 0, z = 0] = installed.split('.').map(Number)
  if (major !== x) return major > x
  if (minor !== y) return minor > y
  return patch > z
}
