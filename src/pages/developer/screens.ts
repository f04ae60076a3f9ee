import type { ScreenTable } from '@/components/page/screenTable'

const screens: ScreenTable = {
  CameraDemo: { load: () => import('./CameraDemo/CameraDemo') },
  SwitchDemo: { load: () => import('./SwitchDemo/SwitchDemo') },
  AnimationDemo: { load: () => import('./AnimationDemo/AnimationDemo') },
}
export default screens
