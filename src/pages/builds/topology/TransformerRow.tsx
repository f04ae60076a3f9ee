import { Image, type ImageSourcePropType, StyleSheet, TouchableOpacity, View } from 'react-native'
import less from '@/assets/img/station-build/less.png'
import more from '@/assets/img/station-build/more.png'
import remove from '@/assets/img/station-build/remove.png'
import { Text } from '@/components/text/Text'
import { TextNumber } from '@/components/text/TextNumber'
import type { Transformer } from '@/services/endpoints/builds.records'
import { Colors } from '@/theme'
import { banCellMinus, ELE_METER_TYPE } from './rows'

interface Props {
  row: Transformer
  number: number
  /** Another meter of a grid cabinet is left. */
  canAdd: boolean
  editable: boolean
  isOnly: boolean
  onChange: (cabinets: number) => void
  /** The first row stays. */
  onRemove?: () => void
}

export function TransformerRow({ row, number, canAdd, editable, isOnly, onChange, onRemove }: Props) {
  const { electricMeterType, gridCabinetCount: count } = row
  const name = `${ELE_METER_TYPE[electricMeterType] ?? ''}${number}`
  return (
    <View style={styles.row}>
      <Text style={styles.label}>{`${name}： 并网柜数量`}</Text>
      <View style={[styles.stepper, !editable && styles.resting]}>
        <StepButton
          label={`${name}减少`}
          picture={less}
          disabled={!editable || banCellMinus(count)}
          onPress={() => onChange(count - 1)}
        />
        <TextNumber style={styles.count}>{count}</TextNumber>
        <StepButton
          label={`${name}增加`}
          picture={more}
          disabled={!editable || !canAdd}
          onPress={() => onChange((count || 0) + 1)}
        />
      </View>
      {editable && !isOnly && (
        <View style={styles.end}>
          {onRemove && (
            <TouchableOpacity role="button" aria-label={`删除${name}`} style={styles.remove} onPress={onRemove}>
              <Image source={remove} fadeDuration={0} />
              <Text style={styles.removeText}>删除</Text>
            </TouchableOpacity>
          )}
        </View>
      )}
    </View>
  )
}

interface StepButtonProps {
  label: string
  picture: ImageSourcePropType
  disabled: boolean
  onPress: () => void
}

const StepButton = ({ label, picture, disabled, onPress }: StepButtonProps) => (
  <TouchableOpacity role="button" aria-label={label} disabled={disabled} style={styles.button} onPress={onPress}>
    <Image source={picture} fadeDuration={0} style={disabled && styles.banned} />
  </TouchableOpacity>
)

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 60,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Colors.borderLight,
  },
  label: { flex: 1, fontSize: 14, lineHeight: 20, color: Colors.txtDark },
  stepper: { flexDirection: 'row', alignItems: 'center', borderRadius: 6, backgroundColor: Colors.bgLight },
  resting: { opacity: 0.5 },
  button: { width: 36, height: 36, alignItems: 'center', justifyContent: 'center' },
  banned: { opacity: 0.3 },
  count: { minWidth: 28, fontSize: 16, lineHeight: 20, textAlign: 'center', color: Colors.txtDark },
  // The same for all rows, so that their counts stand in one column.
  end: { width: 40, marginLeft: 4 },
  remove: { alignItems: 'center', paddingVertical: 8 },
  removeText: { marginTop: 2, fontSize: 10, lineHeight: 14, color: Colors.red },
})
