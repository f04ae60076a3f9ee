import { ownHeader, type ScreenTable } from '@/components/page/screenTable'

const screens: ScreenTable = {
  CapitalIndex: {},
  OMDuverAveri: { options: ownHeader },
}
export default screens
