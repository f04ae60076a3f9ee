import { useEffect, useState } from 'react'
import { Empty } from '@/components/page/Empty'
import { LoadState } from '@/components/page/LoadState'
import { PageContainer } from '@/components/page/PageContainer'
import { useLoad } from '@/hooks/useLoad'
import { useParams } from '@/hooks/useParams'
import { useApi } from '@/services/useApi'
import { Colors } from '@/theme'
import { entriesOf } from '@/utils/entriesOf'
import { documentIn } from '../projectFiles'
import { DocumentForm } from './DocumentForm'
import { latestPublication, type StoredDocument } from './usePublication'

export interface FileUpLoadParams {
  stationId: string
  /** Of the project, to which the document belongs. */
  periodId: number
  /** Nothing has been delivered yet: the form is open at once. */
  isEdit: boolean
  /** One of `PROJECT_DOCUMENT_KINDS`. */
  code?: string
  /** Of the document, where the app doesn't know its kind. */
  name?: string
  id: string | number
  fileKeys?: readonly string[]
  businessDate: string
  userName: string
}

/** A document of a construction project: its files are looked at, delivered and delivered again. */
export default function FileUpLoad() {
  const params = useParams<'fileUpLoad'>()
  const [sent] = useState(() => latestPublication(params))
  return sent || params.isEdit ? <PresentDocument sent={sent} /> : <Document {...params} />
}

/**
 * As the platform has it now: a colleague may have delivered it since the list was loaded. What was sent from here comes
 * first.
 */
function PresentDocument({ sent }: { sent?: Promise<unknown> }) {
  const { stationId, periodId, id } = useParams<'fileUpLoad'>()
  const [isOver, setOver] = useState(!sent)
  useEffect(() => void sent?.then(() => setOver(true)), [sent])
  const period = { station_id: stationId, period_id: periodId }
  const [request, load] = useLoad(useApi().processControl.unComplete, isOver ? period : null)
  const document = documentIn(request.data?.data?.mainMatterList, id)
  return document ? (
    <Document {...document} isEdit={!document.status} />
  ) : (
    <PageContainer title="项目资料上传" backgroundColor={Colors.white}>
      {request.data ? <Empty /> : <LoadState request={request} onRetry={load} />}
    </PageContainer>
  )
}

type DocumentProps = Partial<Pick<FileUpLoadParams, 'fileKeys' | 'businessDate' | 'userName'>> &
  Pick<FileUpLoadParams, 'isEdit'>

function Document({ isEdit, fileKeys, businessDate, userName }: DocumentProps) {
  /** What the platform has told since, and whether it is to be changed. */
  const [latest, setLatest] = useState<{ turn: number; stored: StoredDocument; isOpen: boolean }>()
  const [lookup, load] = useLoad(useApi().processControl.fileUrl, isEdit ? null : { codes: entriesOf(fileKeys) })

  if (!isEdit && !lookup.data)
    return (
      <PageContainer title="项目资料上传" backgroundColor={Colors.white}>
        <LoadState request={lookup} onRetry={load} />
      </PageContainer>
    )
  const files = entriesOf(lookup.data?.data?.dataList)
  const { turn, stored, isOpen } = latest ?? {
    turn: 0,
    stored: { businessDate: businessDate ?? '', userName: userName ?? '', files },
    isOpen: isEdit,
  }
  return (
    <DocumentForm
      key={turn}
      stored={stored}
      isOpen={isOpen}
      show={(next, opens) => setLatest({ turn: turn + 1, stored: next, isOpen: opens })}
    />
  )
}
