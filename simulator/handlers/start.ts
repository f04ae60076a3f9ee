import { groups } from '@/services/endpoints/groups'
import { serve } from '../http/routes'

const { appVersion, assetsFile, notification, survey } = groups['3.0']

serve(assetsFile.index, () => ({ dataList: [] }))
serve(notification.homePages, () => ({ notificationCategories: [] }))
serve(appVersion.basicConfig, () => ({ latestVersion: '0.0.0', updateContent: [] }))
serve(appVersion.tips, () => ({}))
serve(appVersion.addUserUpgradeTips, () => null)
serve(survey.v1, () => null)
serve(groups['2.0'].survey.v1, () => null)
