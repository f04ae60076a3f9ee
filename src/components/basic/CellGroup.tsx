import { StyleSheet, View, type ViewProps } from 'react-native'

/** Holds cells and clips them to its own corners. */
export function CellGroup({ style, ...props }: ViewProps) {
  return <View {...props} style={[styles.group, style]} />
}

const styles = StyleSheet.create({ group: { overflow: 'hidden' } })
