import type { ComponentProps } from 'react'
import { Image, type ImageSourcePropType, type StyleProp, StyleSheet, type TextStyle } from 'react-native'
import { Text } from '@/components/text/Text'
import { Colors } from '@/theme/index'
import { HSteps } from './HSteps'
import { StepItem } from './StepItem'

interface WizardStep {
  label?: string
  /** One of `stepPictures`. */
  picture?: ImageSourcePropType
  onPress?: (index: number) => void
}

interface Props extends Omit<ComponentProps<typeof HSteps>, 'children'> {
  current: number
  steps: readonly WizardStep[]
  labelStyle?: StyleProp<TextStyle>
}

/** How far the user is in a wizard. The names of the steps that are still to come are grey. */
export const WizardSteps = ({ current, steps, labelStyle, ...look }: Props) => (
  <HSteps current={current} itemWidth={100} lineColor={Colors.opacityBlue} activeLineColor={Colors.blue} {...look}>
    {steps.map(({ label, picture, onPress }, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: steps keep their places
      <StepItem key={index} icon={<Image source={picture} fadeDuration={0} style={styles.picture} />} onPress={onPress}>
        <Text numberOfLines={2} style={[styles.label, index > current && styles.ahead, labelStyle]}>
          {label}
        </Text>
      </StepItem>
    ))}
  </HSteps>
)

const styles = StyleSheet.create({
  picture: { width: 20, height: 20 },
  label: { marginTop: 8, fontSize: 14, lineHeight: 20, color: Colors.txtDark },
  ahead: { color: Colors.txtDesc },
})
