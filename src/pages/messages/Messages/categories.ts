import type { ImageSourcePropType } from 'react-native'
import alarms from '@/assets/img/message/alarms.png'
import announcements from '@/assets/img/message/announcements.png'
import warnings from '@/assets/img/message/early-warnings.png'
import tasks from '@/assets/img/message/tasks.png'
import type { ScreenName } from '@/hooks/useNavigate'
import type { NoticePreview, NotificationCategory } from '@/services/endpoints/messages.records'
import { alarmListCardTagMap } from '@/utils/codes/alarm'
import { IMPORTANT_LEVEL } from '@/utils/codes/task'
import { valueConvert } from '@/utils/convert/values'
import { MISSING } from '@/utils/number'
import type { PerWorkspace, Workspace } from '@/workspace/types'

export type MessageType = 'allAlarm' | 'todo' | 'warning' | 'system'

interface Category {
  title: string
  icon: ImageSourcePropType
  /** Lists the notices. */
  screen: ScreenName
  /** Stands in place of the preview when there is nothing to tell. */
  none: string
  permission?: string
}

export const categories: Readonly<Record<MessageType, Category>> = {
  allAlarm: { title: '告警通知', icon: alarms, screen: 'AlarmNotification', none: '暂无告警通知' },
  todo: { title: '任务通知', icon: tasks, screen: 'MsTodoList', none: '暂无任务通知', permission: 'ToDoMessage' },
  warning: { title: '预警通知', icon: warnings, screen: 'EarlyWarningNotification', none: '暂无预警通知' },
  system: { title: '系统通知', icon: announcements, screen: 'SystemMessageList', none: '暂无系统通知' },
}

/** The rows of "3.0"; "2.0" shows all, as the platform sends them. */
const order: readonly MessageType[] = ['allAlarm', 'todo', 'system']

export type ShownCategory = NotificationCategory & { category: MessageType }

const isKnown = (entry: NotificationCategory): entry is ShownCategory => Object.hasOwn(categories, entry.category ?? '')

const arranged: PerWorkspace<(known: ShownCategory[]) => ShownCategory[]> = {
  '3.0': (known) => order.flatMap((type) => known.find(({ category }) => category === type) ?? []),
  '2.0': (known) => known,
}

/** The categories that have a row in the message centre, in the order of the workspace. */
export const shownCategories = (
  workspace: Workspace,
  all: readonly NotificationCategory[],
  permits: (componentId: string) => boolean | undefined,
) =>
  arranged[workspace](all.filter(isKnown)).filter(({ category }) => {
    const { permission } = categories[category]
    return !permission || permits(permission)
  })

const marked = (mark?: string, text = '') => (mark ? `【${mark}】${text}` : undefined)

const alarmPreviews: PerWorkspace<(alarm: NoticePreview['alarm']) => string | undefined> = {
  '3.0': (alarm) => alarm?.projectAliasName && valueConvert(alarm.projectAliasName),
  '2.0': (alarm) => marked(alarmListCardTagMap[alarm?.alarmLevel ?? -1]?.label, alarm?.stationName ?? MISSING),
}

const previews: Record<MessageType, (notice: NoticePreview, workspace: Workspace) => string | undefined> = {
  allAlarm: ({ alarm }, workspace) => alarmPreviews[workspace](alarm),
  todo: ({ todo }) =>
    marked(IMPORTANT_LEVEL.find(({ value }) => value === todo?.importanceLevel)?.label, '您有一条新的任务通知'),
  warning: ({ warning }) => marked(warning?.warningTypeName, warning?.stationName ?? MISSING),
  system: ({ system }) => (system?.title ? marked(system.title.split('|')[0] || MISSING) : undefined),
}

/** One line of the newest notice. */
export const previewOf = ({ category, appNotificationPayload }: ShownCategory, workspace: Workspace) =>
  previews[category](appNotificationPayload ?? {}, workspace) || categories[category].none
