import { Image, StyleSheet } from 'react-native'
import { HSteps } from '@/components/basic/HSteps'
import { StepItem } from '@/components/basic/StepItem'
import { stepPictures } from '@/components/basic/stepPictures'
import { Text } from '@/components/text/Text'
import { Colors } from '@/theme'
import { STEPS } from './newUser'

export const UserSteps = ({ current }: { current: number }) => (
  <HSteps
    current={current}
    itemWidth={100}
    lineColor={Colors.opacityBlue}
    activeLineColor={Colors.blue}
    style={styles.steps}
  >
    {STEPS.map((label, index) => (
      <StepItem
        key={label}
        icon={
          <Image
            source={stepPictures[index > current ? 'waiting' : 'active'][index]}
            fadeDuration={0}
            style={styles.picture}
          />
        }
      >
        <Text style={[styles.label, index > current && styles.later]}>{label}</Text>
      </StepItem>
    ))}
  </HSteps>
)

const styles = StyleSheet.create({
  steps: { paddingVertical: 12, backgroundColor: Colors.white },
  picture: { width: 20, height: 20 },
  label: { marginTop: 8, fontSize: 14, lineHeight: 20, color: Colors.txtDark },
  later: { color: Colors.txtDesc },
})
