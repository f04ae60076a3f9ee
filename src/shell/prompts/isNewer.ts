import { compareVersions } from '@/utils/compareVersions'

/** Compares two texts of the form major.minor.patch. */
export function isNewer(version: string, installed: string) {
  const [major = 0, minor = 0, patch = 0] = version.split('.').map(Number)
  return compareVersions(major, minor, patch, installed)
}
