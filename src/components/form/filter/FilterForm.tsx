import { type ReactNode, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { Button } from '@/components/basic/Button'
import { Text } from '@/components/text/Text'
import { Colors, Dimension } from '@/theme/index'
import { FilterItems } from '../FilterItems'
import { chipGroups, chosenValues, type FilterGroup, type FilterGroupValue } from './groups'

interface Props {
  filterConfig: readonly FilterGroup[]
  defaultValue: readonly FilterGroupValue[]
  onConfirm(chosen: FilterGroupValue[]): void
  footer?: ReactNode
}

/** Groups of chips; what is chosen counts only when it is confirmed. */
export function FilterForm({ filterConfig, defaultValue, onConfirm, footer }: Props) {
  const [groups, setGroups] = useState(() => chipGroups(filterConfig, defaultValue))
  return (
    <>
      <ScrollView style={styles.groups}>
        {groups.map((group, index) => (
          <View key={group.key} style={index > 0 && (group.title ? styles.apart : styles.untitled)}>
            {group.title ? <Text style={styles.title}>{group.title}</Text> : null}
            <FilterItems
              filterArr={group.value}
              onPress={(value) => setGroups(groups.map((other) => (other === group ? { ...group, value } : other)))}
            />
          </View>
        ))}
      </ScrollView>
      {footer ?? (
        <View style={styles.buttons}>
          <Button style={styles.button} onPress={() => setGroups(chipGroups(filterConfig, []))}>
            重置
          </Button>
          <Button type="primary" style={styles.button} onPress={() => onConfirm(chosenValues(groups))}>
            确定
          </Button>
        </View>
      )}
    </>
  )
}

const styles = StyleSheet.create({
  groups: { flexShrink: 1, paddingLeft: 16 },
  title: { marginBottom: 12, fontSize: 14, fontWeight: 'bold', color: Colors.txtDark },
  apart: { marginTop: 20 },
  untitled: { marginTop: 12 },
  buttons: { flexDirection: 'row', gap: 12, paddingLeft: 16, marginTop: 37, marginBottom: 24 },
  button: { width: (Dimension.deviceW - 44) / 2, height: 40, borderRadius: 20, marginBottom: 0 },
})
