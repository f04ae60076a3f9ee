import { LinearGradient } from 'expo-linear-gradient'
import { Children, type ComponentProps, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Collapse } from '@/components/basic/Collapse'
import { LoadFrame } from '@/components/page/LoadFrame'
import { Text } from '@/components/text/Text'
import { TextNumberToast } from '@/components/text/TextNumberToast'
import { Colors, Dimension } from '@/theme/index'

interface Props extends Pick<ComponentProps<typeof Collapse>, 'activeKey'> {
  /** A `TableRow` with the names of the columns. */
  titles: ReactNode
  /** `CollapsePanel`s with a `TableRow` each as their header. */
  children: ReactNode
}

/** Rows of which one at a time can be opened. */
export const CollapseTable = ({ titles, ...panels }: Props) => (
  <View style={styles.table}>
    <LinearGradient colors={['#ECEBFB', Colors.white]} style={styles.titles}>
      {titles}
    </LinearGradient>
    <View style={styles.panels}>
      <Collapse accordion destroyInactivePanel {...panels} />
    </View>
  </View>
)

/** Around a table: the offer to try again stands below the names of its columns. */
export const TableFrame = (props: Omit<ComponentProps<typeof LoadFrame>, 'style'>) => (
  <LoadFrame {...props} style={styles.frame} />
)

interface RowProps {
  /** How the columns share the width. */
  widths: readonly number[]
  /** A cell for each column. */
  children: ReactNode
}

export const TableRow = ({ widths, children }: RowProps) => (
  <View style={styles.row}>
    {Children.map(children, (cell, column) => (
      <View style={{ flex: widths[column] }}>{cell}</View>
    ))}
  </View>
)

export const ColumnTitle = ({ text }: { text: string }) => (
  <Text numberOfLines={1} style={styles.title}>
    {text}
  </Text>
)

export const RowTitle = ({ text }: { text: string }) => (
  <Text numberOfLines={1} style={styles.date}>
    {text}
  </Text>
)

/** A missing figure explains itself when it is tapped. */
export const RowFigure = ({ value, unit }: { value: string; unit?: string }) => (
  <View style={styles.figure}>
    <TextNumberToast numberOfLines={1} style={styles.value}>
      {value}
    </TextNumberToast>
    {unit && <Text style={styles.unit}>{unit}</Text>}
  </View>
)

const styles = StyleSheet.create({
  frame: { minHeight: 160 },
  table: { borderRadius: 8, overflow: 'hidden', backgroundColor: Colors.white },
  // The names stand above their columns: a panel's header has a margin, and an arrow at its end.
  titles: { flexDirection: 'row', alignItems: 'center', height: 43, paddingLeft: 21, paddingRight: 34 },
  panels: { paddingHorizontal: 16 },
  row: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  title: { fontSize: 12, lineHeight: 18, fontWeight: Dimension.fontWeightMedium, color: Colors.txtLight },
  date: { fontSize: 14, lineHeight: 20, color: Colors.txtDark },
  figure: { flexDirection: 'row', alignItems: 'baseline' },
  value: { flexShrink: 1, fontSize: 16, lineHeight: 22, color: Colors.txtDark },
  unit: { fontSize: 12, lineHeight: 18, color: Colors.txtDark },
})
