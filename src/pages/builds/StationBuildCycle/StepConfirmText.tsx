import { StyleSheet } from 'react-native'
import { Text } from '@/components/text/Text'
import { Colors } from '@/theme'
import type { Cycle } from './cycle'

/** What the user should know before he sends a step that he can't take back. */
export function StepConfirmText({ currStep, content }: Pick<Cycle, 'currStep' | 'content'>) {
  if (currStep === 2)
    return (
      <Text style={styles.text}>
        请仔细核对拓扑关系。
        {'\n'}
        一旦形成拓扑关系，数据信息不可逆！
      </Text>
    )
  return (
    <Text style={styles.text}>
      该电站逆变器共
      <Text style={styles.count}>{` ${content?.inverters?.length ?? 0} `}</Text>
      台，数据采集器共
      <Text style={styles.count}>{` ${content?.electricMeters?.length ?? 0} `}</Text>
      台，
      {'\n'}
      请确定准确性，否则将影响数据统计准确性
    </Text>
  )
}

const styles = StyleSheet.create({
  text: {
    marginTop: 20,
    marginHorizontal: 12,
    fontSize: 14,
    lineHeight: 24,
    textAlign: 'center',
    color: Colors.txtDesc,
  },
  count: { fontWeight: 'bold', color: Colors.txtDark },
})
