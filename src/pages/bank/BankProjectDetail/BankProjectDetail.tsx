import { useCallback, useMemo } from 'react'
import { StyleSheet } from 'react-native'
import { Tabs, type TabsItem } from '@/components/basic/Tabs'
import { PageContainer } from '@/components/page/PageContainer'
import { useFollowingState } from '@/hooks/useFollowingState'
import { useHardwareBackEffect } from '@/hooks/useHardwareBackEffect'
import { useParams } from '@/hooks/useParams'
import { Colors } from '@/theme'
import { type FinancedProject, ProjectContext } from '../ProjectContext'
import { ProductionContent } from '../production/ProductionContent'
import { useReturnToList } from '../useReturnToList'
import { BuildingContent } from './BuildingContent'
import { ExamineContent } from './ExamineContent'

export interface BankProjectDetailParams extends FinancedProject {
  name?: string
  /** Of the tab shown first. */
  activeKey?: string
}

/** The params are for page views: the tabs read what the screen knows now. */
const tabsOf = ({ id, stationId, periodId }: FinancedProject): TabsItem[] => [
  { key: 'examineContent', url: 'examineContent', label: '审核', component: ExamineContent, params: { id } },
  {
    key: 'buildingContent',
    url: 'buildingContent',
    label: '建设',
    component: BuildingContent,
    params: { id, periodId },
  },
  {
    key: 'productionContent',
    url: 'productionContent',
    label: '投产',
    component: ProductionContent,
    params: { id, stationId, periodId },
  },
]

/** The list to which the user returns from each tab. */
const lists: Readonly<Record<string, string>> = {
  examineContent: 'pendingCredit',
  buildingContent: 'building',
  productionContent: 'grid',
}

/** What became of the bank's money in one project, stage by stage. */
export default function BankProjectDetail() {
  const { name, activeKey = 'examineContent', id, stationId, periodId } = useParams<'BankProjectDetail'>()
  const project = useMemo(() => ({ id, stationId, periodId }), [id, stationId, periodId])
  const tabs = useMemo(() => tabsOf(project), [project])
  const [shown, setShown] = useFollowingState(activeKey)
  const returnToList = useReturnToList()
  const leave = useCallback(() => {
    returnToList(lists[shown])
    return true
  }, [returnToList, shown])
  useHardwareBackEffect(leave)
  return (
    <PageContainer
      title={name ?? ''}
      headerTitleAlign="left"
      backgroundColor={Colors.bgLight}
      safeAreaShown
      onBack={leave}
    >
      <ProjectContext value={project}>
        <Tabs
          tabs={tabs}
          activeKey={shown}
          onPress={({ key }) => setShown(key)}
          textColor={Colors.txtLight}
          activeKeyColor={Colors.blue}
          borderBottomStyle={Colors.blue}
          style={styles.tabs}
          contentStyle={styles.content}
        />
      </ProjectContext>
    </PageContainer>
  )
}

const styles = StyleSheet.create({
  tabs: { marginTop: 1, backgroundColor: Colors.white },
  content: { padding: 0, borderRadius: 0 },
})
