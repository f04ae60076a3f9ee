import ledgerCamera from '@/assets/img/asset-ledger/icon-cameras.png'
import ledgerDataCollector from '@/assets/img/asset-ledger/icon-dataCollector.png'
import ledgerElectricMeter from '@/assets/img/asset-ledger/icon-electricMeters.png'
import ledgerEnvironmentalTester from '@/assets/img/asset-ledger/icon-environmentalTesters.png'
import ledgerInverter from '@/assets/img/asset-ledger/icon-inverter.png'
import camera from '@/assets/img/device/icon-camera.png'
import eleStoringEquipment from '@/assets/img/device/icon-eleStoringEquipment.png'
import environmentalTester from '@/assets/img/device/icon-environmentalTesters.png'
import inverter from '@/assets/img/device/icon-inverter.png'
import storeBMS from '@/assets/img/device/icon-storeBMS.png'
import storePCS from '@/assets/img/device/icon-storePCS.png'
import terminalCollector from '@/assets/img/device/icon-terminalCollector.png'
import { MISSING } from '../number'

export enum DEVICE_CODE_ENUM {
  Inverter = 'Inverter',
  TerminalCollector = 'TerminalCollector',
  ElectricMeter = 'ElectricMeter',
  DataCollector = 'DataCollector',
  EnvironmentalTester = 'EnvironmentalTester',
  Camera = 'Camera',
  StoreBMS = 'Store_BMS',
  StorePCS = 'Store_PCS',
  EleStoringEquipment = 'EleStoringEquipment',
  BatteryStack = 'Battery_Stack',
}

interface DeviceKind {
  name: string
  /** In the asset ledger. */
  icon?: number
  /** In device lists, cards and messages. */
  listIcon?: number
}

export const DEVICE_CODE_MAP: Readonly<Record<string, DeviceKind>> = {
  [DEVICE_CODE_ENUM.Inverter]: { name: '逆变器', icon: ledgerInverter, listIcon: inverter },
  [DEVICE_CODE_ENUM.BatteryStack]: { name: '电池堆' },
  [DEVICE_CODE_ENUM.Camera]: { name: '摄像头', icon: ledgerCamera, listIcon: camera },
  [DEVICE_CODE_ENUM.EleStoringEquipment]: { name: '储能一体柜', listIcon: eleStoringEquipment },
  [DEVICE_CODE_ENUM.EnvironmentalTester]: {
    name: '环测仪',
    icon: ledgerEnvironmentalTester,
    listIcon: environmentalTester,
  },
  [DEVICE_CODE_ENUM.StoreBMS]: { name: '电池簇', listIcon: storeBMS },
  [DEVICE_CODE_ENUM.StorePCS]: { name: '储能变流器', listIcon: storePCS },
  [DEVICE_CODE_ENUM.TerminalCollector]: { name: '智能终端采集器', listIcon: terminalCollector },
  [DEVICE_CODE_ENUM.DataCollector]: { name: '智能终端采集器', icon: ledgerDataCollector },
  [DEVICE_CODE_ENUM.ElectricMeter]: { name: '智能终端采集器', icon: ledgerElectricMeter },
}

/** Work strategies of energy storage. */
export enum StrategyEnum {
  DEMANDENABLE = 'DemandEnable',
  BACKUPMODEENABLE = 'BackupModeEnable',
  ECOMODEENABLE = 'ECOModeEnable',
  POWERLIMITENABLE = 'PowerLimitEnable',
  EXPANSIONENABLE = 'ExpansionEnable',
  LOADEXPANSIONENABLE = 'LoadExpansionEnable',
  MAINTENANCEENABLE = 'MaintenanceEnable',
  INTELLIGENTENABLE = 'IntelligentEnable',
  REMOTEADJUSTENABLE = 'RemoteAdjustEnable',
  SELFSUPPLYENABLED = 'SelfSupplyEnabled',
}

export const strategyMap: Readonly<Record<string, string>> = {
  [StrategyEnum.DEMANDENABLE]: '削峰模式、需量模式',
  [StrategyEnum.BACKUPMODEENABLE]: '备用电源模式',
  [StrategyEnum.ECOMODEENABLE]: '定时模式 峰谷套利模式',
  [StrategyEnum.POWERLIMITENABLE]: '限电模式',
  [StrategyEnum.EXPANSIONENABLE]: '变压器扩容模式',
  [StrategyEnum.LOADEXPANSIONENABLE]: '负载扩容模式',
  [StrategyEnum.MAINTENANCEENABLE]: '电压维持模式',
  [StrategyEnum.INTELLIGENTENABLE]: '综合智能模式',
  [StrategyEnum.REMOTEADJUSTENABLE]: '远程调节模式',
  [StrategyEnum.SELFSUPPLYENABLED]: '自发自用模式',
}

/** The same strategies as the pages of storage devices and bills name them. */
export const codeToChineseMap: Readonly<Record<string, string>> = {
  ...strategyMap,
  [StrategyEnum.DEMANDENABLE]: '需量模式',
  [StrategyEnum.BACKUPMODEENABLE]: '备电模式',
  [StrategyEnum.ECOMODEENABLE]: '峰谷套利模式',
}

/** The strategies that a cabinet works by: the platform sends one flag or several. */
export function strategyNames(workMode?: string | readonly string[] | null): string {
  const names = Array.isArray(workMode)
    ? workMode.map((flag) => codeToChineseMap[flag] ?? '').join(',')
    : codeToChineseMap[String(workMode)]
  return names || MISSING
}
