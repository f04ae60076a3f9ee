import type { ScreenTable } from '@/components/page/screenTable'

const serviceHub = () => import('./ServiceHub')

const screens: ScreenTable = {
  Services: { load: { '2.0': serviceHub } },
  MoreAppPage: { load: { '3.0': serviceHub } },
}
export default screens
