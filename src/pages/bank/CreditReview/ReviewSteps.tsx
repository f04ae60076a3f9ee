import { LinearGradient } from 'expo-linear-gradient'
import { Image, StyleSheet, View } from 'react-native'
import { HSteps } from '@/components/basic/HSteps'
import { StepItem } from '@/components/basic/StepItem'
import { stepPictures } from '@/components/basic/stepPictures'
import { Text } from '@/components/text/Text'
import { Colors } from '@/theme'

const CREDIT_REVIEW_STEPS = ['基础资料审核', '项目意向审核', '审核通过']

interface Props {
  current: number
  onReturn: () => void
}

/** How far the review is. From the second step the first one leads back. */
export const ReviewSteps = ({ current, onReturn }: Props) => (
  <View>
    <HSteps current={current} itemWidth={100} style={styles.steps}>
      {CREDIT_REVIEW_STEPS.map((label, index) => (
        <StepItem
          key={label}
          icon={
            <Image
              source={(index > current && stepPictures.waiting[index]) || stepPictures.over}
              fadeDuration={0}
              style={styles.picture}
            />
          }
          onPress={index === 0 && current === 1 ? onReturn : undefined}
        >
          <Text style={[styles.label, index > current && styles.later]}>{label}</Text>
        </StepItem>
      ))}
    </HSteps>
    <LinearGradient colors={['rgba(150, 151, 153, 0.25)', 'rgba(150, 151, 153, 0)']} style={styles.shadow} />
  </View>
)

const styles = StyleSheet.create({
  steps: { paddingVertical: 12, paddingHorizontal: 8, backgroundColor: Colors.white },
  picture: { width: 20, height: 20 },
  label: { marginTop: 8, fontSize: 14, lineHeight: 20, color: Colors.txtDark },
  later: { color: Colors.txtDesc },
  shadow: { height: 6 },
})
