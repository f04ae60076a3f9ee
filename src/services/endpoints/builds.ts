import type { BuildCycle, MeterConfig, MountCandidates, QuickBuildProject } from './builds.records'
import type { PageResult } from './paging'
import { adding, del, get, post, put } from './types'

/** Quick station build. What version 6 has too is called there. */
export const stationBuild = {
  prefix: '/api/varn-tavio-app/v1',
  batch: adding(post('quick_stations/{stationId}/devices/batch')),
  writeConfig: post('quick_stations/{stationId}/devices/electricity_meters/write_config'),
  delete: del('quick_stations/{stationId}/devices/{id}'),
  requestAudit: get('quick_stations/audit/request/{id}'),
  index: post<PageResult<QuickBuildProject>>('quick_stations/processes/page'),
  processes: post('quick_stations/{stationId}/processes'),
  latestStatus: get('quick_stations/{stationId}/processes/latestStatus'),
  show: get('quick_stations/{stationId}/processes/status/{status}'),
  meterConfig: get('quick_stations/{stationId}/devices/electricity_meters/{id}'),
  dataCheck: post('quick_stations/{stationId}/devices/electricity_meters/data_check/{id}'),
  getMounts: get('quick_stations/{stationId}/device_mounts/drafts/{draftId}/draft_node/{draftNodeId}/curr/mounts'),
  updateMounts: put('quick_stations/{stationId}/device_mounts/drafts/{draftId}/draft_node/{draftNodeId}/curr/mounts'),
  getChildren: get<MountCandidates>(
    'quick_stations/{stationId}/device_mounts/drafts/{draftId}/draft_node/{draftNodeId}/leaf/mounts',
  ),
  updateChildren: put('quick_stations/{stationId}/device_mounts/drafts/{draftId}/draft_node/{draftNodeId}/leaf/mounts'),
}

/** Quick station build, version 6. */
export const stationBuildNew = {
  prefix: '/api/varn-tavio-app/v6/',
  writeConfig: post('quick_stations/{stationId}/devices/electricity_meters/write_config'),
  meterConfig: get<MeterConfig>('quick_stations/{stationId}/devices/electricity_meters/{id}'),
  getMounts: get<MountCandidates>(
    'quick_stations/{stationId}/device_mounts/drafts/{draftId}/draft_node/{draftNodeId}/curr/mounts',
  ),
  updateMounts: put('quick_stations/{stationId}/device_mounts/drafts/{draftId}/draft_node/{draftNodeId}/curr/mounts'),
  processes: post<BuildCycle>('quick_stations/{stationId}/processes'),
  show: get<BuildCycle>('quick_stations/{stationId}/processes/status/{status}'),
  latestStatus: get<BuildCycle>('quick_stations/{stationId}/processes/latestStatus'),
}
