import type { CSSAnimationKeyframes } from 'react-native-reanimated'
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

type Step = { rotate: string } | { scale: number } | { translateY: number }

/** From one step to the next, in equal times. */
const through = (...steps: Step[]): CSSAnimationKeyframes =>
  Object.fromEntries(steps.map((step, index) => [`${(100 * index) / (steps.length - 1)}%`, { transform: [step] }]))

/** For the emblem of the home, which takes the place of a smaller picture. */
const swell = through({ scale: 0.5 }, { scale: 1.05 }, { scale: 1 })
const grow = through({ scale: 0.7 }, { scale: 1.15 }, { scale: 1 })
const turn = through({ rotate: '-90deg' }, { rotate: '8deg' }, { rotate: '0deg' })
const swing = through(
  { rotate: '0deg' },
  { rotate: '-14deg' },
  { rotate: '10deg' },
  { rotate: '-5deg' },
  { rotate: '0deg' },
)
const hop = through({ translateY: 0 }, { translateY: -4 }, { translateY: 0 }, { translateY: -1.5 }, { translateY: 0 })

const pictures: Record<TabScreen, Pick<BottomTabItem, 'icon' | 'iconInactive' | 'motion'>> = {
  TabHome: {
    icon: configAssets.homeTabActiveIcon,
    iconInactive: homeInactive,
    motion: configAssets.isQXR ? undefined : configAssets.isTavio ? swell : grow,
  },
  StationsPage: { icon: stationIcon, iconInactive: stationInactive, motion: grow },
  Services: { icon: serviceIcon, iconInactive: serviceInactive, motion: turn },
  Messages: { icon: messageIcon, iconInactive: messageInactive, motion: swing },
  TabMine: { icon: mineIcon, iconInactive: mineInactive, motion: hop },
}

export const tabItem = (workspace: Workspace, { screen, label }: TabSpec, unread: boolean): BottomTabItem => ({
  name: screen,
  component: tabComponents[workspace][screen],
  label,
  ...pictures[screen],
  // Only the picture of the home tab can stand without a label.
  options: { tabBarShowLabel: screen !== 'TabHome' },
  point: unread && screen === 'Messages',
})
