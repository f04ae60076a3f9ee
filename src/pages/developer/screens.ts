import type { ScreenTable } from '@/components/page/screenTable'

const screens = {
  CameraDemo: { load: () => import('./CameraDemo/CameraDemo') },
  SwitchDemo: { load: () => import('./SwitchDemo/SwitchDemo') },
  AnimationDemo: { load: () => import('./AnimationDemo/AnimationDemo') },
} satisfies ScreenTable
export default screens
