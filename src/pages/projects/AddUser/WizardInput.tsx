import { StyleSheet, type TextInputProps, View } from 'react-native'
import { Text, TextInput } from '@/components/text/Text'
import { Colors, Dimension } from '@/theme'

interface Props extends Pick<TextInputProps, 'placeholder' | 'maxLength' | 'editable'> {
  label: string
  type?: 'number'
  value: string
  errorMsg?: string
  onChange: (text: string) => void
}

/** A line to write in, below its label and above what is wrong with it. */
export const WizardInput = ({ label, type, value, errorMsg, onChange, ...field }: Props) => (
  <View>
    <Text style={styles.label}>{label}</Text>
    <TextInput
      {...field}
      aria-label={label}
      value={value}
      onChangeText={onChange}
      keyboardType={type === 'number' ? 'numeric' : 'default'}
      autoCapitalize="none"
      autoCorrect={false}
      placeholderTextColor={Colors.txtHint}
      style={styles.field}
    />
    <WizardFault>{errorMsg}</WizardFault>
  </View>
)

/** Keeps its line while there is nothing to tell. */
export const WizardFault = ({ children }: { children?: string }) => (
  <Text role="alert" style={styles.fault}>
    {children}
  </Text>
)

const styles = StyleSheet.create({
  label: { marginBottom: 12, fontSize: 14, lineHeight: 20, fontWeight: 'bold', color: Colors.txtDark },
  field: {
    height: 40,
    paddingVertical: 0,
    paddingHorizontal: 12,
    borderRadius: Dimension.radiusSmall,
    fontSize: 14,
    color: Colors.txtDark,
    backgroundColor: Colors.bgLight,
  },
  fault: { minHeight: 17, marginTop: 4, fontSize: 12, lineHeight: 17, color: '#F33F52' },
})
