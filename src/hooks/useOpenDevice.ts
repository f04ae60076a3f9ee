import { DEVICE_CODE_ENUM } from '@/utils/codes/device'
import { useNavigate } from './useNavigate'

const { Inverter, EnvironmentalTester, EleStoringEquipment, StoreBMS, StorePCS } = DEVICE_CODE_ENUM

const detailTypes: Readonly<Record<string, string>> = {
  [Inverter]: 'inverter',
  [EnvironmentalTester]: 'environmental',
}
const storageTypes: readonly string[] = [EleStoringEquipment, StoreBMS, StorePCS]

interface KnownDevice {
  type?: string
  /** The serial number. */
  code?: string
  id?: string | number
}

/** Finds for a device the way to its page, if its kind has one. */
export function useDevicePage() {
  const navigate = useNavigate()
  return ({ type = '', code, id }: KnownDevice) => {
    const deviceType = detailTypes[type]
    if (deviceType && code) return () => navigate('DeviceDetail', { deviceType, code, deviceId: id })
    if (storageTypes.includes(type) && id) return () => navigate('EnergyStoreDeviceDetail', { type, id })
    return undefined
  }
}

/** Leads to the page of a device, if its kind has one. */
export const useOpenDevice = (device: KnownDevice) => useDevicePage()(device)
