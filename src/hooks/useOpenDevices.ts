import { useNavigation } from '@react-navigation/native'

interface DeviceFilter {
  deviceStatus?: readonly number[]
  deviceType?: readonly string[]
}

/** Leads to the list of all devices, filtered or not. */
export function useOpenDevices() {
  const navigation = useNavigation()
  return ({ deviceStatus, deviceType }: DeviceFilter = {}) =>
    navigation.navigate(
      'StationsPage',
      // The number makes the list begin anew when it is open already.
      { activeTab: 'device', deviceStatus, deviceType, deviceRandomKey: Math.random() },
      { merge: false },
    )
}
