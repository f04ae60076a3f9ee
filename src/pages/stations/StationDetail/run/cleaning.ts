import type { CleanRecommend } from '@/services/endpoints/monitoring.records'

/** Whether there is a reason to tell of cleaning: it was done lately, or its day comes nearer. */
export const hasCleaningNews = ({ accessCleanRecommendFlag, cleanRecommendCycleCode = '' }: CleanRecommend = {}) =>
  accessCleanRecommendFlag === true && ['recent_clean', 'near_clean'].includes(cleanRecommendCycleCode)
