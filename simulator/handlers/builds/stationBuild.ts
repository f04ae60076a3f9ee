import type { MountCandidates } from '@/services/endpoints/builds.records'
import { groups } from '@/services/endpoints/groups'
import { codes, failure } from '../../http/answers'
import type { Call } from '../../http/call'
import { answerTo } from '../../http/paging'
import { serve } from '../../http/routes'
import { type Build, type Entry, meterNames } from '../../world/quickBuild'

const { stationBuild } = groups['3.0']

serve(stationBuild.index, (call) => {
  const { world, stations, page } = call
  const { dataList, ...rest } = answerTo(world.builds.of(stations), page, {
    contractCode: ({ station }) => world.contracts.codeOf(station),
    stationName: ({ station }) => station.name,
  })
  return {
    ...rest,
    dataList: dataList.map(({ station, status, isHistory }) => ({
      id: `B${station.id}`,
      stationId: station.id,
      stationName: station.name,
      contractCode: world.contracts.codeOf(station),
      ownerTenantName: station.owner,
      latestStatus: status,
      isHistoryData: isHistory,
    })),
  }
})

/** The build of the station whose id stands in a parameter. */
export function buildOf(call: Call, name = 'stationId'): Build {
  const build = call.world.builds.of(call.stations).find(({ station }) => station.id === call.text(name))
  if (!build) throw failure('A0404', '建站流程不存在')
  return build
}

export function entryOf(call: Call): Entry {
  const entry = buildOf(call).entries.find(({ id }) => id === call.text('id'))
  if (!entry) throw failure('A0404', '设备不存在')
  return entry
}

interface Thing {
  code: string
  templateCode: Entry['templateCode']
  attributeValues?: { attributeCode: string; attributeValue: string | null }[]
}

serve(stationBuild.batch, (call) => {
  const things = call.list('things') as Thing[]
  if (things.length === 0) throw failure(codes.refused, '设备不能为空')
  const taken = call.world.builds.enter(
    buildOf(call),
    things.map(({ code, templateCode, attributeValues = [] }) => ({
      code,
      templateCode,
      attributes: Object.fromEntries(
        attributeValues.map(({ attributeCode, attributeValue }) => [attributeCode, attributeValue]),
      ),
    })),
  )
  if (taken) throw failure(codes.refused, `设备${taken}已录入，请勿重复录入`)
})

serve(stationBuild.delete, (call) => call.world.builds.remove(buildOf(call), entryOf(call).id))

serve(stationBuild.dataCheck, (call) => {
  entryOf(call).isChecked = true
})

serve(stationBuild.requestAudit, (call) => call.world.builds.requestAudit(buildOf(call, 'id')))

const asMounted = ({ id, code, templateCode, type, meterAttribute }: Entry) => ({
  id,
  code,
  templateCode,
  ...(templateCode !== 'Inverter' && { meterAttribute, typeName: type && meterNames[type] }),
})

/** What may hang on the node of a draft and what does. */
export function candidatesFor(call: Call, kind: keyof Build['mounts']): MountCandidates {
  const { allowed, mounted } = call.world.builds.candidates(buildOf(call), call.text('draftNodeId'), kind)
  return { allowMountAllThings: allowed.map(asMounted), mountedThings: mounted.map(asMounted) }
}

export const mount = (call: Call, kind: keyof Build['mounts']) =>
  call.world.builds.mount(buildOf(call), call.text('draftNodeId'), kind, call.list('idList').map(String))

const ofDraft = { ignores: ['draftId'] }
serve(stationBuild.getChildren, (call) => candidatesFor(call, 'inverters'), ofDraft)
serve(stationBuild.updateChildren, (call) => mount(call, 'inverters'), ofDraft)
