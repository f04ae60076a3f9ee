import { Image, StyleSheet, View } from 'react-native'
import { HSteps } from '@/components/basic/HSteps'
import { StepItem } from '@/components/basic/StepItem'
import { stepPictures } from '@/components/basic/stepPictures'
import { Text } from '@/components/text/Text'
import { Colors } from '@/theme'
import { type Cycle, STRUCTURE_STEPS } from './cycle'

interface Props {
  cycle?: Pick<Cycle, 'currStep' | 'latestStep'>
  onPress: (step: number) => void
}

/** The steps of a build; a press goes to one. */
export const BuildSteps = ({ cycle: { currStep, latestStep } = { currStep: 0, latestStep: 0 }, onPress }: Props) => (
  <View style={styles.bar}>
    <HSteps current={currStep} itemWidth={80} lineColor={Colors.opacityBlue} activeLineColor={Colors.blue}>
      {STRUCTURE_STEPS.map((title, index) => (
        <StepItem
          key={title}
          icon={<Image source={pictureOf(index, currStep, latestStep)} fadeDuration={0} style={styles.icon} />}
          onPress={onPress}
        >
          <Text style={[styles.title, index > currStep && styles.ahead]}>{title}</Text>
        </StepItem>
      ))}
    </HSteps>
  </View>
)

export function pictureOf(index: number, shown: number, latest: number) {
  const { active, waiting, over, overRead } = stepPictures
  if (index < latest) return index > shown ? overRead : over
  return (index > shown ? waiting : active)[index]
}

const styles = StyleSheet.create({
  bar: {
    zIndex: 1,
    paddingTop: 16,
    paddingBottom: 12,
    paddingHorizontal: 8,
    backgroundColor: Colors.white,
    boxShadow: '0 2px 8px rgba(0,0,0,0.06)',
  },
  icon: { width: 20, height: 20 },
  title: { marginTop: 8, fontSize: 12, lineHeight: 18, color: Colors.txtDark },
  ahead: { color: Colors.txtDesc },
})
