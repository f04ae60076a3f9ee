import { groups } from '@/services/endpoints/groups'
import type { DevOpsLogRecord } from '@/services/endpoints/tasks.records'
import { codes, failure } from '../../http/answers'
import type { Call } from '../../http/call'
import { answerTo } from '../../http/paging'
import { serve } from '../../http/routes'
import { monthText } from '../../world/clock'
import { allDevicesOf } from '../../world/devices'
import { type Log, type LogForm, logTypes } from '../../world/logs'

const { devOpsLog, devOpsBriefly } = groups['3.0']

const columns = {
  stationId: ({ station }: Log) => station.id,
  maintainType: ({ maintainType }: Log) => maintainType,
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

export const recordOf = (log: Log): DevOpsLogRecord => ({
  id: log.id,
  stationId: log.station.id,
  stationName: log.station.name,
  maintainType: log.maintainType,
  maintainTypeName: logTypes[log.maintainType],
  resolved: log.resolved ?? true,
  resolvedStr: outcomeOf(log),
  resolvedDesc: log.resolvedDesc,
  maintainDesc: log.maintainDesc,
  creator: log.creator,
  startTime: log.startDate,
  endTime: log.endDate,
  pictureKeyList: log.pictureKeyList,
  deviceSimpleInfoList: log.deviceSimpleInfoList,
})

serve(devOpsLog.getlogList, ({ world, stations, page }) => {
  const found = answerTo(world.logs.of(stations), page, columns)
  return { ...found, dataList: found.dataList.map(recordOf) }
})

/** The kinds that the month's summary tells apart. */
const kinds = {
  troubleShootingCount: [100, 110],
  deviceCleanCount: [300],
  regularCheckCount: [400, 410],
  deviceReplaceCount: [200],
  othersCount: [500],
}

// The O&M dashboard reads the same address.
serve(devOpsBriefly.statistics, ({ world, stations }) => {
  const month = monthText(world.clock.today())
  const done = world.logs
    .of(stations)
    .filter(({ resolved, endDate }) => resolved !== false && endDate?.startsWith(month) === true)
  const counts = Object.entries(kinds).map(([kind, types]) => [
    kind,
    done.filter(({ maintainType }) => types.includes(maintainType)).length,
  ])
  return { showCard: stations.length > 0, ...Object.fromEntries(counts) }
})

serve(devOpsLog.getSceneMaintainType, () => ({
  dataList: Object.entries(logTypes).map(([value, name]) => ({ name, value })),
}))

serve(devOpsLog.getSceneMaintainStations, ({ stations, text }) => ({
  dataList: stations
    .filter(({ name }) => name.includes(text('name')))
    .map(({ id, name }) => ({ id, name, code: `S${id}` })),
}))

serve(devOpsLog.getsceneMaintainDevices, ({ station }) => ({
  dataList: station('id')
    .systems.flatMap(allDevicesOf)
    .map(({ id, code, name }) => ({ id, code, name })),
}))

serve(devOpsLog.getKeyUrl, ({ list, file }) => ({
  dataList: list('codes')
    .map((key) => file(String(key)))
    .map(({ fileKey, url }) => ({ fileKey, url })),
}))

const formOf = ({ text }: Call) => JSON.parse(text('reqJson')) as Partial<LogForm> & Record<string, string>

const picturesOf = ({ world, uploads }: Call) => uploads.map((upload) => world.uploads.keep(upload))

serve(devOpsLog.addSceneMaintain, (call) => {
  const { stationId, stationName: _, stationCode: __, ...form } = formOf(call)
  const station = call.stations.find(({ id }) => id === stationId)
  const { maintainType, startDate, maintainDesc } = form
  if (!station || !maintainType || !startDate || !maintainDesc) throw failure(codes.refused, '请检查必填项')
  const whole = { ...form, maintainType, startDate, maintainDesc, pictureKeyList: picturesOf(call) }
  call.world.logs.add(call.account.name, station, whole)
})

/** Only who wrote a record can change it. */
function ownLog({ world, stations, account }: Call, id: string) {
  const log = world.logs.of(stations).find((one) => one.id === id)
  if (!log) throw failure(codes.refused, '日志不存在或已删除')
  if (log.creator !== account.name) throw failure(codes.refused, '只有负责人可以修改日志')
  return log
}

serve(devOpsLog.modifySceneMaintain, (call) => {
  const { id = '', ...form } = formOf(call)
  call.world.logs.change(ownLog(call, String(id)), form, picturesOf(call))
})

serve(devOpsLog.deleteSceneMaintain, (call) => {
  call.world.logs.delete(ownLog(call, call.text('id')).id)
})
