import type { ScreenTable } from '@/components/page/screenTable'

const screens = {
  PvCalculationList: { load: () => import('./PvCalculationList/PvCalculationList') },
  PvCalculationCreateAndEdit: {
    load: () => import('./PvCalculationCreateAndEdit/PvCalculationCreateAndEdit'),
    subject: ['projectName'],
    isForm: true,
  },
  CalculationResult: { load: () => import('./CalculationResult/CalculationResult'), subject: ['id'] },
  PvCalculationProjectInfo: {
    load: () => import('./PvCalculationProjectInfo/PvCalculationProjectInfo'),
    subject: ['name'],
  },
} satisfies ScreenTable
export default screens
