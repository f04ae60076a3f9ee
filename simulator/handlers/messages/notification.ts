import { groups } from '@/services/endpoints/groups'
import type { NoticePreview, NotificationCategory } from '@/services/endpoints/messages.records'
import type { Call } from '../../http/call'
import { serve } from '../../http/routes'
import { timeText } from '../../world/clock'
import { troubles } from '../../world/incidents'
import type { Category, Notice } from '../../world/notices'

const { notification } = groups['3.0']

/** What the message centre tells of the newest notice of several kinds. */
function summaryOf<Kind extends Category>(
  category: string,
  { world, account, stations }: Call,
  kinds: readonly Kind[],
  preview: (notice: Notice<Kind>) => NoticePreview,
): NotificationCategory {
  const notices = kinds
    .flatMap((kind) => world.notices.of(account, stations, kind))
    .sort((one, other) => other.moment - one.moment)
  const [newest] = notices
  return {
    category,
    unreadFlag: notices.some(({ isUnread }) => isUnread),
    ...(newest && { occurTime: timeText(newest.moment), appNotificationPayload: preview(newest) }),
  }
}

const alarmPreview = ({ about }: Notice<'alarm' | 'deviceAlarm'>): NoticePreview => {
  const { system, trouble } = 'incident' in about ? about.incident : about
  const { name } = system.station
  return { alarm: { projectAliasName: name, stationName: name, alarmLevel: troubles[trouble].level } }
}

serve(notification.homePages, (call) => ({
  notificationCategories: [
    summaryOf('allAlarm', call, ['alarm', 'deviceAlarm'], alarmPreview),
    summaryOf('warning', call, ['warning'], ({ about: { incident } }) => ({
      warning: { warningTypeName: incident.name, stationName: incident.system.station.name },
    })),
    summaryOf('todo', call, ['todo'], ({ about: { importanceLevel } }) => ({ todo: { importanceLevel } })),
    summaryOf('system', call, ['system'], ({ about: { title } }) => ({ system: { title } })),
  ],
}))
