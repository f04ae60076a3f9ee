import { Pressable, StyleSheet, View } from 'react-native'
import { Button } from '@/components/basic/Button'
import { type CommandOrder, commandLabels } from '@/components/control/useCommand'
import { Text } from '@/components/text/Text'
import { Colors, Dimension } from '@/theme'
import type { Choice } from './selection'
import { Tick } from './Tick'

interface Props {
  tab: Choice['tab']
  allTicked: boolean
  onTickAll: () => void
  /** How many of the ticked inverters can do what a command says. */
  counts: Record<CommandOrder, number>
  onCommand: (order: CommandOrder) => void
}

const ordersIn: Record<Choice['tab'], readonly CommandOrder[]> = {
  all: ['open', 'close'],
  openable: ['open'],
  closeable: ['close'],
}

/** Below the list: what can be done with the ticked inverters. */
export function SwitchBar({ tab, allTicked, onTickAll, counts, onCommand }: Props) {
  const orders = ordersIn[tab]
  return (
    <View style={styles.bar}>
      <View style={styles.line}>
        <Pressable role="checkbox" aria-checked={allTicked} onPress={onTickAll} style={styles.all}>
          <Tick ticked={allTicked} />
          <Text style={styles.text}>全选</Text>
        </Pressable>
        <View style={styles.counts}>
          {orders.map((order) => (
            <Text key={order} style={styles.text}>
              <Text style={styles.count}>{counts[order]}</Text>台设备可执行{commandLabels[order]}
            </Text>
          ))}
        </View>
      </View>
      <View style={styles.buttons}>
        {orders.map((order) => {
          const isLight = order === 'open' && orders.length > 1
          return (
            <Button
              key={order}
              type={isLight ? 'default' : 'primary'}
              size="base"
              bgColor={isLight ? 'rgba(10, 117, 238, 0.1)' : undefined}
              textStyle={isLight && styles.lightText}
              disabled={counts[order] === 0}
              onPress={() => onCommand(order)}
              style={[styles.button, isLight && styles.lightButton]}
            >
              {commandLabels[order]}
            </Button>
          )
        })}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  bar: { padding: 16, backgroundColor: Colors.white },
  line: { flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'space-between', gap: 8 },
  // Reaches beyond the row, which is too low to hit.
  all: { flexDirection: 'row', alignItems: 'center', gap: 8, margin: -12, padding: 12 },
  counts: { flexShrink: 1, flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', columnGap: 8 },
  text: { fontSize: 14, lineHeight: 20, color: Colors.txtLight },
  count: { color: Colors.blue },
  buttons: { flexDirection: 'row', gap: 16, marginTop: 16 },
  button: { flex: 1, marginBottom: 0, borderRadius: Dimension.radiusBase },
  lightButton: { borderWidth: 0 },
  lightText: { color: Colors.blue },
})
