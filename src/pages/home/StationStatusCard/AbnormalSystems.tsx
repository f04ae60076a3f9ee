import { useNavigation } from '@react-navigation/native'
import { Animated, Image, StyleSheet, TouchableOpacity, View } from 'react-native'
import pv from '@/assets/img/home/pv.png'
import { FoldToggle } from '@/components/basic/FoldToggle'
import { homeCardStyles } from '@/components/home/homeCardStyles'
import { DeviceRing, RING_SIZE } from '@/components/station/DeviceRing'
import { Text } from '@/components/text/Text'
import type { AbnormalSystem } from '@/services/endpoints/home.records'
import { Colors, Dimension } from '@/theme'
import { convertSeconds, mergeStations, type StationGroup } from './stationStatus'
import type { Fold } from './useFold'

/** A station with its first system: so much shows of the folded list. */
const STATION_HEIGHT = Dimension.adaptive(26)
// The ring of devices is everywhere of one size.
const SYSTEM_HEIGHT = Math.max(RING_SIZE, Dimension.adaptive(54))
export const FOLDED_HEIGHT = STATION_HEIGHT + SYSTEM_HEIGHT

interface Props {
  systems: readonly AbnormalSystem[]
  /** Whether it says how many devices of a system are concerned. */
  showsDevices: boolean
  fold: Fold
}

/** The systems in trouble, by station. */
export function AbnormalSystems({ systems, showsDevices, fold }: Props) {
  const groups = mergeStations(systems)
  return (
    <View style={styles.box}>
      <Animated.View style={[styles.window, { height: fold.height }]}>
        <View style={styles.list} onLayout={fold.measure}>
          {groups.map((group, index) => (
            <Station
              key={`${group.stationId}-${group.stationName}`}
              group={group}
              showsDevices={showsDevices}
              systemsShown={fold.expanded ? Number.POSITIVE_INFINITY : index === 0 ? 1 : 0}
            />
          ))}
        </View>
      </Animated.View>
      {systems.length > 1 && <FoldToggle expanded={fold.expanded} onPress={fold.toggle} style={styles.toggle} />}
    </View>
  )
}

interface StationProps {
  group: StationGroup
  showsDevices: boolean
  /** The rest of its rows lies in the folded part of the list. */
  systemsShown: number
}

/** What is folded away is neither read out nor reached by the Tab key. */
const reachable = (shown: boolean) => ({ 'aria-hidden': !shown, focusable: shown })

function Station({ group, showsDevices, systemsShown }: StationProps) {
  const navigation = useNavigation()
  const { stationId, stationName, stations } = group
  return (
    <>
      <TouchableOpacity
        {...reachable(systemsShown > 0)}
        role="link"
        style={styles.station}
        onPress={() => navigation.navigate('FaultDetail', { stationId })}
      >
        <Image source={pv} style={styles.stationPicture} />
        <Text numberOfLines={1} style={styles.stationName}>
          {stationName}
        </Text>
      </TouchableOpacity>
      {stations.map(({ systemId, systemName, faultContinueSeconds, faultDevicesCount, allDevicesCount }, index) => (
        <TouchableOpacity
          key={systemId}
          {...reachable(index < systemsShown)}
          role="link"
          style={styles.system}
          onPress={() => navigation.navigate('FaultDetail', { stationId, systemId })}
        >
          <View style={styles.systemTexts}>
            <Text numberOfLines={1} style={styles.tag}>
              {systemName}
            </Text>
            <Text style={styles.duration}>
              持续时长<Text style={homeCardStyles.error}> {convertSeconds(faultContinueSeconds)}</Text>
            </Text>
          </View>
          {showsDevices && <DeviceRing count={faultDevicesCount} total={allDevicesCount} />}
        </TouchableOpacity>
      ))}
    </>
  )
}

const styles = StyleSheet.create({
  box: { marginTop: 16 },
  window: { overflow: 'hidden' },
  // Out of the flow, so that it keeps its own height in the smaller window.
  list: { position: 'absolute', top: 0, left: 0, right: 0 },
  station: { flexDirection: 'row', alignItems: 'center', height: STATION_HEIGHT },
  stationPicture: { width: 18, height: 18 },
  stationName: { flex: 1, marginLeft: 6, fontSize: 14, lineHeight: 20, fontWeight: 'bold', color: Colors.txtDark },
  system: { flexDirection: 'row', alignItems: 'center', height: SYSTEM_HEIGHT, paddingLeft: 24 },
  systemTexts: { flex: 1, alignItems: 'flex-start', marginRight: 12 },
  tag: {
    maxWidth: '100%',
    paddingHorizontal: 6,
    borderRadius: 2,
    fontSize: 12,
    lineHeight: 18,
    color: Colors.txtLight,
    backgroundColor: Colors.bgDark,
    overflow: 'hidden',
  },
  duration: { marginTop: 4, fontSize: 12, lineHeight: 18, color: Colors.txtDesc },
  toggle: { marginBottom: -4 },
})
