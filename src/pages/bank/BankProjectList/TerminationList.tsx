import { View } from 'react-native'
import { Text } from '@/components/text/Text'
import type { FinanceProjectRecord } from '@/services/endpoints/finance.records'
import { useApi } from '@/services/useApi'
import { Colors } from '@/theme'
import { loanStatus } from '@/utils/codes/finance'
import { fixed } from '@/utils/convert'
import { getMoment } from '@/utils/dates'
import { cardStyles, ProjectCard, ProjectState } from './ProjectCard'
import { ProjectList } from './ProjectList'

const dayOf = (time?: string) => getMoment(time, 'YYYY-MM-DD')

/** Projects that are paid back, or that the bank has rejected. */
export function TerminationList() {
  return (
    <ProjectList
      source={useApi().financialBanks.getTerminationList}
      title="终止项目"
      renderProject={(project) => {
        if (project.status === loanStatus.finished) return <Finished {...project} />
        if (project.status === loanStatus.rejected) return <Rejected {...project} />
        return <ProjectCard name={project.name} />
      }}
    />
  )
}

const Finished = ({ name, profit, createTime, finishedTime }: FinanceProjectRecord) => (
  <ProjectCard
    name={name}
    state={<Text style={cardStyles.fact}>{`金融授信收益 ${fixed((profit ?? 0) / 10_000)} 万`}</Text>}
  >
    <View style={cardStyles.line}>
      <Text style={cardStyles.fact}>项目已结束</Text>
      <Text style={cardStyles.fact}>{`${dayOf(createTime)} - ${dayOf(finishedTime)}`}</Text>
    </View>
  </ProjectCard>
)

const Rejected = ({ name, statusDesc, endTime, rejectReason }: FinanceProjectRecord) => (
  <ProjectCard name={name} state={<ProjectState color="#F33F52" label={statusDesc} />}>
    <View style={cardStyles.line}>
      <Text style={[cardStyles.fact, { color: Colors.txtDark }]}>{dayOf(endTime)}</Text>
      <Text style={cardStyles.fact}>{rejectReason}</Text>
    </View>
  </ProjectCard>
)
