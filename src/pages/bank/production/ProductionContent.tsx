import { Empty } from '@/components/page/Empty'

/** What the station of a project brings in: `ProjectContext` tells which. */
export const ProductionContent = () => <Empty desc="功能建设中" />
