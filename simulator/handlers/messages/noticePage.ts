import type { NotificationRecord } from '@/services/endpoints/messages.records'
import type { PageResult } from '@/services/endpoints/paging'
import type { Call } from '../../http/call'
import { allUnlessPaged, answerTo, elsewhere } from '../../http/paging'
import type { Category, Notice } from '../../world/notices'

interface NoticeKind<Kind extends Category> {
  category: Kind
  /** Those that are listed; all unless told otherwise. */
  lists?: (notice: Notice<Kind>, call: Call) => boolean
  /** What can be searched beside the kind itself. */
  columns?: Record<string, (notice: Notice<Kind>) => unknown>
  payload: (notice: Notice<Kind>, call: Call) => NotificationRecord['payload']
}

/** Answers a page of notices of one kind. */
export const noticePage =
  <Kind extends Category>({ category, lists, columns, payload }: NoticeKind<Kind>) =>
  (call: Call): PageResult<NotificationRecord> => {
    const { world, account, stations, page } = call
    const notices = world.notices.of(account, stations, category).filter((notice) => lists?.(notice, call) ?? true)
    const found = answerTo(notices, allUnlessPaged(page), { category: elsewhere, type: elsewhere, ...columns })
    return {
      ...found,
      dataList: found.dataList.map((notice) => ({
        notificationId: notice.id,
        unreadFlag: notice.isUnread,
        payload: payload(notice, call),
      })),
    }
  }
