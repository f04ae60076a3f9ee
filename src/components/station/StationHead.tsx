import type { ReactNode } from 'react'
import { StyleSheet, TouchableOpacity, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { useNavigate } from '@/hooks/useNavigate'
import { Colors } from '@/theme'

interface Props {
  stationId?: string | number
  name?: string
  /** Leads to how the station runs. */
  link: string
  /** More of the station, below its name. */
  children?: ReactNode
}

/** Stands above what a page tells of a station. */
export function StationHead({ stationId, name, link, children }: Props) {
  const navigate = useNavigate()
  return (
    <View style={styles.head}>
      <View style={styles.titleRow}>
        <Text numberOfLines={2} style={styles.name}>
          {name}
        </Text>
        <TouchableOpacity
          role="link"
          disabled={!stationId}
          onPress={() => navigate('StationDetail', { stationId, activeTab: 'run' })}
          style={styles.link}
        >
          <Text style={styles.linkText}>{link}</Text>
        </TouchableOpacity>
      </View>
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  head: { padding: 16, backgroundColor: Colors.white },
  titleRow: { flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'space-between', gap: 12 },
  name: { flexShrink: 1, fontSize: 16, lineHeight: 22, fontWeight: 'bold', color: Colors.txtDark },
  // Reaches beyond its line, which is too low to hit.
  link: { margin: -12, padding: 12 },
  linkText: { fontSize: 14, lineHeight: 22, color: Colors.blue },
})
