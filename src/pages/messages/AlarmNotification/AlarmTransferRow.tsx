import type { TodoEditorParams } from '@/components/task/editorParams'
import { useNavigate } from '@/hooks/useNavigate'
import { checkPermission } from '@/store/checkPermission'
import { TransferRow } from '../NoticeCard'

interface Props {
  isTask?: boolean
  /** That the alarm becomes. */
  task: TodoEditorParams
}

/** Makes a task of an alarm, for those who may. */
export function AlarmTransferRow({ isTask = false, task }: Props) {
  const navigate = useNavigate()
  if (!checkPermission('TransferToDoButton')) return null
  return <TransferRow isTask={isTask} onPress={() => navigate('TodoEditor', task)} />
}
