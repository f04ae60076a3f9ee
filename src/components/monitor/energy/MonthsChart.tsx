import { useMemo, useState } from 'react'
import { StyleSheet, TouchableOpacity, View } from 'react-native'
import { Charts } from '@/components/chart/Charts'
import { SHORT, useToast } from '@/components/dialog/useToast'
import { LoadFrame } from '@/components/page/LoadFrame'
import { Text } from '@/components/text/Text'
import { useSource } from '@/hooks/useSource'
import { Colors } from '@/theme'
import { useWorkspace } from '@/workspace/useWorkspace'
import type { CardProps } from '../types'
import { energyLooks } from './looks'
import { type MonthMode, type Months, monthEnergy, monthOption } from './monthEnergy'

const none: Months = { months: [], unsupported: [] }

const modes: readonly { mode: MonthMode; label: string }[] = [
  { mode: 'assessment', label: '月考核发电量' },
  { mode: 'theoretical', label: '月理论发电量' },
]

/** What a site made in each month, beside what is guaranteed or what the sun allowed. */
export function MonthsChart({ id }: CardProps) {
  const toast = useToast()
  const workspace = useWorkspace().id
  const { marksTap, months: look } = energyLooks[workspace]
  const [known, request, load] = useSource(monthEnergy, id ? { id } : null, (reason) => toast(reason, SHORT))
  const answer = request.data
  const months = useMemo(
    // An answer without data has no figures, but in "2.0" the chart has its months all the same.
    () => known ?? (answer ? monthEnergy[workspace].read({}) : none),
    [known, answer, workspace],
  )
  const [mode, setMode] = useState<MonthMode>('assessment')
  const [selected, setSelected] = useState(-1)
  const options = useMemo(() => monthOption(months, mode, look, selected), [months, mode, look, selected])

  const choose = (chosen: MonthMode) => {
    setMode(chosen)
    setSelected(-1)
  }

  return (
    <>
      <LoadFrame request={request} onRetry={load}>
        {/* The figures of a tapped month would go with a chart that is drawn anew; a new one begins only for other series. */}
        <Charts
          key={`${mode} ${months.unsupported}`}
          options={options}
          height={230}
          onSelected={marksTap ? setSelected : undefined}
        />
      </LoadFrame>
      <View role="tablist" style={styles.modes}>
        {modes.map(({ mode: own, label }) => (
          <TouchableOpacity
            key={own}
            role="tab"
            aria-selected={own === mode}
            onPress={() => choose(own)}
            style={[styles.mode, own === mode && styles.active]}
          >
            <Text style={[styles.label, own === mode && styles.activeLabel]}>{label}</Text>
          </TouchableOpacity>
        ))}
      </View>
    </>
  )
}

const styles = StyleSheet.create({
  modes: { flexDirection: 'row', gap: 12, marginTop: 16 },
  mode: {
    flex: 1,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    backgroundColor: 'rgba(248, 248, 248, 1)',
  },
  active: { backgroundColor: 'rgba(10, 117, 238, 0.1)' },
  label: { fontSize: 13, color: Colors.txtLight },
  activeLabel: { fontWeight: 'bold', color: Colors.primary },
})
