import { type BottomTabNavigationOptions, createBottomTabNavigator } from '@react-navigation/bottom-tabs'
import { type ComponentType, useMemo } from 'react'
import type { ImageSourcePropType } from 'react-native'
import type { CSSAnimationKeyframes } from 'react-native-reanimated'
import { TabBar } from '@/components/basic/tabs/TabBar'
import { TabIcon } from '@/components/basic/tabs/TabIcon'
import { Colors } from '@/theme/index'
import { DEFAULT_SCREEN_OPTIONS } from './DEFAULT_SCREEN_OPTIONS'
import { getDefaultHeaderHeight } from './getDefaultHeaderHeight'
import { ClearOfLowerEdge } from './lowerEdge'
import { PageContainer } from './PageContainer'
import { returnByName } from './stack/returnByName'
import { upToDate } from './stack/upToDate'

const Tab = createBottomTabNavigator()
const router = returnByName()

export interface BottomTabItem {
  /** Route name of the tab. */
  name: string
  component: ComponentType<object>
  options?: BottomTabNavigationOptions
  label: string
  icon: ImageSourcePropType
  iconInactive: ImageSourcePropType
  /** How the picture moves when the tab is selected. */
  motion?: CSSAnimationKeyframes
  /** Draws a red dot at the icon. */
  point?: boolean
}

const { headerStyle, headerTintColor, headerTitleStyle, headerShadowVisible } = DEFAULT_SCREEN_OPTIONS

export const TAB_SCREEN_OPTIONS: BottomTabNavigationOptions = {
  // The navigator's own tab headers are higher than those of the stack.
  headerStyle: [headerStyle, { height: getDefaultHeaderHeight() }],
  headerTintColor,
  headerTitleStyle,
  headerShadowVisible,
  headerShown: false,
  tabBarActiveTintColor: Colors.txtDark,
  tabBarInactiveTintColor: Colors.txtLight,
  tabBarLabelStyle: { fontSize: 12, lineHeight: 16 },
}

interface BottomTabsProps {
  /** A new list moves the red dots. */
  tabs: readonly BottomTabItem[]
  initialRouteName?: string
}

/** The frame of the app's main screens, with a tab for each at the bottom. */
export function BottomTabs({ tabs, initialRouteName }: BottomTabsProps) {
  const screens = useMemo(
    () =>
      tabs.map(({ name, component, options, label, ...icon }) => (
        <Tab.Screen
          key={name}
          name={name}
          component={component}
          options={{
            ...options,
            tabBarLabel: label,
            tabBarIcon: (state) => <TabIcon {...icon} {...state} testID={`com.lumora.tavioapp:id/${name}`} />,
          }}
        />
      )),
    [tabs],
  )
  return (
    <PageContainer headerShown={false} barStyle={null}>
      <ClearOfLowerEdge value={true}>
        <Tab.Navigator
          UNSTABLE_router={router}
          initialRouteName={initialRouteName}
          screenOptions={TAB_SCREEN_OPTIONS}
          screenLayout={upToDate}
          tabBar={(props) => <TabBar {...props} />}
        >
          {screens}
        </Tab.Navigator>
      </ClearOfLowerEdge>
    </PageContainer>
  )
}
