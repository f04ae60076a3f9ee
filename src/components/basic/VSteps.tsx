import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { isText } from '@/components/text/isText'
import { Text } from '@/components/text/Text'
import { STEP_LINE_COLORS } from './STEP_LINE_COLORS'
import type { StepItemProps } from './StepItem'
import { stepsOf } from './steps/children'
import { alternatingStepHeight, segments } from './steps/geometry'
import { StepsContainer } from './steps/StepsContainer'
import { useStepIcon } from './steps/useStepIcon'
import { useViewLayout } from './steps/useViewLayout'

interface VStepsLook {
  lineColor?: string
  activeLineColor?: string
  lineWidth?: number
  /** The last step has a line below its icon, too. */
  isShowLastLine?: boolean
  contentStyle?: StyleProp<ViewStyle>
  /** On top of `contentStyle`, for the contents left of a middle line. */
  leftContentStyle?: StyleProp<ViewStyle>
  iconContainerWidth?: number
  /** Where the icons stand; contents alternate on both sides of a middle line. */
  stepPosition?: 'left' | 'right' | 'middle'
}

interface VStepsProps extends VStepsLook {
  current?: number
  style?: StyleProp<ViewStyle>
  /** `StepItem`s only. */
  children?: ReactNode
}

/** Steps below each other, joined by a line through their icons. */
export function VSteps({ current = 0, style, children, ...look }: VStepsProps) {
  const steps = stepsOf(children)
  if (!steps) return null
  return (
    <StepsContainer orientation="vertical" style={style}>
      {steps.map((step, index) => (
        <VerticalStep
          key={step.key ?? index}
          {...step.props}
          {...look}
          index={index}
          current={current}
          isLast={index === steps.length - 1}
        />
      ))}
    </StepsContainer>
  )
}

interface VerticalStepProps extends StepItemProps, VStepsLook {
  index: number
  current: number
  isLast: boolean
}

function VerticalStep({ icon, index, current, isLast, children, ...look }: VerticalStepProps) {
  const { lineColor = STEP_LINE_COLORS.stepLineDefault, activeLineColor = STEP_LINE_COLORS.stepLineActive } = look
  const { lineWidth = 2, isShowLastLine = false, iconContainerWidth, stepPosition = 'left' } = look
  const [marker, markerLayout] = useStepIcon(icon, index, current)
  const [column, onColumnLayout] = useViewLayout()
  const [content, onContentLayout] = useViewLayout()

  const alternates = stepPosition === 'middle'
  const contentFirst = stepPosition === 'right' || (alternates && index % 2 === 1)
  // The contents of alternating steps overlap, so they don't stretch their rows; the last one closes the list.
  const floats = alternates && !isLast
  const toMiddleLine = -(iconContainerWidth ?? column?.width ?? 0) / 2
  const lines = markerLayout && column ? segments(markerLayout, column, lineWidth) : {}

  return (
    <View
      style={[
        styles.row,
        contentFirst && styles.reversed,
        alternates && (contentFirst ? styles.leftHalf : styles.rightHalf),
      ]}
    >
      {lines.upper && index > 0 ? (
        <View style={[styles.line, lines.upper, { backgroundColor: index <= current ? activeLineColor : lineColor }]} />
      ) : null}
      {lines.lower && (!isLast || isShowLastLine) ? (
        <View style={[styles.line, lines.lower, { backgroundColor: index < current ? activeLineColor : lineColor }]} />
      ) : null}
      <View
        onLayout={onColumnLayout}
        style={[
          styles.iconColumn,
          { width: iconContainerWidth },
          alternates && isLast && styles.natural,
          floats && { height: content ? alternatingStepHeight(content.height) : 0 },
          alternates && (contentFirst ? { marginRight: toMiddleLine } : { marginLeft: toMiddleLine }),
        ]}
      >
        {marker}
      </View>
      <View style={styles.fill}>
        <View
          onLayout={onContentLayout}
          style={[floats && styles.floating, look.contentStyle, alternates && contentFirst && look.leftContentStyle]}
        >
          {isText(children) ? <Text>{children}</Text> : children}
        </View>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  reversed: { flexDirection: 'row-reverse' },
  rightHalf: { marginLeft: '50%' },
  leftHalf: { marginRight: '50%' },
  iconColumn: { alignItems: 'center' },
  natural: { alignSelf: 'flex-start' },
  fill: { flex: 1 },
  floating: { position: 'absolute', left: 0, right: 0 },
  line: { position: 'absolute' },
})
