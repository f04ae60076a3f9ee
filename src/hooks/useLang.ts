import { useWorkspace } from '@/workspace/useWorkspace'

/** The texts of the workspace that is shown, by key. */
export const useLang = () => useWorkspace().texts
