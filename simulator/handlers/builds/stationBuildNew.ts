import type { QuickBuildStatus } from '@/services/endpoints/builds.records'
import { groups } from '@/services/endpoints/groups'
import { serve } from '../../http/routes'
import type { Entry } from '../../world/quickBuild'
import { buildOf, candidatesFor, entryOf, mount } from './stationBuild'

const { stationBuildNew } = groups['3.0']

serve(stationBuildNew.latestStatus, (call) => call.world.builds.latest(buildOf(call)))

serve(stationBuildNew.show, (call) => call.world.builds.show(buildOf(call), call.number('status') as QuickBuildStatus))

serve(stationBuildNew.processes, (call) =>
  call.world.builds.submit(
    buildOf(call),
    call.number('currStatus') as QuickBuildStatus,
    call.params.commitFlag === true,
    call.params.content as string | undefined,
  ),
)

serve(stationBuildNew.meterConfig, (call) => {
  const { code, type, meterAttribute, attributes } = entryOf(call)
  return { code, type, meterAttribute, meterModel: attributes.MeterModel ?? undefined }
})

serve(stationBuildNew.writeConfig, (call) => {
  const entry = entryOf(call)
  entry.meterAttribute = call.params.meterAttribute === 2 ? 2 : 1
  entry.type = (call.params.type ?? entry.type) as Entry['type']
  entry.isConfigured = true
})

const ofDraft = { ignores: ['draftId'] }
serve(stationBuildNew.getMounts, (call) => candidatesFor(call, 'meters'), ofDraft)
serve(stationBuildNew.updateMounts, (call) => mount(call, 'meters'), ofDraft)
