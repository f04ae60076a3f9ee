import { groups } from '@/services/endpoints/groups'
import { serve } from '../../http/routes'

const { notification } = groups['3.0']

serve(notification.homePages, ({ world, account, stations }) => ({
  notificationCategories: [{ unreadFlag: world.notices.unread(account, stations).length > 0 }],
}))
