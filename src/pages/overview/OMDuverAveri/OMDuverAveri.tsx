import background from '@/assets/img/home/bg-overview.png'
import { HomeTop } from '@/components/home/HomePage'
import { SurveyInviteModal } from '@/components/home/SurveyInviteModal'
import { PageContainer } from '@/components/page/PageContainer'
import { Dashboard } from './Dashboard'
import { OMDuverAveriHeader } from './OMDuverAveriHeader'

/** What whoever maintains many stations wants to know first. Some users have it as their home. */
export default function OMDuverAveri() {
  return (
    <PageContainer headerShown={false} backgroundColor="#F5F9FC">
      <HomeTop background={background}>
        <OMDuverAveriHeader />
      </HomeTop>
      <Dashboard />
      <SurveyInviteModal />
    </PageContainer>
  )
}
