import { StyleSheet, View, type ViewProps } from 'react-native'
import { Text } from '@/components/text/Text'
import { Colors } from '@/theme'

interface Props extends Pick<ViewProps, 'onLayout'> {
  number: number
  filled?: boolean
}

/** Marks a step by its place in the project. */
export const StepNumber = ({ number, filled = false, onLayout }: Props) => (
  <View onLayout={onLayout} style={[styles.circle, filled && styles.filled]}>
    <Text style={[styles.number, filled && styles.onBlue]}>{number}</Text>
  </View>
)

const styles = StyleSheet.create({
  circle: {
    width: 18,
    height: 18,
    borderRadius: 9,
    borderWidth: 1,
    borderColor: Colors.blue,
    alignItems: 'center',
    justifyContent: 'center',
  },
  filled: { backgroundColor: Colors.blue },
  number: { fontSize: 12, lineHeight: 14, color: Colors.blue },
  onBlue: { color: Colors.white },
})
