import { taskStatus } from '@/utils/codes/taskStatus'
import type { TaskFormState } from '../form/taskForm'

/** What somebody has to do with a task, and may do. */
export interface TaskPart {
  /** Of the main button. */
  button: '接收' | '完成' | '确认'
  /** Takes the task back. */
  deletes?: boolean
  /** Writes what the work is, with pictures. */
  describes?: boolean
  /** Writes what was done. */
  completes?: boolean
  /** Works for somebody else, and so is told since when. */
  seesReceipt?: boolean
}

const { overdueNotReceived, overdueNotCompleted, pending, processing } = taskStatus

/** How far a task is. That it has become overdue meanwhile changes nothing. */
export function stageOf(status?: number) {
  if (status === overdueNotReceived || status === pending) return 'waiting'
  return status === overdueNotCompleted || status === processing ? 'working' : 'done'
}

const newcomer: TaskPart = { button: '确认', describes: true }
const watcher: TaskPart = { button: '确认' }
const initiator: TaskPart = { button: '确认', deletes: true, describes: true }

/** Of a processor who works for somebody else, and of one who has asked for the work himself. */
type Parts = Record<'processor' | 'both', TaskPart>

const partsBy: Readonly<Record<ReturnType<typeof stageOf>, Parts | undefined>> = {
  waiting: {
    processor: { button: '接收' },
    both: { button: '接收', deletes: true },
  },
  working: {
    processor: { button: '完成', completes: true, seesReceipt: true },
    both: { button: '完成', deletes: true, describes: true, completes: true },
  },
  done: undefined,
}

/** It follows from the form: who chooses another processor is none himself any more. */
export function partIn(form: Partial<TaskFormState>): TaskPart {
  const { id, taskStatus: status, loginUserId, initiateUserId, processUserId } = form
  if (id === undefined) return newcomer
  const parts = partsBy[stageOf(status)]
  const isInitiator = loginUserId === initiateUserId
  if (!parts) return watcher
  if (loginUserId === processUserId) return isInitiator ? parts.both : parts.processor
  return isInitiator ? initiator : watcher
}
