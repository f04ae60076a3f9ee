import type { GraphKind } from '../../../web-pages/graph/messages'
import type { TreeSize } from './GraphSample/trees'

declare global {
  namespace ReactNavigation {
    /** What the screens take. */
    interface RootParamList {
      SearchSample: { station?: string }
      GraphSample: { kind?: GraphKind; size?: TreeSize }
    }
  }
}
