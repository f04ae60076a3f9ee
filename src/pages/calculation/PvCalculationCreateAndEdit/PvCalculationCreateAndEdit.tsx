import { SHORT, useToast } from '@/components/dialog/useToast'
import { LoadState } from '@/components/page/LoadState'
import { PageContainer } from '@/components/page/PageContainer'
import { useLoad } from '@/hooks/useLoad'
import { useParams } from '@/hooks/useParams'
import { useApi } from '@/services/useApi'
import { Colors } from '@/theme'
import { historyLink } from '../historyLink'
import { CalculationForm } from './CalculationForm'

export interface PvCalculationCreateAndEditParams {
  /** Of a stored project, to be changed. */
  projectName?: string | null
}

/** Asks for a roof and what it is to supply, for the platform to tell what a station on it would bring. */
export default function PvCalculationCreateAndEdit() {
  const { projectName } = useParams<'PvCalculationCreateAndEdit'>()
  return (
    <PageContainer
      title={`${projectName ? '修改' : '新建'}项目测算`}
      headerRight={historyLink}
      backgroundColor={Colors.white}
      safeAreaShown
    >
      {projectName ? <StoredCalculation projectName={projectName} /> : <CalculationForm />}
    </PageContainer>
  )
}

function StoredCalculation({ projectName }: { projectName: string }) {
  const toast = useToast()
  const [{ data, loading, error }, load] = useLoad(useApi().pvCalculation.projectInfo, { projectName }, (reason) =>
    toast(reason, SHORT),
  )
  const stored = data?.data
  // Without what is stored, the form would make another project of the same name.
  if (!stored) return <LoadState request={{ data, loading, error }} onRetry={load} />
  return <CalculationForm stored={{ projectName, ...stored }} />
}
