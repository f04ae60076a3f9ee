import { useState } from 'react'
import { Image, StyleSheet, TouchableOpacity, View } from 'react-native'
import pv from '@/assets/img/home/pv.png'
import { FoldToggle } from '@/components/basic/FoldToggle'
import { Triangle } from '@/components/basic/Triangle'
import { homeCardStyles } from '@/components/home/homeCardStyles'
import { DeviceRing } from '@/components/station/DeviceRing'
import { TroubleChips } from '@/components/station/TroubleChips'
import { Text } from '@/components/text/Text'
import { useNavigate } from '@/hooks/useNavigate'
import type { FaultStationInfo } from '@/services/endpoints/home.records'
import { Colors } from '@/theme'
import { lastedFor } from '@/utils/convert'
import type { Fault } from './faultTypes'

/** So many rows show before the list is expanded. */
const FOLDED_ROWS = 3

/** The stations in trouble, one kind of trouble at a time. */
export function FaultInfoCard({ faults }: { faults: readonly Fault[] }) {
  // The first kind that there is stays until the user chooses another one, also when its last station has recovered.
  const [{ chosen, expanded }, setView] = useState(() => ({
    chosen: faults.find(({ rows }) => rows.length > 0)?.key,
    expanded: false,
  }))
  const { name, tip, hasDevices, rows = [] } = faults.find(({ key }) => key === chosen) ?? {}
  const shown = expanded ? rows : rows.slice(0, FOLDED_ROWS)
  return (
    <View style={homeCardStyles.card}>
      <TroubleChips
        troubles={faults.map(({ key, label, rows }) => ({ key, label, count: rows.length }))}
        selected={chosen}
        onSelect={(key) => setView({ chosen: key, expanded: false })}
      />
      <View style={styles.pointers}>
        {faults.map(({ key }) => (
          <View key={key} style={styles.pointer}>
            {key === chosen && <Triangle height={6} />}
          </View>
        ))}
      </View>
      <Text style={styles.tip}>{tip}</Text>
      {rows.length > 0 && (
        <View style={styles.rows}>
          {shown.map((station, index) => (
            <FaultRow
              key={station.stationId}
              station={station}
              fault={name}
              hasDevices={hasDevices}
              isFirst={index === 0}
            />
          ))}
        </View>
      )}
      {rows.length > FOLDED_ROWS && (
        <FoldToggle expanded={expanded} onPress={() => setView({ chosen, expanded: !expanded })} />
      )}
    </View>
  )
}

interface RowProps {
  station: FaultStationInfo
  fault?: string
  hasDevices?: boolean
  isFirst: boolean
}

function FaultRow({ station, fault, hasDevices, isFirst }: RowProps) {
  const navigate = useNavigate()
  const { stationId, stationName, faultContinueSeconds, faultDevicesCount, allDevicesCount } = station
  return (
    <TouchableOpacity
      role="link"
      onPress={() => navigate('FaultDetail', { stationId, activeFaultType: fault })}
      style={[styles.row, !isFirst && styles.divided]}
    >
      <Image source={pv} fadeDuration={0} style={styles.picture} />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.name}>
          {stationName}
        </Text>
        <Text style={styles.label}>
          持续时间 <Text style={styles.duration}>{lastedFor(faultContinueSeconds || undefined)}</Text>
        </Text>
      </View>
      {hasDevices && <DeviceRing count={faultDevicesCount} total={allDevicesCount} />}
    </TouchableOpacity>
  )
}

const styles = StyleSheet.create({
  // Under the tiles, with their gaps.
  pointers: { flexDirection: 'row', gap: 8, marginTop: 6 },
  pointer: { flex: 1, height: 6, alignItems: 'center' },
  tip: {
    padding: 10,
    borderRadius: 6,
    fontSize: 12,
    lineHeight: 18,
    color: Colors.txtLight,
    backgroundColor: '#FFF1F1',
    overflow: 'hidden',
  },
  rows: { marginTop: 12, marginBottom: -8 },
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: 8 },
  divided: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: '#EFEFEF' },
  picture: { width: 24, height: 24 },
  texts: { flex: 1, gap: 4, marginHorizontal: 8 },
  name: { fontSize: 14, lineHeight: 20, fontWeight: 'bold', color: Colors.txtDark },
  label: { fontSize: 12, lineHeight: 18, color: Colors.txtDesc },
  duration: { color: 'rgba(255, 72, 72, 1)' },
})
