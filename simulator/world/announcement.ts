/*
 * Announces tonight's maintenance under an id that changes daily; a closed tip is stored with user
 * and id, so putting it away holds for that user and day only.
 */
import type { UpgradeAnnouncement } from '@/services/endpoints/home.records'
import { DAY, HOUR, startOf, timeText } from './clock'
import type { Account } from './people'
import type { World } from './world'

/** The platform's announcement of its next maintenance, for whoever has not put it away. */
export function announcementFor({ id: user }: Account, { clock, prompts, closedTips }: World): UpgradeAnnouncement {
  // The midnight that ends today; the end time is an hour after it.
  const night = startOf(clock.today() + 1)
  const id = `announcement-${clock.today()}`
  return {
    id,
    content: '平台将于今晚 23:00 至次日 01:00 升级维护，\n期间数据可能延迟更新，请提前安排工作。',
    status: Number(closedTips.has(`${user} ${id}`)),
    publishStatus: prompts.announcement ? '1' : '0',
    startTime: timeText(night - DAY),
    endTime: timeText(night + HOUR),
  }
}
