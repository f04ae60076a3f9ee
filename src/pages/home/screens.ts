import type { ScreenTable } from '@/components/page/screenTable'

const screens: ScreenTable = {
  TabHome: { load: { '3.0': () => import('./TabHome/TabHome'), '2.0': () => import('@v2/shell/TabHome') } },
}
export default screens
