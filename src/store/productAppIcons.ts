import assetsManageIcon from '@/assets/img/home/icon-switch-assetsmanage.png'
import careIcon from '@/assets/img/home/icon-switch-care.png'
import powerMonitorIcon from '@/assets/img/home/icon-switch-powermonitor.png'
import assetsManageTopIcon from '@/assets/img/home/icon-top-switch-assetsmanage.png'
import careTopIcon from '@/assets/img/home/icon-top-switch-care.png'
import powerMonitorTopIcon from '@/assets/img/home/icon-top-switch-powermonitor.png'
import { TavioKestleVersion } from './productApps'

export const TavioKestleVersionIconMap = {
  [TavioKestleVersion.care]: careIcon,
  [TavioKestleVersion.powermonitor]: powerMonitorIcon,
  [TavioKestleVersion.assetsmanage]: assetsManageIcon,
}

/** Small and white, for the coloured head of the home page. */
export const TavioKestleVersionTopIconMap = {
  [TavioKestleVersion.care]: careTopIcon,
  [TavioKestleVersion.powermonitor]: powerMonitorTopIcon,
  [TavioKestleVersion.assetsmanage]: assetsManageTopIcon,
}
