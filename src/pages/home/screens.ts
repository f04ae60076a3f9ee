import type { ScreenTable } from '@/components/page/screenTable'

const screens = {
  TabHome: { load: { '3.0': () => import('./TabHome/TabHome'), '2.0': () => import('@v2/shell/TabHome') } },
} satisfies ScreenTable
export default screens
