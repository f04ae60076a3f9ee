import { Pressable, ScrollView, StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { Colors } from '@/theme/index'
import type { useRegions } from './regions'

type Props = Pick<ReturnType<typeof useRegions>, 'path' | 'columns' | 'goesOn' | 'choose'>

const COLUMN = 100
/** By level; deeper ones are as the last. */
const backgrounds = [Colors.white, '#F7F7F7', '#F0F0F0'] as const

/** Regions in columns: each shows what lies in the one chosen before it. Nothing while there are none. */
export function RegionPicker({ path, columns, goesOn, choose }: Props) {
  const chosen = new Set(path.map(({ value }) => value))
  if (!columns[0]?.length) return null
  return (
    <>
      <Text style={styles.heading}>所在地区</Text>
      <View style={styles.path}>
        {path.map(({ value, label }) => (
          <Text key={value} numberOfLines={1} style={styles.step}>
            {label}
          </Text>
        ))}
        {goesOn && (
          <View style={path.length > 0 && styles.next}>
            <Text style={styles.hint}>请选择</Text>
            <View style={styles.bar} />
          </View>
        )}
      </View>
      <View style={styles.columns}>
        {columns.map((options, level) => (
          <ScrollView
            // biome-ignore lint/suspicious/noArrayIndexKey: a column is its level
            key={level}
            nestedScrollEnabled
            style={[
              { backgroundColor: backgrounds[Math.min(level, 2)] },
              level === columns.length - 1 ? styles.lastColumn : styles.column,
            ]}
          >
            {options.map((option) => (
              <Pressable
                key={option.value}
                role="option"
                aria-selected={path[level]?.value === option.value}
                onPress={() => choose(level, option)}
                style={path[level]?.value === option.value && { backgroundColor: backgrounds[level + 1] }}
              >
                <Text style={[styles.option, chosen.has(option.value) && styles.chosen]}>{option.label}</Text>
              </Pressable>
            ))}
          </ScrollView>
        ))}
      </View>
    </>
  )
}

const styles = StyleSheet.create({
  heading: {
    marginLeft: 16,
    marginBottom: 28,
    fontSize: 14,
    lineHeight: 20,
    fontWeight: 'bold',
    color: Colors.txtDark,
  },
  path: { flexDirection: 'row', marginLeft: 16 },
  step: { width: COLUMN, marginBottom: 14, fontSize: 14, lineHeight: 20, color: '#323233' },
  next: { marginLeft: 16 },
  hint: { marginBottom: 11, fontSize: 14, fontWeight: 'bold', color: Colors.txtDesc },
  bar: { width: 40, height: 3, borderRadius: 1.5, backgroundColor: Colors.blue },
  columns: { flex: 1, flexDirection: 'row' },
  column: { flexGrow: 0, width: COLUMN },
  lastColumn: { flex: 1 },
  option: { paddingTop: 18, paddingBottom: 13, paddingLeft: 16, fontSize: 14, color: '#323233' },
  chosen: { color: Colors.blue },
})
