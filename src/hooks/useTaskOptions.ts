import { taskOptions } from '@/utils/codes/task'
import { useWorkspace } from '@/workspace/useWorkspace'

/** The types of task that the workspace offers. */
export const useTaskOptions = () => taskOptions[useWorkspace().id]
