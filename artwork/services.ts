import { type EmblemName, emblem } from './kit/emblem'

const service = (name: EmblemName) => emblem(name, 50)

export default {
  'monthly-report': service('report'),
  'add-users': service('newUser'),
  'station-efficiency': service('analysis'),
  'generation-assessment': service('target'),
  'devops-log': service('task'),
  'alarm-management': service('siren'),
  'pf-improve-calculate': service('gauge'),
  'investment-estimation': service('returns'),
  'p-billing': service('receipt'),
  'e-billing': service('wallet'),
  'opt-management': service('briefcase'),
  'project-management': service('helmet'),
  task: service('board'),
  'pv-calculation': service('panelCalculator'),
  'ess-calculation': service('batteryCalculator'),
  'my-station': service('station'),
  'project-collection': service('folderIn'),
  'quick-station-build': service('rocket'),
  'om-duveraveri': service('brain'),
  'asset-ledger': service('ledger'),
  'demand-query': service('demand'),
  'project-archive': service('archive'),
}
