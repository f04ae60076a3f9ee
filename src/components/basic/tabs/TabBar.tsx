import type { BottomTabBarProps } from '@react-navigation/bottom-tabs'
import { Pressable, StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { configAssets } from '@/config/brand'
import { system } from '@/platform/system'
import { Colors } from '@/theme/index'

export function TabBar(props: BottomTabBarProps) {
  const { bottom } = props.insets
  // Android may have buttons there, which take each tap.
  const uncovered = system() === 'android' ? bottom : bottom / 4
  return (
    <View style={[styles.bar, { height: Math.max(42 + bottom, 55), paddingBottom: uncovered }]}>
      {props.state.routes.map((route, index) => (
        <TabBarItem key={route.key} {...props} route={route} index={index} />
      ))}
    </View>
  )
}

interface TabBarItemProps extends BottomTabBarProps {
  route: BottomTabBarProps['state']['routes'][number]
  index: number
}

function TabBarItem({ state, descriptors, navigation, route, index }: TabBarItemProps) {
  const options = descriptors[route.key]?.options ?? {}
  const focused = state.index === index
  const isEmblem = configAssets.isTavio && focused && index === 0 && !options.tabBarShowLabel
  const label = typeof options.tabBarLabel === 'string' ? options.tabBarLabel : (options.title ?? route.name)

  function press() {
    const event = navigation.emit({ type: 'tabPress', target: route.key, canPreventDefault: true })
    if (!focused && !event.defaultPrevented) navigation.navigate(route.name, undefined, { merge: true })
  }

  return (
    <Pressable
      role="button"
      aria-selected={focused}
      aria-label={options.tabBarAccessibilityLabel ?? label}
      testID={options.tabBarButtonTestID}
      onPress={press}
      onLongPress={() => navigation.emit({ type: 'tabLongPress', target: route.key })}
      style={styles.item}
    >
      {options.tabBarIcon?.({ focused, color: Colors.white, size: isEmblem ? 44 : 20 })}
      {isEmblem ? null : (
        <Text
          style={[
            { color: focused ? options.tabBarActiveTintColor : options.tabBarInactiveTintColor },
            options.tabBarLabelStyle,
          ]}
        >
          {label}
        </Text>
      )}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: '#EAEAEA',
    backgroundColor: Colors.white,
  },
  item: { flex: 1, alignItems: 'center', justifyContent: 'center' },
})
