import type { ScreenTable } from '@/components/page/screenTable'

const screens: ScreenTable = {
  PvCalculationList: {},
  PvCalculationCreateAndEdit: { subject: ['projectName'] },
  CalculationResult: { subject: ['id'] },
  PvCalculationProjectInfo: { subject: ['name'] },
}
export default screens
