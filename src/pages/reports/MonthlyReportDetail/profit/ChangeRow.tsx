import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { TextNumber } from '@/components/text/TextNumber'
import { Colors } from '@/theme'
import { changeOf } from './change'

interface Props {
  /** Percent. */
  sinceLastMonth?: number | null
  sinceLastYear?: number | null
}

/** How a figure has changed; what is not known is left out. */
export const ChangeRow = ({ sinceLastMonth, sinceLastYear }: Props) => (
  <View style={styles.row}>
    <Change against="环比上月" percent={sinceLastMonth} />
    <Change against="同比去年" percent={sinceLastYear} />
  </View>
)

function Change({ against, percent }: { against: string; percent?: number | null }) {
  const change = changeOf(percent)
  return (
    <View style={styles.half}>
      {change && (
        <>
          <Text style={styles.text}>{against + change.way}</Text>
          <TextNumber style={[styles.value, { color: change.color }]}>{change.value}</TextNumber>
        </>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginTop: 4 },
  half: { width: '50%', flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 4 },
  text: { fontSize: 12, lineHeight: 20, color: Colors.txtDesc },
  value: { fontSize: 16, lineHeight: 20, fontWeight: 'bold' },
})
