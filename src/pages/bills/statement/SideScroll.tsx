import { LinearGradient } from 'expo-linear-gradient'
import { type ReactNode, useRef, useState } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Sideways } from '@/components/basic/Sideways'
import { toTheRight } from '@/theme/index'

interface Props {
  contentContainerStyle?: StyleProp<ViewStyle>
  children: ReactNode
}

/** Columns that are pushed aside where they are wider than their place. A shadow tells that more of them follow. */
export function SideScroll({ contentContainerStyle, children }: Props) {
  const widths = useRef({ content: 0, place: 0, passed: 0 })
  const [goesOn, setGoesOn] = useState(false)
  const measure = (change: Partial<typeof widths.current>) => {
    const { content, place, passed } = Object.assign(widths.current, change)
    setGoesOn(content - place - passed > 1)
  }
  return (
    <View style={styles.place}>
      <Sideways
        bounces={false}
        scrollEventThrottle={16}
        onLayout={({ nativeEvent }) => measure({ place: nativeEvent.layout.width })}
        onContentSizeChange={(content) => measure({ content })}
        onScroll={({ nativeEvent }) => measure({ passed: nativeEvent.contentOffset.x })}
        contentContainerStyle={contentContainerStyle}
      >
        {children}
      </Sideways>
      {goesOn && <LinearGradient colors={shadow} {...toTheRight} style={styles.shadow} />}
    </View>
  )
}

const shadow = ['rgba(23, 35, 57, 0)', 'rgba(23, 35, 57, 0.14)'] as const

const styles = StyleSheet.create({
  place: { flexGrow: 1, flexShrink: 1 },
  shadow: { position: 'absolute', top: 0, right: 0, bottom: 0, width: 20, pointerEvents: 'none' },
})
