import { groups } from '@/services/endpoints/groups'
import type { BuildingProject, PeriodCode } from '@/services/endpoints/projects.records'
import { ProjectPeriod } from '@/utils/codes/project'
import type { Call } from '../../http/call'
import { answerTo, matching, pageOf } from '../../http/paging'
import { serve } from '../../http/routes'
import type { Station } from '../../world/stations'
import { phaseOf, phaseWords } from './assets'
import { serviceColumns } from './stationHome'

const { stationProcess, processControl } = groups['2.0']

const projectOf = ({ world: { projects }, stations }: Call, station: Station): BuildingProject => ({
  stationId: station.id,
  stationName: station.name,
  progressCode: projects.periodOf(station).key,
  currentNotice: projects.noticeOf(station),
  hasPermissionFlag: stations.includes(station),
})

serve(stationProcess.index, (call) => {
  const found = matching(call.stations, call.page, {
    statusOfConstruction: (station) => phaseWords[phaseOf(station)],
    periodCode: (station) => call.world.projects.periodOf(station).key,
    ...serviceColumns,
  })
  const { dataList, ...rest } = pageOf(found, call.page)
  return { ...rest, dataList: dataList.map((station) => projectOf(call, station)) }
})

/** All that the tenant has under way, also where the user has nothing to do with it. */
serve(processControl.overviewStations, (call) => {
  const { stations, planned } = call.world
  const open = [...stations.filter((station) => phaseOf(station) !== 'InService'), ...planned]
  const projects = open.map((station) => projectOf(call, station))
  const countOf = (period: PeriodCode) => projects.filter(({ progressCode }) => progressCode === period).length
  return {
    ...answerTo(projects, call.page, {
      periodCode: ({ progressCode }) => progressCode,
      stationName: ({ stationName }) => stationName,
    }),
    ...Object.fromEntries(ProjectPeriod.map(({ key }) => [`${key}Num`, countOf(key)])),
  }
})
