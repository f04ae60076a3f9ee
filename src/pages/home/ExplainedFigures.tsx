import { type ReactNode, useState } from 'react'
import { StyleSheet, TouchableOpacity, View } from 'react-native'
import Animated, { LinearTransition } from 'react-native-reanimated'
import { TooltipBubble } from '@/components/home/TooltipBubble'
import { Text } from '@/components/text/Text'
import { touchRoom } from '@/theme'
import { bannerStyles } from './Banner'

interface ExplainedFigure {
  name: string
  figure: ReactNode
  explanation: string
}

/** Small figures in a row. Beside the chosen one stands what it means, and the others make room. */
export function ExplainedFigures({ figures }: { figures: readonly ExplainedFigure[] }) {
  const [tapped, setTapped] = useState<number>()
  const chosen = tapped ?? 0
  // Not while figures arrive: they would stretch.
  const layout = tapped === undefined ? undefined : glide
  return (
    <View style={styles.row}>
      {figures.flatMap(({ name, figure, explanation }, index) => [
        <Animated.View key={name} layout={layout}>
          <TouchableOpacity
            role="button"
            aria-label={explanation}
            style={touchRoom(6)}
            onPress={() => setTapped(index)}
          >
            {figure}
          </TouchableOpacity>
        </Animated.View>,
        index === chosen && (
          <Animated.View key="bubble" layout={layout} style={styles.bubble}>
            <TooltipBubble>
              <Text numberOfLines={1} style={bannerStyles.explanation}>
                {explanation}
              </Text>
            </TooltipBubble>
          </Animated.View>
        ),
      ])}
    </View>
  )
}

/** Figure and bubble change places smoothly. */
const glide = LinearTransition.duration(300)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  bubble: { flexShrink: 1 },
})
