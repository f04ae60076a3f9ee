import { StyleSheet, View } from 'react-native'
import { stepPictures } from '@/components/basic/stepPictures'
import { WizardSteps } from '@/components/basic/WizardSteps'
import { Colors } from '@/theme'
import { type Cycle, STRUCTURE_STEPS } from './cycle'

interface Props {
  cycle?: Pick<Cycle, 'currStep' | 'latestStep'>
  onPress: (step: number) => void
}

/** The steps of a build; a press goes to one. */
export const BuildSteps = ({ cycle: { currStep, latestStep } = { currStep: 0, latestStep: 0 }, onPress }: Props) => (
  <View style={styles.bar}>
    <WizardSteps
      current={currStep}
      steps={STRUCTURE_STEPS.map((label, index) => ({
        label,
        picture: pictureOf(index, currStep, latestStep),
        onPress,
      }))}
      itemWidth={80}
      labelStyle={styles.label}
    />
  </View>
)

function pictureOf(index: number, shown: number, latest: number) {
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
  label: { fontSize: 12, lineHeight: 18 },
})
