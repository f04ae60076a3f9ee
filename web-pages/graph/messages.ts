/** A place in the draft of a station, where devices are mounted. */
export interface MountingNode {
  id: string
  name: string
  /** Stands for the inverters below its parent. */
  virtualFlag?: boolean
  mountDeviceCount?: number
  children?: MountingNode[]
}

export interface DeviceFigure {
  label: string
  value: string
  data?: { needJudgeOfflineFlag?: boolean; offlineFlag?: boolean }
}

/** A device of a running station. The root only holds the others together and is not seen. */
export interface DeviceNode {
  id: string
  /** The kind of device at this place. */
  nodeDeviceDisplayName?: string
  deviceThing?: {
    name?: string
    code?: string
    /** Stands behind the code, such as a meter's multiplier. */
    rCoefficient?: string
    rStatus?: { label: string; color: string }
    rRealTimeTagInfos?: DeviceFigure[]
  }
  children?: DeviceNode[]
}

/** The trees that the page draws. Each arrives as the JSON text of a message. */
export interface GraphTrees {
  mounting: MountingNode
  devices: DeviceNode
}
export type GraphKind = keyof GraphTrees

/** What the app hands to the page when it has loaded. */
export interface GraphStart {
  kind: GraphKind
}

/** What the page tells the app. A tap names the node, and the figure's place among those of its device. */
export type GraphBridgeMessage = { type: 'ready' } | { type: 'tap'; id: string; figure?: number }
