import { converters } from '@/utils/converters'
import { useWorkspace } from '@/workspace/useWorkspace'

/** The converters of the workspace that is shown. */
export const useConvert = () => converters[useWorkspace().id]
