type Part = number | string

/** Whether a version is newer than the one written as text. */
export function compareVersions(major: Part, minor: Part, patch: Part, installed: string): boolean {
  const [x = 0, y = 0, z = 0] = installed.split('.').map(Number)
  const [a = 0, b = 0, c = 0] = [major, minor, patch].map(Number)
  if (a !== x) return a > x
  if (b !== y) return b > y
  return c > z
}
