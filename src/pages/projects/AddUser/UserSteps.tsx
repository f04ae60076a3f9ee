import { StyleSheet } from 'react-native'
import { stepPictures } from '@/components/basic/stepPictures'
import { WizardSteps } from '@/components/basic/WizardSteps'
import { Colors } from '@/theme'
import { STEPS } from './newUser'

export const UserSteps = ({ current }: { current: number }) => (
  <WizardSteps
    current={current}
    steps={STEPS.map((label, index) => ({
      label,
      picture: stepPictures[index > current ? 'waiting' : 'active'][index],
    }))}
    style={styles.steps}
  />
)

const styles = StyleSheet.create({ steps: { paddingVertical: 12, backgroundColor: Colors.white } })
