import messageIcon from '@/assets/img/tabs/message.png'
import messageInactive from '@/assets/img/tabs/message-inactive.png'
import mineIcon from '@/assets/img/tabs/mine.png'
import mineInactive from '@/assets/img/tabs/mine-inactive.png'
import homeInactive from '@/assets/img/tabs/profit-inactive.png'
import serviceIcon from '@/assets/img/tabs/service.png'
import serviceInactive from '@/assets/img/tabs/service-inactive.png'
import stationIcon from '@/assets/img/tabs/station.png'
import stationInactive from '@/assets/img/tabs/station-inactive.png'
import type { BottomTabItem } from '@/components/page/BottomTabs'
import { configAssets } from '@/config/brand'
import type { TabScreen, TabSpec } from '@/workspace/tabs'
import type { Workspace } from '@/workspace/types'
import { tabComponents } from '../routes/tables'

const pictures: Record<TabScreen, Pick<BottomTabItem, 'icon' | 'iconInactive'>> = {
  TabHome: { icon: configAssets.homeTabActiveIcon, iconInactive: homeInactive },
  StationsPage: { icon: stationIcon, iconInactive: stationInactive },
  Services: { icon: serviceIcon, iconInactive: serviceInactive },
  Messages: { icon: messageIcon, iconInactive: messageInactive },
  TabMine: { icon: mineIcon, iconInactive: mineInactive },
}

export const tabItem = (workspace: Workspace, { screen, label }: TabSpec, unread: boolean): BottomTabItem => ({
  name: screen,
  component: tabComponents[workspace][screen],
  label,
  ...pictures[screen],
  point: unread && screen === 'Messages',
})
