import { Image, StyleSheet, TouchableOpacity, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { Colors, Dimension } from '@/theme'
import type { PerWorkspace } from '@/workspace/types'
import { useWorkspace } from '@/workspace/useWorkspace'
import type { ServiceEntry } from './hubs'
import type { SectionTab } from './sections'

interface Props {
  section: SectionTab
  onPress: (entry: ServiceEntry) => void
}

/** A group of services under its title. */
export function ServiceSection({ section: { label, modules, height }, onPress }: Props) {
  const look = looks[useWorkspace().id]
  return (
    <View style={{ height }}>
      <View style={look.card}>
        <Text role="heading" numberOfLines={1} style={[styles.title, look.title]}>
          {label}
        </Text>
        <View style={[styles.grid, look.grid]}>
          {modules.map((entry) => (
            <TouchableOpacity key={entry.id} role="link" onPress={() => onPress(entry)} style={look.tile}>
              <View style={look.texts}>
                <Text numberOfLines={1} style={look.name}>
                  {entry.name}
                </Text>
                {entry.desc ? (
                  <Text numberOfLines={1} style={styles.desc}>
                    {entry.desc}
                  </Text>
                ) : null}
              </View>
              <Image source={entry.src} style={look.picture} />
            </TouchableOpacity>
          ))}
        </View>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  title: { height: 22, fontSize: 16, lineHeight: 22, fontWeight: 'bold', color: Colors.txtDark },
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  desc: { marginTop: 4, fontSize: 11, lineHeight: 16, color: Colors.txtDesc },
})

/** Wide cards with a description, or small pictures over their names. The heights stand in the hub's record, too. */
const looks = {
  '3.0': StyleSheet.create({
    card: { paddingTop: 10, paddingHorizontal: 16 },
    title: { marginBottom: 10 },
    grid: { columnGap: 16, rowGap: 14 },
    tile: {
      flexDirection: 'row',
      alignItems: 'center',
      width: (Dimension.deviceW - 48) / 2,
      height: 80,
      paddingLeft: 12,
      paddingRight: 8,
      borderRadius: 12,
      backgroundColor: Colors.white,
    },
    texts: { flex: 1 },
    name: { fontSize: 15, lineHeight: 21, fontWeight: 'bold', color: Colors.txtDark },
    picture: { width: 50, height: 50 },
  }),
  '2.0': StyleSheet.create({
    card: { flex: 1, marginTop: 16, marginHorizontal: 16, borderRadius: 8, backgroundColor: Colors.white },
    title: { marginTop: 16, marginBottom: 24, marginHorizontal: 16 },
    grid: { marginHorizontal: 4 },
    tile: { flexDirection: 'column-reverse', alignItems: 'center', width: (Dimension.deviceW - 40) / 4, height: 90 },
    texts: { height: 50, paddingTop: 10 },
    name: { fontSize: 13, lineHeight: 20, color: Colors.txtDark },
    picture: { width: 40, height: 40 },
  }),
} satisfies PerWorkspace<unknown>
