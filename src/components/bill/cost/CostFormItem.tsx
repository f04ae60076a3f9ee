import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { Colors } from '@/theme/index'
import { isEntered, magnitudeOf } from './amount'
import { CostAmountInput } from './CostAmountInput'
import { type CostSettings, useCostForm } from './CostForm'

interface Props {
  field: keyof CostSettings
  label: string
  required?: boolean
}

/** A labelled amount. Below it stands its order of magnitude, or that it is missing. */
export function CostFormItem({ field, label, required }: Props) {
  const { formVal, dispatch, showTextTip } = useCostForm()
  const [touched, setTouched] = useState(false)
  const value = formVal[field]
  const magnitude = isEntered(value) ? magnitudeOf(value) : undefined
  const isMissed = required && !isEntered(value) && (touched || showTextTip)
  const change = (text: string) => {
    setTouched(true)
    dispatch({ [field]: text })
  }
  return (
    <View>
      <View style={styles.line}>
        <Text style={styles.label}>{label}</Text>
        <View style={styles.box}>
          <Text style={styles.currency}>￥</Text>
          <CostAmountInput label={label} value={value} onChange={change} />
        </View>
      </View>
      <View style={styles.below}>
        {isMissed ? (
          <Text role="alert" style={styles.tip}>
            {`请输入${label}`}
          </Text>
        ) : null}
        {magnitude ? <MagnitudeTag word={magnitude} /> : null}
      </View>
    </View>
  )
}

/** Points up at the first digit. */
const MagnitudeTag = ({ word }: { word: string }) => (
  <View style={styles.tag}>
    <View style={styles.pointer} />
    <View style={styles.tagBox}>
      <Text style={styles.tagText}>{word}</Text>
    </View>
  </View>
)

const ORANGE = '#FFB632'
const FIELD_LEFT = 75

const styles = StyleSheet.create({
  line: { height: 40, flexDirection: 'row', alignItems: 'center' },
  label: { fontSize: 14, fontWeight: '500', color: Colors.txtDark },
  box: {
    flex: 1,
    height: 40,
    marginLeft: 10,
    paddingHorizontal: 8,
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: 2,
    backgroundColor: Colors.bgLight,
  },
  currency: { fontSize: 16, fontWeight: 'bold', color: Colors.txtDark },
  below: { height: 20, paddingLeft: FIELD_LEFT },
  tip: { fontSize: 12, lineHeight: 20, color: Colors.red },
  tag: { position: 'absolute', top: 0, left: FIELD_LEFT + 16, width: 31, alignItems: 'center' },
  pointer: {
    borderLeftWidth: 4,
    borderRightWidth: 4,
    borderBottomWidth: 3,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
    borderBottomColor: ORANGE,
  },
  tagBox: {
    width: 31,
    height: 16,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: 2,
    borderColor: ORANGE,
    backgroundColor: 'rgba(255, 182, 50, 0.1)',
  },
  tagText: { fontSize: 10, lineHeight: 15, color: ORANGE },
})
