import type { ReleaseType, UpgradeTips } from '@/services/endpoints/home.records'
import { compareVersions } from '@/utils/compareVersions'

/**
 * Whether a note is to be shown on the installed version. Notes on new features belong to exactly their version,
 * an upgrade notice to every older one; `asked` shows it also to a user who has closed it before.
 */
export function isDue(type: ReleaseType, note: UpgradeTips, installed: string, asked = false) {
  if (note.publishStatus !== '1' || note.publishType !== 'APP') return false
  const { majorVer = 0, minorVer = 0, patchVer = 0 } = note
  return type === 'newver'
    ? note.isNewIntroduction === 0 && `${majorVer}.${minorVer}.${patchVer}` === installed
    : (asked || note.isUpgradeTips === 0) && compareVersions(majorVer, minorVer, patchVer, installed)
}
