/*
 * Sets a battery icon, the caller's content and, if the status is known, its icon and coloured
 * label in one row.
 */
import type { ReactNode } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import batteryIcon from '@/assets/img/device/icon-storeBMS.png'
import { Text } from '@/components/text/Text'
import type { StorageDeviceStatus } from '@/services/endpoints/storage.records'
import { statusColorMap } from './statusColorMap'

interface Props {
  /** The name, or what chooses one. */
  children: ReactNode
  status?: StorageDeviceStatus | null
}

/** The title of a card about a part of a battery. */
export function BatteryTitle({ children, status }: Props) {
  // A missing status, or a code that `statusColorMap` does not list, gives undefined, and the row
  // then ends after the children.
  const state = statusColorMap[status?.statisticStatus ?? '']
  return (
    <View style={styles.row}>
      <Image source={batteryIcon} fadeDuration={0} style={styles.battery} />
      {children}
      {state && (
        <>
          <Image source={state.icon} fadeDuration={0} style={styles.state} />
          <Text style={[styles.label, { color: state.color }]}>{state.label}</Text>
        </>
      )}
    </View>
  )
}

/**
 * `label` never shrinks, so the children have to give way when space is short. Pass content that
 * can shrink, as a long name would otherwise crowd the status out.
 */
const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  battery: { width: 24, height: 24, marginRight: 6 },
  state: { width: 10, height: 10, marginLeft: 8, marginRight: 4 },
  label: { flexShrink: 0, fontSize: 12, lineHeight: 16, fontWeight: 'bold' },
})
