import { tile } from './kit/glyph'
import { type Ramp, ramp } from './kit/palette'

const service = (name: string, colors: Ramp) => tile(name, { size: 50, colors })

export default {
  'monthly-report': service('file-chart-column-increasing', ramp.blue),
  'add-users': service('user-round-plus', ramp.teal),
  'station-efficiency': service('chart-no-axes-combined', ramp.sky),
  'generation-assessment': service('target', ramp.amber),
  'devops-log': service('clipboard-check', ramp.teal),
  'alarm-management': service('siren', ramp.red),
  'pf-improve-calculate': service('gauge', ramp.violet),
  'investment-estimation': service('trending-up', ramp.rose),
  'p-billing': service('receipt-japanese-yen', ramp.blue),
  'e-billing': service('receipt-text', ramp.orange),
  'opt-management': service('handshake', ramp.orange),
  'project-management': service('hard-hat', ramp.amber),
  task: service('kanban', ramp.sky),
  'pv-calculation': service('calculator', ramp.green),
  'ess-calculation': service('battery-charging', ramp.teal),
  'my-station': service('solar-panel', ramp.blue),
  'project-collection': service('folder-input', ramp.violet),
  'quick-station-build': service('rocket', ramp.rose),
  'om-duveraveri': service('brain-circuit', ramp.dusk),
  'asset-ledger': service('notebook-tabs', ramp.teal),
  'demand-query': service('search', ramp.sky),
  'project-archive': service('archive', ramp.green),
}
