import { StyleSheet, View } from 'react-native'
import { CustomTooltip } from '@/components/dialog/CustomTooltip'
import { Text } from '@/components/text/Text'
import { Colors } from '@/theme/index'
import { MISSING } from '@/utils/number'

interface Props {
  pf?: number | null
  /** The power factor that is asked for. */
  pfEvaluation?: number | null
}

const isKnown = (value?: number | null) => typeof value === 'number' && !Number.isNaN(value)

/** Sets a power factor against its standard. */
export function PfStandardCompare({ pf, pfEvaluation }: Props) {
  if (!isKnown(pf) || !isKnown(pfEvaluation)) return null
  return (
    <View style={styles.row}>
      <Text style={styles.sign}>{Number(pfEvaluation) > Number(pf) ? '<' : '≥'}</Text>
      <CustomTooltip
        title={`考核标准 ${pfEvaluation || MISSING}`}
        renderNode={
          <Text numberOfLines={1} style={styles.standard}>
            {pfEvaluation}
          </Text>
        }
      />
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  sign: { marginLeft: 4, marginRight: -2, fontSize: 18, color: Colors.txtDesc },
  standard: { fontSize: 14, color: Colors.txtDesc, borderBottomWidth: 1, borderBottomColor: Colors.txtDesc },
})
