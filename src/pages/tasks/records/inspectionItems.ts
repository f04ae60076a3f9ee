import type { TaskFormState } from '../form/taskForm'

export interface InspectionItem {
  key: string
  label: string
  /** Above what was found there. */
  innerText: string
}

/** What is inspected at a station that feeds in at high voltage. */
export const highETabs: readonly InspectionItem[] = [
  { key: '10', label: '组件巡检', innerText: '组件情况' },
  { key: '20', label: '逆变器巡检', innerText: '设备情况' },
  { key: '30', label: '桥架巡检', innerText: '桥架情况' },
  { key: '40', label: '支架巡检', innerText: '支架情况' },
  { key: '50', label: '并网柜巡检', innerText: '并网柜情况' },
  { key: '60', label: '一次设备', innerText: '一次设备巡检情况' },
  { key: '70', label: '二次设备', innerText: '二次设备巡检情况' },
  { key: '80', label: '其他相关', innerText: '其他相关设备情况' },
]

/** … and at all others. */
export const lowETabs = highETabs.filter(({ key }) => key !== '60' && key !== '70')

export const itemsOf = ({ highVoltageFlag }: Pick<TaskFormState, 'highVoltageFlag'>) =>
  highVoltageFlag ? highETabs : lowETabs

// biome-ignore lint/performance/useDomNodeTextContent: it is no node of a page
export const findingAt = (item: InspectionItem) => item.innerText

export const ABNORMAL = 20

export const inspectionStatuses = [
  { value: 10, label: '正常' },
  { value: ABNORMAL, label: '异常' },
]
