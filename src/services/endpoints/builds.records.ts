/** 10 not begun, 20 device entry, 30 topology, 40 mounting, 50 data check, 0 finished. */
export type QuickBuildStatus = 0 | 10 | 20 | 30 | 40 | 50

type Id = string | number

export interface QuickBuildProject {
  id: Id
  stationId: Id
  stationName?: string
  contractCode?: string
  ownerTenantName?: string
  /** The furthest step that the build has reached. */
  latestStatus?: QuickBuildStatus
  /** Made with an older version of the platform. */
  isHistoryData?: boolean
}

/** One step of a build. */
export interface BuildCycle {
  /** The furthest step that the build has reached. */
  latestStatus: QuickBuildStatus
  /** The step that the content belongs to. */
  currStatus: QuickBuildStatus
  /** False: the step that was asked for cannot be shown. */
  allowVisitFlag: boolean
  /** The step was committed before. */
  finishFlag: boolean
  /** A `BuildContent` as JSON. */
  content: string | null
}

export interface DeviceEntry {
  id: Id
  name?: string
  /** The serial number. */
  code?: string
  templateCode?: 'Inverter' | 'ElectricMeter' | 'DataCollector'
  /** Neither flag stands at a device that needs no such thing. */
  configureWriteFlag?: boolean
  dataCheckFlag?: boolean
}

export interface EnteredDevices {
  inverters?: DeviceEntry[]
  /** Meters and data collectors. */
  electricMeters?: DeviceEntry[]
}

/** A transformer, by the kind of its meter. */
export interface Transformer {
  electricMeterType: 'grid' | 'load'
  gridCabinetCount: number
}

export interface TopologyDraft {
  transformers?: Transformer[]
  /** Meters of grid cabinets. */
  generateElectricMeterCount?: number
  gridElectricMeterCount?: number
  loadElectricMeterCount?: number
  inverterCount?: number
  backupMeterCount?: number
}

export interface DraftNode {
  id: Id
  /** The root names itself. */
  parentId?: Id
  name?: string
  isLeaf?: boolean
  /** The group of inverters below its parent: they are asked for and saved under the parent's id. */
  virtualFlag?: boolean
  mountDeviceCount?: number
  leafDraftNodeInfos?: DraftNode[]
}

export interface MountingDraft {
  deviceMountInfos?: {
    type?: 'Inverter' | 'ElectricMeter' | 'BackupElectricMeter'
    mountedCount?: number
    inputCount?: number
  }[]
  topologyDraftInfo?: { id?: Id; draftNodeInfo?: DraftNode }
}

export interface Finding {
  /** Of the device that it is about. */
  sn?: string
  desc?: string
  level?: 'normal' | 'abnormal' | 'error'
}

export interface DataCheckReport {
  isChecking?: boolean
  isOk?: boolean
  detailList?: Finding[]
}

/** What the steps of a build hold; each step has its own part. */
export interface BuildContent extends EnteredDevices, TopologyDraft, MountingDraft, DataCheckReport {}

export interface MountDevice {
  id: Id
  /** The serial number. */
  code?: string
  typeName?: string
  templateCode?: string
  /** Of a meter: 1 main, 2 auxiliary. */
  meterAttribute?: number
}

export interface MountCandidates {
  allowMountAllThings?: MountDevice[]
  mountedThings?: MountDevice[]
}

export type MeterType = 'OutletGatewayMeter' | 'AccessFeederListMeter' | 'LoadMeter'

export interface MeterConfig {
  /** The serial number. */
  code?: string
  type?: MeterType
  /** 1 main, 2 auxiliary. */
  meterAttribute?: number
  /** With "_" where its maker writes "-". */
  meterModel?: string
}
