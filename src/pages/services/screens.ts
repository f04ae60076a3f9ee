import type { ScreenTable } from '@/components/page/screenTable'

const serviceHub = () => import('./ServiceHub')

const screens = {
  Services: { load: { '2.0': serviceHub } },
  MoreAppPage: { load: { '3.0': serviceHub } },
} satisfies ScreenTable
export default screens
