import { groups } from '@/services/endpoints/groups'
import type { NoticePreview, NotificationCategory, NotificationRecord } from '@/services/endpoints/messages.records'
import type { PageResult } from '@/services/endpoints/paging'
import { taskStatus } from '../../../src/utils/codes/taskStatus'
import { codes, failure } from '../../http/answers'
import type { Call } from '../../http/call'
import { valueFor } from '../../http/paging'
import { serve } from '../../http/routes'
import { bulletins } from '../../world/bulletins'
import { timeText } from '../../world/clock'
import { troubles } from '../../world/incidents'
import type { Category, Notice } from '../../world/notices'
import { alarmPage } from './alarmPage'
import { noticePage } from './noticePage'
import { warningRecord } from './warningRecord'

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

/** A page asks for one kind by its type or its category. */
const pages: Record<string, (call: Call) => PageResult<NotificationRecord>> = {
  alarm: noticePage({
    category: 'alarm',
    // Their cards count the time until now.
    lists: ({ about }, { world }) => about.end > world.clock.now(),
    columns: {
      stationName: ({ about }) => about.system.station.name,
      exceptionType: ({ about }) => troubles[about.trouble].exceptionType,
    },
    payload: ({ about, moment }, { world }) => ({
      alarm: {
        stationId: about.system.station.id,
        stationName: about.system.station.name,
        exceptionType: troubles[about.trouble].exceptionType,
        alarmLevel: troubles[about.trouble].level,
        occurTime: timeText(moment),
        alarmIdWithSuffix: `${about.id}-${timeText(moment).slice(0, 7).replace('-', '')}`,
        todoConverted: world.tasks.isTaken(about),
      },
    }),
  }),
  warning: noticePage({
    category: 'warning',
    columns: { stationName: ({ about }) => [about.incident.system.station.name, about.incident.system.name] },
    payload: ({ about }, call) => ({ warning: warningRecord(about, call) }),
  }),
  todo: noticePage({
    category: 'todo',
    columns: {
      solved: ({ about }) => about.status === taskStatus.completed,
      taskType: ({ about }) => about.taskType,
      importanceLevel: ({ about }) => about.importanceLevel,
    },
    payload: ({ about, moment }, { world }) => ({
      maintainTask: {
        taskTypeCode: about.taskType,
        importanceLevelCode: about.importanceLevel,
        sender: world.people.byId(about.initiateUserId)?.name,
        processor: world.people.byId(about.processUserId)?.name,
        sendTime: timeText(moment),
      },
      todo: { todoId: about.id },
    }),
  }),
  'tavio-ovik-system': noticePage({
    category: 'system',
    payload: ({ about, moment }) => ({
      ovikUpgrade: {
        platformMessageId: about.id,
        title: about.title,
        content: about.content,
        sendTime: timeText(moment),
      },
    }),
  }),
}

serve(notification.index, (call) => {
  const kind = String(valueFor(call.page, 'category') ?? valueFor(call.page, 'type'))
  return pages[kind]?.(call) ?? { dataList: [], total: 0 }
})

/** Those that last; nobody is told of a device that is well again. */
serve(notification.devices, (call) => {
  if (call.text('resolvedFlag') !== 'false') throw failure(codes.refused, '只能查询未恢复的告警')
  return alarmPage(call, false)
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
