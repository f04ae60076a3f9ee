import type { PvReportContent, TaskContents } from '@/services/endpoints/tasks.records'
import { taskStatus } from '../../../src/utils/codes/taskStatus'
import type { Call } from '../../http/call'
import { round } from '../../http/figures'
import { spanAround } from '../../world/calendar'
import { DAY, dateText, dayOf, type Moment, startOf } from '../../world/clock'
import { capacityOf, type System } from '../../world/stations'
import type { Task } from '../../world/tasks'

const REPAIR = 10
const INSPECTION = 30
const CLEANING = 50
const DAILY_REPORT = 80

/** The typed records, with an address in place of each file's key. */
export function contentsOf(task: Task, call: Call): TaskContents {
  const { taskType, status, created, system } = task
  const usual = status === taskStatus.completed ? usualContents(task) : undefined
  const contents = {
    faultRepairContent: task.faultRepairContent ?? usual?.faultRepairContent,
    regularInspectionContent: task.regularInspectionContent ?? usual?.regularInspectionContent,
    powerStationCleaningContent: task.powerStationCleaningContent ?? usual?.powerStationCleaningContent,
    maintainDailyReportContent:
      task.maintainDailyReportContent ??
      (taskType === DAILY_REPORT ? { pvReportContent: reportFigures(call, [system], created) } : undefined),
  }
  return withAddresses(contents, call) as TaskContents
}

/** The record of finished work when nobody has typed one in. */
function usualContents(task: Task): Pick<Task, keyof TaskContents> | undefined {
  const { taskType, initiateRemark, processRemark, initiateFiles, processFiles } = task
  const photos = [{ groupName: '第1组', beforeList: initiateFiles, afterList: processFiles }]
  if (taskType === REPAIR)
    return {
      faultRepairContent: {
        faultDescription: initiateRemark,
        faultRepairGroupInfos: photos,
        solution: processRemark,
        operationalLostElectricity: '12.5',
        nonOperationalLostElectricity: null,
      },
    }
  if (taskType === INSPECTION)
    return {
      regularInspectionContent: {
        inspectionRecords: ['10', '20', '30', '40', '50', '60', '70', '80'].map((type) =>
          type === '30'
            ? { type, status: 20, description: '桥架盖板松动，已紧固', fileList: processFiles }
            : { type, status: 10 },
        ),
        evaluation: '整体运行良好',
      },
    }
  if (taskType === CLEANING)
    return {
      powerStationCleaningContent: {
        cleaningStartTime: dateText(dayOf(task.received)),
        cleaningEndTime: dateText(dayOf(task.completed)),
        cleaningMethod: 10,
        cleaningProcessRecord: processRemark,
        cleaningGroupInfos: photos,
      },
    }
  return undefined
}

function withAddresses(value: unknown, call: Call): unknown {
  if (Array.isArray(value)) return value.map((entry) => withAddresses(entry, call))
  if (typeof value !== 'object' || value === null) return value
  if ('key' in value && typeof value.key === 'string') return call.file(value.key)
  return Object.fromEntries(Object.entries(value).map(([name, entry]) => [name, withAddresses(entry, call)]))
}

/** What the platform writes into the report of a day. */
export function reportFigures({ world }: Call, systems: readonly System[], moment: Moment): PvReportContent {
  const { energy } = world
  const [system] = systems
  const day = spanAround(dayOf(moment), 'day')
  const until = (kind: 'month' | 'year') => ({ from: spanAround(dayOf(moment), kind).from, to: day.to })
  const generated = (span: { from: Moment; to: Moment }) => round(energy.read('generation', systems, span))
  const [month, planned] = [
    generated(until('month')),
    round(energy.read('guaranteed', systems, spanAround(dayOf(moment), 'month'))),
  ]
  const capacity = capacityOf(systems, 'DistributedPV')
  return {
    weather: system && skies[energy.sky.weather(system.station.place, startOf(dayOf(moment)) + DAY / 2)],
    dailyE: generated(day),
    monthlyEHours: capacity ? round(month / capacity) : 0,
    monthlyE: month,
    monthlyPlannedE: planned,
    monthlyCompletionRate: planned ? round(month / planned, 4) : null,
    yearlyE: generated(until('year')),
    monthlyPowerLoss: round(0.004 * month),
    monthlyNonMaintenancePowerLoss: round(0.002 * month),
  }
}

const skies: Readonly<Record<number, string>> = { 100: '晴', 101: '多云', 104: '阴', 305: '小雨' }
