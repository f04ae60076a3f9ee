import type { TodoEditorParams } from '@/components/task/editorParams'

declare global {
  namespace ReactNavigation {
    /** What the screens take. */
    interface RootParamList {
      TodoEditor: TodoEditorParams
    }
  }
}
