/*
 * Offers one questionnaire, with its texts, address and pictures, to both versions of the
 * interface while the world prompts for it, and undefined otherwise; reports of a seen banner or a
 * click change nothing.
 */
import { groups } from '@/services/endpoints/groups'
import type { Call } from '../../http/call'
import { serve } from '../../http/routes'

const survey = ({ world, site, picture }: Call) =>
  world.prompts.survey
    ? {
        title: '您的意见，我们在意',
        content: '花两分钟告诉我们，哪些数据您每天都看',
        questionnaireUrl: site('/questionnaire'),
        appWindowPictureUrl: picture('survey-window'),
        appBannerPictureUrl: picture('survey-banner'),
      }
    : undefined

serve(groups['3.0'].survey.v1, survey)
serve(groups['2.0'].survey.v1, survey)

serve(groups['3.0'].addUser.bannerQuestionnaire, () => null)
serve(groups['3.0'].addUser.clickQuestionnaire, () => null)
