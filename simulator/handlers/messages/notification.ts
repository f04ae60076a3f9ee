import { groups } from '@/services/endpoints/groups'
import type { NoticePreview, NotificationCategory, NotificationRecord } from '@/services/endpoints/messages.records'
import { failure } from '../../http/answers'
import type { Call } from '../../http/call'
import { answerTo, elsewhere, valueFor } from '../../http/paging'
import { serve } from '../../http/routes'
import { bulletins } from '../../world/bulletins'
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

/** The notices of a page with what each kind of them tells; a page asks for one kind by its type or its category. */
const kinds: Record<string, (call: Call) => NotificationRecord[]> = {
  'tavio-ovik-system': ({ world, account, stations }) =>
    world.notices.of(account, stations, 'system').map(({ id, isUnread, moment, about }) => ({
      notificationId: id,
      unreadFlag: isUnread,
      payload: {
        ovikUpgrade: {
          platformMessageId: about.id,
          title: about.title,
          content: about.content,
          sendTime: timeText(moment),
        },
      },
    })),
}

serve(notification.index, (call) => {
  const kind = String(valueFor(call.page, 'category') ?? valueFor(call.page, 'type'))
  return answerTo(kinds[kind]?.(call) ?? [], call.page, { category: elsewhere, type: elsewhere })
})

serve(notification.noticeDetail, ({ world, text }) => {
  const bulletin = bulletins(world.clock).find(({ id }) => id === text('id'))
  if (!bulletin) throw failure('A0404', '通知不存在')
  return { content: JSON.stringify(`<p>${bulletin.content}</p>`) }
})

/** By the names under which the app clears them. */
const cleared: Record<string, Category> = {
  alarm: 'alarm',
  deviceAlarm: 'deviceAlarm',
  todo: 'todo',
  'tavio-ovik-system': 'system',
}

serve(notification.clear, ({ world, account, text }) => {
  const category = cleared[text('category')]
  if (!category) throw failure('A0404', '通知类型不存在')
  world.notices.clear(account, category)
})

serve(notification.readMessage, ({ world, account, text }) => world.notices.markRead(account, text('id')))
