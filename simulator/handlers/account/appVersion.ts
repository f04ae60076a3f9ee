/*
 * Tells the app whether there is a newer version, which notes to show about it, and which
 * announcement is due. What is offered follows from the prompts of the world and from the version
 * in the caller's headers. A tip carries an id made of its kind and version; when the user puts it
 * away, that id comes back and is kept per account, and later answers mark the tip as closed.
 */
import { groups } from '@/services/endpoints/groups'
import type { UpgradeTips } from '@/services/endpoints/home.records'
import type { Call } from '../../http/call'
import { serve } from '../../http/routes'
import { announcementFor } from '../../world/announcement'

const { appVersion } = groups['3.0']

/** There is one app for all. */
const oneApp = { ignores: ['platformType', 'systemType', 'publishType', 'releaseType', 'isTavio'] }

/** The version of the app that calls, and the one after it. */
function versions({ headers }: Call) {
  const installed = String(headers.appversion ?? '1.0.0')
  // The patch number is dropped: 1.4.2 is followed by 1.5.0. A missing minor counts as 0, so 2 is
  // followed by 2.1.0.
  const [major = 1, minor = 0] = installed.split('.').map(Number)
  return { installed, next: `${major}.${minor + 1}.0` }
}

serve(
  appVersion.basicConfig,
  (call) => {
    const { update, releasePictures } = call.world.prompts
    const { installed, next } = versions(call)
    // With an update on offer the latest version is the next one. Without it, release pictures
    // need the latest to equal the installed version, and otherwise 0.0.0 stands below what is
    // installed.
    return {
      latestVersion: update !== 'none' ? next : releasePictures ? installed : '0.0.0',
      enableForceUpgrade: update === 'forced',
      downloadUrl: call.site('/download'),
      newVersionPictureUrl: call.picture('new-version'),
      updateContent: releasePictures ? ['release-1', 'release-2'].map(call.picture) : [],
    }
  },
  oneApp,
)

serve(
  appVersion.tips,
  (call) => {
    const { newFeatures, upgrade } = call.world.prompts
    const { installed, next } = versions(call)
    const isUpgrade = call.text('releaseType') === 'upgrade'
    if (isUpgrade ? upgrade === 'none' : !newFeatures) return undefined
    // An upgrade is described by the version to come, new features by the one installed. From
    // 1.4.2 the ids are upgrade-1.5.0 and, for a release type of new, new-1.4.2.
    const [majorVer, minorVer, patchVer] = (isUpgrade ? next : installed).split('.').map(Number)
    const id = `${call.text('releaseType')}-${majorVer}.${minorVer}.${patchVer}`
    // The key must be built just as putAway builds it, account id, space, tip id, or a closed tip
    // would show again. The flag is a number, 1 for closed and 0 for open.
    const closed = Number(call.world.closedTips.has(`${call.account.id} ${id}`))
    return {
      ...notes(call, isUpgrade),
      ...{ id, majorVer, minorVer, patchVer },
      forceUpgrade: isUpgrade && upgrade === 'forced',
      isUpgradeTips: closed,
      isNewIntroduction: closed,
      publishStatus: '1',
      publishType: 'APP',
      androidUrl: call.site('/download'),
      iosUrl: call.site('/download'),
    }
  },
  oneApp,
)

const upgradeNotes = `1、全新首页上线：收益、告警与任务一屏掌握
2、场站列表可按收益排序
3、告警可批量解除
4、运维任务支持逾期提醒，进度随时可查
5、运行更稳定，打开更迅速`

function notes({ picture }: Call, isUpgrade: boolean): UpgradeTips {
  const pages = isUpgrade
    ? [['feature-upgrade', upgradeNotes]]
    : [
        ['feature-curves', '光伏与储能曲线合并展示，点击任意一天即可查看收益明细。'],
        ['feature-alarms', '需关注场站按故障、通讯、低效和安全隐患分类，处理更有条理。'],
        ['feature-tasks', '运维任务支持逾期提醒，进度随时可查。'],
      ]
  return {
    title: isUpgrade ? '发现新版本' : '新功能上线',
    releaseNoteDetailInfoList: pages.map(([name = '', content = '']) => ({ imgFileUrl: picture(name), content })),
  }
}

serve(appVersion.upgradeAnnouncement, ({ account, world }) => announcementFor(account, world))

/** The user wants to see it no more. */
const putAway = ({ world, account, text }: Call) => {
  // The commonId sent here is the id that the tips gave out. As it holds the version, closing one
  // tip leaves that of the next version open.
  world.closedTips.add(`${account.id} ${text('commonId')}`)
}
serve(appVersion.addUserUpgradeTips, putAway, oneApp)
serve(appVersion.addUserOrWatchAnnouncement, putAway, oneApp)

serve(appVersion.qrCode, (call) => call.picture('download'), oneApp)
