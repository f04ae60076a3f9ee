import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet, View } from 'react-native'
import { STEP_LINE_COLORS } from '@/components/basic/STEP_LINE_COLORS'
import { stepPictures } from '@/components/basic/stepPictures'
import { WizardSteps } from '@/components/basic/WizardSteps'
import { Colors } from '@/theme'

const CREDIT_REVIEW_STEPS = ['基础资料审核', '项目意向审核', '审核通过']

interface Props {
  current: number
  onReturn: () => void
}

/** How far the review is. From the second step the first one leads back. */
export const ReviewSteps = ({ current, onReturn }: Props) => (
  <View>
    <WizardSteps
      current={current}
      steps={CREDIT_REVIEW_STEPS.map((label, index) => ({
        label,
        picture: index > current ? stepPictures.waiting[index] : stepPictures.over,
        onPress: index === 0 && current === 1 ? onReturn : undefined,
      }))}
      lineColor={STEP_LINE_COLORS.stepLineDefault}
      activeLineColor={STEP_LINE_COLORS.stepLineActive}
      style={styles.steps}
    />
    <LinearGradient colors={['rgba(150, 151, 153, 0.25)', 'rgba(150, 151, 153, 0)']} style={styles.shadow} />
  </View>
)

const styles = StyleSheet.create({
  steps: { paddingVertical: 12, paddingHorizontal: 8, backgroundColor: Colors.white },
  shadow: { height: 6 },
})
