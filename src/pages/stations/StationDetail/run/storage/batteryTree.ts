import type { BatteryTreeNode } from '@/services/endpoints/storage.records'
import { entriesOf } from '@/utils/entriesOf'

/** The first root with all that hangs below it; a single branch stands for its root. */
export function firstNode([root]: readonly BatteryTreeNode[]): BatteryTreeNode | undefined {
  const branches = entriesOf(root?.children)
  return branches.length > 1 ? root : branches[0]
}
