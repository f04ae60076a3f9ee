import { useNavigation } from '@react-navigation/native'

interface DeviceFilter {
  deviceStatus?: readonly number[]
  deviceType?: readonly string[]
}

/** Leads to the list of all devices, filtered or not. */
export function useOpenDevices() {
  const navigation = useNavigation()
  return ({ deviceStatus, deviceType }: DeviceFilter = {}) =>
    navigation.navigate('StationsPage', {
      activeTab: 'device',
      deviceStatus,
      deviceType,
      // Makes the list filter again when it is open already.
      deviceRandomKey: Math.random(),
    })
}
