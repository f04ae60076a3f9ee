import { groups } from '@/services/endpoints/groups'
import type { DevOpsLogRecord } from '@/services/endpoints/tasks.records'
import { answerTo } from '../../http/paging'
import { serve } from '../../http/routes'
import { type Log, logTypes } from '../../world/logs'

const { devOpsLog } = groups['3.0']

const columns = {
  stationId: ({ station }: Log) => station.id,
  stationName: ({ station }: Log) => station.name,
  creator: ({ creator }: Log) => creator,
  devicesInfo: ({ deviceSimpleInfoList = [] }: Log) => deviceSimpleInfoList.map(({ code }) => code),
  resolved: ({ resolved }: Log) => Number(resolved ?? true),
  start_time: ({ startDate }: Log) => startDate,
}

/** Repairs end with or without success; all other work is simply done. */
function outcomeOf({ resolved }: Log) {
  if (resolved === undefined) return '已完成'
  return resolved ? '已解决' : '未解决'
}

const recordOf = (log: Log): DevOpsLogRecord => ({
  id: log.id,
  maintainType: log.maintainType,
  maintainTypeName: logTypes[log.maintainType],
  resolved: log.resolved ?? true,
  resolvedStr: outcomeOf(log),
  creator: log.creator,
  startTime: log.startDate,
  endTime: log.endDate,
})

serve(devOpsLog.getlogList, ({ world, stations, page }) => {
  const found = answerTo(world.logs.of(stations), page, columns)
  return { ...found, dataList: found.dataList.map(recordOf) }
})
