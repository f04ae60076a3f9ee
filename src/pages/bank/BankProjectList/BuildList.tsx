import { Text } from '@/components/text/Text'
import { useFlush } from '@/hooks/useFlush'
import { useNavigate } from '@/hooks/useNavigate'
import { useApi } from '@/services/useApi'
import { MISSING } from '@/utils/number'
import { cardStyles, ProjectCard, ProjectState } from './ProjectCard'
import { ProjectList } from './ProjectList'

/** Projects under construction. */
export function BuildList() {
  const navigate = useNavigate()
  return (
    <ProjectList
      source={useApi().financialBanks.getBuildList}
      title="建设项目"
      refreshTrigger={useFlush()}
      renderProject={({ id, name, periodId, statusDesc, currentSpeedName }) => (
        <ProjectCard
          name={name}
          state={<ProjectState color="#FEB214" label={statusDesc} />}
          onPress={() => navigate('BankProjectDetail', { id, name, periodId, activeKey: 'buildingContent' })}
        >
          <Text style={cardStyles.fact}>{`当前进度：${currentSpeedName || MISSING}`}</Text>
        </ProjectCard>
      )}
    />
  )
}
