import { appStorage } from '@/store/appStorage'
import { AGREE_PRIVACY_POLICY } from '@/utils/constants'

export const saveConsent = () => appStorage.save({ key: AGREE_PRIVACY_POLICY, data: AGREE_PRIVACY_POLICY })
