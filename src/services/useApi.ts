import { useWorkspace } from '@/workspace/useWorkspace'
import { api } from './endpoints/groups'

/** The endpoints of the workspace in which the screen stands. */
export const useApi = () => api[useWorkspace().id]
