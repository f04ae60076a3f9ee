import { groups } from '@/services/endpoints/groups'
import { serve } from '../../http/routes'
import type { Category } from '../../world/notices'

const { notification } = groups['3.0']

const categories: Category[] = ['alarm', 'deviceAlarm', 'warning', 'todo', 'system']

serve(notification.homePages, ({ world, account, stations }) => ({
  notificationCategories: categories.map((category) => ({
    unreadFlag: world.notices.of(account, stations, category).some(({ isUnread }) => isUnread),
  })),
}))
