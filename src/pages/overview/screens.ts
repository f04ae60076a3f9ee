import { ownHeader, type ScreenTable } from '@/components/page/screenTable'

const screens: ScreenTable = {
  CapitalIndex: { load: () => import('./CapitalIndex/CapitalIndex') },
  OMDuverAveri: { load: () => import('./OMDuverAveri/OMDuverAveri'), options: ownHeader },
}
export default screens
