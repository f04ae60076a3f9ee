import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { CustomTooltip } from '@/components/dialog/CustomTooltip'
import { Text } from '@/components/text/Text'
import { TextNumberToast } from '@/components/text/TextNumberToast'
import type { PfGridNode } from '@/services/endpoints/monitoring.records'
import { Colors } from '@/theme/index'
import { valueFixedConvert } from '@/utils/convert'
import { MISSING } from '@/utils/number'
import { PfStandardCompare } from './PfStandardCompare'

interface Props {
  /** Short; a tap tells the gate's own name. */
  name: string
  node: PfGridNode
  /** The power factor that is asked for. */
  standard?: number | null
  style?: StyleProp<ViewStyle>
}

/** The power factor of a gate beside its standard. */
export const GateFigures = ({ name, node: { gridNodeName, pf }, standard, style }: Props) => (
  <View style={[styles.row, style]}>
    <CustomTooltip
      title={gridNodeName || MISSING}
      renderNode={
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
      }
    />
    <TextNumberToast style={styles.factor}>cosφ={valueFixedConvert(pf)}</TextNumberToast>
    <PfStandardCompare pf={pf} pfEvaluation={standard} />
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  name: { maxWidth: 80, fontSize: 14, color: Colors.txtDark },
  factor: { fontSize: 18, fontWeight: 'bold', color: Colors.txtDark },
})
