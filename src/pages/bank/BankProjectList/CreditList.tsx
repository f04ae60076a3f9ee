import { View } from 'react-native'
import { Text } from '@/components/text/Text'
import { useFlush } from '@/hooks/useFlush'
import { useNavigate } from '@/hooks/useNavigate'
import { useApi } from '@/services/useApi'
import { loanStatus } from '@/utils/codes/finance'
import { MISSING } from '@/utils/number'
import { cardStyles, ProjectCard, ProjectState } from './ProjectCard'
import { ProjectList } from './ProjectList'

/** Where the bank goes on with a project. */
const nextScreens = {
  [loanStatus.toReview]: 'CreditReview',
  [loanStatus.toGrant]: 'LimitApproval',
  [loanStatus.granted]: 'BankProjectDetail',
} as const

const isWaiting = (status?: number): status is keyof typeof nextScreens =>
  status !== undefined && Object.hasOwn(nextScreens, status)

/** Projects that wait for the bank's decision. */
export function CreditList() {
  const navigate = useNavigate()
  return (
    <ProjectList
      source={useApi().financialBanks.getCreditList}
      title="待授信项目"
      refreshTrigger={useFlush()}
      renderProject={({ id, name, periodId, status, statusStr, createTimeStr, creator }) => (
        <ProjectCard
          name={name}
          state={<ProjectState color="#999999" label={statusStr} />}
          onPress={isWaiting(status) ? () => navigate(nextScreens[status], { id, name, periodId }) : undefined}
        >
          <View style={cardStyles.line}>
            <Text style={cardStyles.fact}>{`${createTimeStr || MISSING}提交`}</Text>
            <Text style={cardStyles.fact}>{`提交人：${creator || MISSING}`}</Text>
          </View>
        </ProjectCard>
      )}
    />
  )
}
