import { isValidElement, type ReactNode, useEffect, useEffectEvent } from 'react'
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { Colors, columnOf, Dimension } from '@/theme/index'
import { type FormRule, failingRule } from './labeled-item/rules'

export type { FormRule }

/** The rule that each field breaks now, or nothing for a field that is right. */
export type FieldErrors = Record<string, FormRule | undefined>

/** A share of the row's width, out of 24. */
interface Column {
  span?: number
}

interface Props {
  label?: string
  labelStyle?: StyleProp<TextStyle>
  labelCol?: Column
  /** The rest of the row by default; with 24 the field stands under the label. */
  wrapperCol?: Column
  /** The field. */
  children?: ReactNode
  /** What the rules are about; the field's own `value` when the row is given none. */
  value?: unknown
  /** Under which the row reports. */
  name?: string
  rules?: readonly FormRule[]
  /** Gets the result of this row after each change, also a good one: merge it into those of the form. */
  onError?: (result: FieldErrors) => void
  showBottomLine?: boolean
}

const share = ({ span = 0 }: Column) => (span > 0 ? columnOf(24, span) : undefined)

/** A row of a form: a label, a field and what is wrong with it. */
export function LabeledFormItem(props: Props) {
  const { label, labelStyle, labelCol = { span: 6 }, children, name, rules, onError, showBottomLine = true } = props
  const { wrapperCol = { span: 24 - (labelCol.span ?? 0) } } = props
  const field = isValidElement<{ value?: unknown }>(children) ? children.props.value : undefined
  const value = 'value' in props ? props.value : field
  const failing = failingRule(value, rules)

  const report = useEffectEvent(() => {
    if (value !== undefined && name) onError?.({ [name]: failing })
  })
  // By its message: an owner that writes its rules in place makes new ones at each render.
  // biome-ignore lint/correctness/useExhaustiveDependencies: tells when to report
  useEffect(() => report(), [failing?.message, Boolean(failing), value])

  return (
    <View style={[styles.row, showBottomLine && styles.line, failing?.message ? styles.withMessage : null]}>
      {label ? (
        <View style={[styles.label, { minWidth: share(labelCol) }]}>
          <Text style={[styles.text, labelStyle]}>
            {label}
            {rules?.some(({ required }) => required) ? <Text style={styles.required}>*</Text> : null}
          </Text>
        </View>
      ) : null}
      <View style={[styles.field, { minWidth: share(wrapperCol) }]}>
        {isValidElement(children) ? children : <Text style={styles.text}>{children}</Text>}
        {failing?.message ? (
          <Text role="alert" style={styles.message}>
            {failing.message}
          </Text>
        ) : null}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap' },
  line: { borderBottomWidth: 0.5, borderBottomColor: Colors.borderLight },
  withMessage: { paddingBottom: 15 },
  label: { height: 50, justifyContent: 'center' },
  text: { fontSize: Dimension.fontBase, color: Colors.txtDark },
  required: { color: Colors.red },
  field: { flexGrow: 1, flexBasis: 0, minHeight: 50, justifyContent: 'center' },
  message: { position: 'absolute', bottom: -10, left: 0, fontSize: Dimension.fontSmall, color: Colors.red },
})
