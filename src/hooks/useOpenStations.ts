import { useNavigation } from '@react-navigation/native'

/** Leads to the list of all stations, or with the given statuses chosen in it. */
export function useOpenStations() {
  const navigation = useNavigation()
  return (stationStatus?: readonly number[]) =>
    navigation.navigate(
      'StationsPage',
      // The number makes the list begin anew when it is open already.
      { activeTab: 'station', stationStatus, stationRandomKey: Math.random() },
      { merge: false },
    )
}
