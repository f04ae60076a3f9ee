import { Image, StyleSheet, View } from 'react-native'
import explain from '@/assets/img/gate/explain.png'
import explainRisk from '@/assets/img/gate/explain-risk.png'
import normal from '@/assets/img/gate/normal.png'
import unknown from '@/assets/img/gate/unknown.png'
import warning from '@/assets/img/gate/warning.png'
import { CustomTooltip } from '@/components/dialog/CustomTooltip'
import { Text } from '@/components/text/Text'
import type { PfGridNode } from '@/services/endpoints/monitoring.records'
import { Colors } from '@/theme/index'

type Detail = Pick<PfGridNode, 'pf' | 'isRisk' | 'message' | 'hoverMessage'>

const states = {
  unavailable: { icon: unknown, help: explain, color: Colors.txtLight },
  warning: { icon: warning, help: explainRisk, color: '#FF8D00' },
  normal: { icon: normal, help: explain, color: Colors.green },
}

export function alarmStateOf({ pf, isRisk }: Detail): keyof typeof states {
  if (pf === undefined) return 'unavailable'
  return isRisk ? 'warning' : 'normal'
}

/** Says whether a gate's power factor may cost a penalty. */
export function PowerAlarm({ detail = {} }: { detail?: Detail }) {
  const { icon, help, color } = states[alarmStateOf(detail)]
  return (
    <View style={styles.line}>
      <Image source={icon} style={styles.icon} />
      <Text numberOfLines={2} style={[styles.message, { color }]}>
        {detail.message || '暂无法获取关口点功率因数'}
      </Text>
      {detail.hoverMessage ? (
        <CustomTooltip title={detail.hoverMessage} renderNode={<Image source={help} style={styles.help} />} />
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', minHeight: 30 },
  icon: { width: 24, height: 24, marginRight: 6 },
  message: { flexShrink: 1, fontSize: 14, lineHeight: 20, fontWeight: 'bold' },
  help: { width: 14, height: 14 },
})
