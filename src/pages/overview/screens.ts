import { ownHeader, type ScreenTable } from '@/components/page/screenTable'

const screens = {
  CapitalIndex: { load: () => import('./CapitalIndex/CapitalIndex') },
  OMDuverAveri: { load: () => import('./OMDuverAveri/OMDuverAveri'), options: ownHeader },
} satisfies ScreenTable
export default screens
