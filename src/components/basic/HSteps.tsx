import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native'
import { isText } from '@/components/text/isText'
import { Text } from '@/components/text/Text'
import { STEP_LINE_COLORS } from './STEP_LINE_COLORS'
import type { StepItemProps } from './StepItem'
import { stepsOf } from './steps/children'
import { connector } from './steps/geometry'
import { StepsContainer } from './steps/StepsContainer'
import { useStepIcon } from './steps/useStepIcon'

interface HStepsProps {
  current?: number
  lineColor?: string
  activeLineColor?: string
  lineWidth?: number
  /** Width of each icon's and each label's box. */
  itemWidth?: number
  /** False: the steps ignore their `onPress`. */
  pressable?: boolean
  style?: StyleProp<ViewStyle>
  /** `StepItem`s only. */
  children?: ReactNode
}

/** Steps in a row: icons above labels, joined by lines that show which steps are done. */
export function HSteps({ current = 0, pressable = true, style, children, ...look }: HStepsProps) {
  const { lineColor = STEP_LINE_COLORS.stepLineDefault, activeLineColor = STEP_LINE_COLORS.stepLineActive } = look
  const { lineWidth = 2, itemWidth = 50 } = look
  const steps = stepsOf(children)
  if (!steps) return null
  return (
    <StepsContainer orientation="horizon" style={style}>
      {steps.map((step, index) => (
        <HorizontalStep
          key={step.key ?? index}
          {...step.props}
          onPress={pressable ? step.props.onPress : undefined}
          index={index}
          current={current}
          isLast={index === steps.length - 1}
          lineColor={index < current ? activeLineColor : lineColor}
          lineWidth={lineWidth}
          itemWidth={itemWidth}
        />
      ))}
    </StepsContainer>
  )
}

interface HorizontalStepProps extends StepItemProps {
  index: number
  current: number
  isLast: boolean
  lineColor: string
  lineWidth: number
  itemWidth: number
}

function HorizontalStep({ index, current, isLast, lineColor, lineWidth, itemWidth, ...item }: HorizontalStepProps) {
  const { icon, children, onPress } = item
  const [marker, markerLayout] = useStepIcon(icon, index, current)
  const line = markerLayout && !isLast ? connector(markerLayout, itemWidth, lineWidth) : null
  const boxStyle = [styles.box, { width: itemWidth }]
  const content = (
    <>
      {line ? <View style={[styles.line, line, { backgroundColor: lineColor }]} /> : null}
      <View style={boxStyle}>{marker}</View>
      <View style={boxStyle}>{isText(children) ? <Text style={styles.label}>{children}</Text> : children}</View>
    </>
  )
  const stepStyle = isLast ? null : styles.sharing
  if (!onPress) return <View style={stepStyle}>{content}</View>
  return (
    <TouchableOpacity accessibilityRole="button" style={stepStyle} onPress={() => onPress(index)}>
      {content}
    </TouchableOpacity>
  )
}

const styles = StyleSheet.create({
  sharing: { flex: 1 },
  box: { alignItems: 'center' },
  label: { textAlign: 'center' },
  line: { position: 'absolute' },
})
