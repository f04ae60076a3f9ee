import { View } from 'react-native'
import { StorageDayCurve } from '@/components/storage/StorageDayCurve'
import type { StorageDeviceCurve, StorageDeviceElectricity } from '@/services/endpoints/storage.records'
import type { Endpoint } from '@/services/endpoints/types'
import { token } from '@/theme/index'
import { StorageEnergyBarsCard } from './StorageEnergyBarsCard'

interface Props {
  endpoints: { curve: Endpoint<StorageDeviceCurve>; electricityData: Endpoint<StorageDeviceElectricity> }
  id: string | number
}

/** How a device is charged and discharged. */
export const StorageDeviceCharts = ({ endpoints: { curve, electricityData }, id }: Props) => (
  <View style={{ marginTop: token.space.large }}>
    <StorageDayCurve endpoint={curve} id={id} />
    <StorageEnergyBarsCard endpoint={electricityData} id={id} />
  </View>
)
