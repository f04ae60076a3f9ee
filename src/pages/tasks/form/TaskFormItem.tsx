import type { ReactNode } from 'react'
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import arrow from '@/assets/img/common/arrow_right.png'
import { Text } from '@/components/text/Text'
import { Colors, Dimension } from '@/theme'

interface Props {
  label?: string
  required?: boolean
  /** Stands at the right end of the label's line. */
  rightNode?: ReactNode
  /** The field; without one there is no box. */
  children?: ReactNode
  /** Of the box around the field. */
  contentStyle?: StyleProp<ViewStyle>
  /** Of the whole row. */
  containerStyle?: StyleProp<ViewStyle>
  needArrow?: boolean
  /** Stands below the box. */
  extraChildren?: ReactNode
}

/** A row of a task: a label, and below it a field in a box. The field needs a name of its own for screen readers. */
export function TaskFormItem({
  label = '',
  required,
  rightNode,
  children,
  contentStyle,
  containerStyle,
  needArrow,
  extraChildren,
}: Props) {
  return (
    <View style={[styles.row, containerStyle]}>
      {label || rightNode ? (
        <View style={styles.labelLine}>
          <Text style={styles.label}>
            {required ? <Text style={styles.required}>*</Text> : null}
            {label}
          </Text>
          {rightNode}
        </View>
      ) : null}
      {children ? (
        <View style={[styles.box, contentStyle]}>
          <View style={styles.field}>{children}</View>
          {needArrow ? (
            <View style={styles.arrow}>
              <Image source={arrow} fadeDuration={0} style={styles.arrowPicture} />
            </View>
          ) : null}
        </View>
      ) : null}
      {extraChildren}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { marginBottom: 16 },
  labelLine: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginBottom: 8 },
  label: { fontSize: 14, lineHeight: 20, fontWeight: 'bold', color: Colors.txtDark },
  required: { color: Colors.red },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.borderDark,
    borderRadius: Dimension.radiusSmall,
    overflow: 'hidden',
  },
  field: { flex: 1 },
  // A tap on it reaches the field below.
  arrow: { position: 'absolute', right: 8, pointerEvents: 'none' },
  arrowPicture: { width: 16, height: 16 },
})
