import type { ContractListItem, PriceCategory, StoredContract } from './contracts.records'
import type { DeliveredMatter, MainMatter, ProjectFile, PublishedDocument } from './documents.records'
import type { PageResult } from './paging'
import type { MilestoneItem, TenantProjects } from './projects.records'
import type { PeriodTime } from './schedule.records'
import type { TemplateAttribute } from './templates.records'
import { adding, del, get, post, put } from './types'

/** Construction progress. */
export const processControl = {
  prefix: '/api/process-control',
  subMatterDetails: get<{ mainMatterInfoList?: DeliveredMatter[] }>(
    'project/sub_matter_details/{station_id}/{period_id}',
  ),
  unComplete: get<{ mainMatterList?: MainMatter[] }>('project/un_complete/{station_id}/{period_id}'),
  uploadpic: post<PublishedDocument>('progress/sub/finish'),
  fileUrl: post<{ dataList?: ProjectFile[] }>('progress/file_url'),
  periodTime: get<{ dataList?: PeriodTime[] }>('progress/period_time/{thing_id}'),
  expectTime: post('progress/expect_time/{thing_id}'),
  finishTime: post('progress/finish_time/{thing_id}'),
  allStationProcess: get('project/under_tenant/all_station'),
  milepost: get<{ dataList?: MilestoneItem[] }>('progress/milepost/{thingId}'),
  overviewStations: post<TenantProjects>('project/under_tenant/all_station/page'),
}

/** Project collections: price-template categories, tenants, thing-template attributes. */
export const projectCollections = {
  prefix: '/api/varn-tavio-app',
  index: post<PageResult<PriceCategory>>('v1/project_collections/electricity_price_templates/categories/page'),
  tenants: adding(post<{ tenantId?: string | number }>('v1/project_collections/tenants')),
  attributes: get<{ dataList?: TemplateAttribute[] }>(
    'v1/project_collections/thing_templates/{template_code}/attributes',
  ),
}

/** Asset contracts. */
export const constract = {
  prefix: '/api',
  list: post<PageResult<ContractListItem>>('manager/contracts/page'),
  create: adding(post('varn-tavio-app/v3/contracts')),
  show: get<StoredContract>('varn-tavio-app/v3/contracts/{id}'),
  /** The contract's `id` stands in the body, too. */
  update: put('varn-tavio-app/v3/contracts/{contractId}'),
  exist: get<boolean>('manager/contracts/exist_same_value'),
  delete: del('manager/contracts/{id}'),
  getInvestType: get('varn-tavio-app/v2/contracts/invest_type'),
}

/** Thing templates and the user's things. */
export const thingTemplate = {
  prefix: '/api/voroza',
  attributes: get<{ dataList?: TemplateAttribute[] }>('thing_templates/{code}/attributes'),
  getThingsByUser: get('things/template_type_code/user'),
}

/** Topology of a thing: instant copy, drafts, added things. */
export const topology = {
  prefix: '/api/voroza/topologies',
  create: post('{thingId}/instant'),
  delete: del('{thingId}/all'),
  submit: post('{thingId}/drafts'),
  addSingle: post('{thingId}/instant/{nodeId}/things/single'),
  addMultiple: post('{thingId}/instant/{parentNodeId}/things/multiple'),
}
