import { useNavigate } from '@/hooks/useNavigate'
import type { FaultDevice } from '@/services/endpoints/devices.records'
import { DEVICE_CODE_ENUM } from '@/utils/codes/device'

const { Inverter, EnvironmentalTester, EleStoringEquipment, StoreBMS, StorePCS } = DEVICE_CODE_ENUM

const detailTypes: Readonly<Record<string, string>> = {
  [Inverter]: 'inverter',
  [EnvironmentalTester]: 'environmental',
}
const storageTypes: readonly string[] = [EleStoringEquipment, StoreBMS, StorePCS]

/** Leads to the page of a device, if its kind has one. */
export function useOpenDevice({ deviceTemplateCode = '', deviceCode: code, deviceId }: FaultDevice) {
  const navigate = useNavigate()
  const deviceType = detailTypes[deviceTemplateCode]
  if (deviceType && code) return () => navigate('DeviceDetail', { deviceType, code, deviceId })
  if (storageTypes.includes(deviceTemplateCode) && deviceId)
    return () => navigate('EnergyStoreDeviceDetail', { type: deviceTemplateCode, id: deviceId })
  return undefined
}
