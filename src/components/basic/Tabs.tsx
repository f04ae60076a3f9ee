import { ThemeProvider, useTheme } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { LinearGradient } from 'expo-linear-gradient'
import { type ComponentType, type ReactNode, useMemo } from 'react'
import {
  Image,
  type ImageSourcePropType,
  Pressable,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native'
import { DEFAULT_SCREEN_OPTIONS } from '@/components/page/DEFAULT_SCREEN_OPTIONS'
import { Text } from '@/components/text/Text'
import { useFollowingState } from '@/hooks/useFollowingState'
import { Colors, toTheRight } from '@/theme/index'
import { useWorkspace } from '@/workspace/useWorkspace'

const Stack = createNativeStackNavigator()

export interface TabsItem {
  key: string
  label: string
  icon?: ImageSourcePropType
  /** The tab's screen and its parameters, when `Tabs` is given no content. */
  component?: ComponentType<object>
  params?: object
  /** Names the tab outside the app; its inner stack begins with its only screen. */
  url?: string
}

interface TabsLook {
  tabItemStyle?: StyleProp<ViewStyle>
  tabItemBackground?: string
  activeKeyColor?: string
  textColor?: string
  /** Colour of the line under the active tab. */
  borderBottomStyle?: string
  borderBottomGradientColor?: readonly [string, string, ...string[]]
  borderBottomWrapperStyle?: StyleProp<ViewStyle>
}

interface TabsProps extends TabsLook {
  /** A new list leads back to `activeKey`. */
  tabs: readonly TabsItem[]
  activeKey?: string
  onPress?: (tab: TabsItem) => void
  style?: StyleProp<ViewStyle>
  /** Of what stands below the strip. */
  contentStyle?: StyleProp<ViewStyle>
  /** Stands in place of the active tab's screen. */
  children?: ReactNode
}

/** A strip of tabs above the screen of the active one. */
export function Tabs({ tabs, activeKey, onPress, style, contentStyle, children, ...look }: TabsProps) {
  const { ownContent } = useWorkspace().look.tabs
  const given = useMemo(() => ({ tab: tabs.find(({ key }) => key === activeKey) ?? tabs[0] }), [tabs, activeKey])
  const [{ tab: active }, setActive] = useFollowingState(given)
  return (
    <>
      <View role="tablist" style={[styles.strip, style]}>
        {tabs.map((tab) => (
          <Tab
            key={tab.key}
            {...look}
            tab={tab}
            active={tab.key === active?.key}
            onPress={() => {
              setActive({ tab })
              onPress?.(tab)
            }}
          />
        ))}
      </View>
      <View style={[styles.content, contentStyle]}>
        {ownContent && children ? children : active && <TabScreen tab={active} />}
      </View>
    </>
  )
}

interface TabProps extends TabsLook {
  tab: TabsItem
  active: boolean
  onPress: () => void
}

function Tab({ tab, active, onPress, tabItemStyle, tabItemBackground = 'transparent', ...look }: TabProps) {
  const color = active ? look.activeKeyColor : look.textColor
  return (
    <Pressable
      role="tab"
      aria-selected={active}
      onPress={onPress}
      style={[styles.tab, { backgroundColor: tabItemBackground }, tabItemStyle]}
    >
      <View style={styles.labelRow}>
        {tab.icon ? <Image source={tab.icon} style={[styles.icon, active && styles.activeIcon]} /> : null}
        <Text numberOfLines={1} style={[styles.label, active && styles.activeLabel, color ? { color } : null]}>
          {tab.label}
        </Text>
      </View>
      {active ? <Underline {...look} /> : null}
    </Pressable>
  )
}

function Underline({
  borderBottomStyle = Colors.white,
  borderBottomGradientColor,
  borderBottomWrapperStyle,
}: TabsLook) {
  const { ownContent, underline, gradientRadius } = useWorkspace().look.tabs
  return (
    <View
      style={[
        styles.underline,
        { width: underline.width, borderRadius: underline.radius },
        !borderBottomGradientColor && { backgroundColor: borderBottomStyle },
        ownContent && borderBottomWrapperStyle,
      ]}
    >
      {borderBottomGradientColor ? (
        <LinearGradient
          colors={borderBottomGradientColor}
          {...toTheRight}
          style={[styles.gradient, { borderRadius: gradientRadius }]}
        />
      ) : null}
    </View>
  )
}

/** A stack of one screen: another tab's screen takes its place. */
function TabScreen({ tab: { key, component, params } }: { tab: TabsItem }) {
  const theme = useTheme()
  if (!component) return null
  return (
    <ThemeProvider value={{ ...theme, colors: { ...theme.colors, background: 'transparent' } }}>
      <Stack.Navigator screenOptions={DEFAULT_SCREEN_OPTIONS}>
        <Stack.Screen
          key={key}
          name={key}
          component={component}
          initialParams={params}
          options={{ headerShown: false, animation: 'none' }}
        />
      </Stack.Navigator>
    </ThemeProvider>
  )
}

const styles = StyleSheet.create({
  strip: { flexDirection: 'row', width: '100%', height: 50 },
  tab: { flex: 1, alignItems: 'center' },
  labelRow: { flexDirection: 'row', alignItems: 'center', maxWidth: '100%' },
  icon: { width: 18, height: 18, marginRight: 4 },
  activeIcon: { marginTop: 3 },
  label: {
    flexShrink: 1,
    height: 20,
    marginTop: 10,
    marginBottom: 12,
    fontSize: 16,
    fontWeight: '400',
    lineHeight: 20,
    color: Colors.white,
    opacity: 0.7,
  },
  activeLabel: { marginBottom: 9, fontWeight: 'bold', opacity: 1 },
  underline: { alignSelf: 'center', height: 3 },
  gradient: { width: '100%', height: '100%' },
  content: { flex: 1, padding: 16, borderRadius: 12, backgroundColor: 'transparent' },
})
