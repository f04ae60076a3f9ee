import { Pressable, ScrollView, StyleSheet, View } from 'react-native'
import type { useRegions } from '@/components/form/station-filter/regions'
import { Text } from '@/components/text/Text'
import { Colors, Dimension } from '@/theme'

/** By level; deeper ones are as the last. */
const grounds = ['#F5F5F5', Colors.white, '#F0F0F0'] as const
const ROW = 50

type Props = Pick<ReturnType<typeof useRegions>, 'path' | 'columns' | 'choose'>

/** Provinces, and beside them the cities of the chosen one. */
export const CityColumns = ({ path, columns, choose }: Props) => (
  <>
    <Text style={styles.title}>所属省市</Text>
    <View style={styles.columns}>
      {columns.map((places, level) => (
        <ScrollView
          // biome-ignore lint/suspicious/noArrayIndexKey: a column is its level
          key={level}
          nestedScrollEnabled
          style={[styles.column, { backgroundColor: grounds[Math.min(level, 2)] }]}
        >
          {places.map((place) => {
            const chosen = path[level]?.value === place.value
            return (
              <Pressable
                key={place.value}
                role="option"
                aria-selected={chosen}
                onPress={() => choose(level, place)}
                style={[styles.place, chosen && styles.chosen]}
              >
                {chosen && level === 0 && <View style={styles.bar} />}
                <Text numberOfLines={1} style={[styles.name, chosen && styles.chosenName]}>
                  {place.label}
                </Text>
              </Pressable>
            )
          })}
        </ScrollView>
      ))}
    </View>
  </>
)

const styles = StyleSheet.create({
  title: {
    marginTop: 20,
    marginBottom: 16,
    marginLeft: 16,
    fontSize: 14,
    lineHeight: 20,
    fontWeight: 'bold',
    color: Colors.txtDark,
  },
  // So many rows that the last one is cut: there are more.
  columns: { flexDirection: 'row', height: 4.5 * ROW },
  column: { flexGrow: 0, width: Dimension.deviceW / 3 },
  place: { height: ROW, justifyContent: 'center', paddingHorizontal: 16 },
  chosen: { backgroundColor: Colors.white },
  bar: { position: 'absolute', left: 0, width: 3, height: 16, borderRadius: 1.5, backgroundColor: Colors.blue },
  name: { fontSize: 14, lineHeight: 20, color: '#323233' },
  chosenName: { fontWeight: 'bold', color: Colors.blue },
})
