import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { Colors } from '@/theme'

/** Cells side by side as far as there is room. */
export const TaskDetailCells = ({ children }: { children: ReactNode }) => <View style={styles.cells}>{children}</View>

export interface TaskDetailCellProps {
  label: string
  value?: string | number
  unit?: string
  /** In a pair with another cell; alone it takes the whole width. */
  side?: 'left' | 'right'
  /** In place of the value. */
  children?: ReactNode
}

/** One thing that is told of a task. */
export const TaskDetailCell = ({ label, value, unit, side, children }: TaskDetailCellProps) => (
  <View style={[styles.cell, side && styles.half, side === 'right' && styles.right]}>
    {side === 'right' ? <View style={styles.divider} /> : null}
    <Text style={styles.label}>{label}</Text>
    {children ?? (
      <Text style={styles.value}>
        {value}
        {unit ? <Text style={styles.unit}> {unit}</Text> : null}
      </Text>
    )}
  </View>
)

const styles = StyleSheet.create({
  cells: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 16 },
  cell: { width: '100%', gap: 4 },
  half: { width: '50%', paddingRight: 8 },
  right: { paddingLeft: 15, paddingRight: 0 },
  divider: { position: 'absolute', left: 0, top: 14, width: 1, height: 18, backgroundColor: '#E0E0E0' },
  label: { fontSize: 14, lineHeight: 20, color: Colors.txtDesc },
  value: { fontSize: 14, lineHeight: 20, color: Colors.txtDark },
  unit: { fontSize: 12, color: Colors.txtDesc },
})
