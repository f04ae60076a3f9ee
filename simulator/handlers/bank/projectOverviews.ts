import { groups } from '@/services/endpoints/groups'
import { failure } from '../../http/answers'
import type { Call } from '../../http/call'
import { serve } from '../../http/routes'
import { type Clock, DAY, dateText, dayOf, momentAt } from '../../world/clock'
import { deviceCount, deviceKinds } from '../../world/devices'
import { samples } from '../../world/files'
import { panelMakers, panelsOf } from '../../world/ledger'
import { inTurn } from '../../world/random'
import { pvOf, type Station } from '../../world/stations'

const { financialBanks } = groups['2.0']

/** The project that a call is about. */
export function loanIn({ world, account, text }: Call) {
  const loan = world.loansOf(account).find(({ id }) => id === text('id'))
  if (!loan) throw failure('A0404', '项目不存在')
  return loan
}

/** Days from the decision to the contracts, and to the money. */
const CONTRACT = 3
const PAYMENT = 6

serve(financialBanks.approveOverview, (call) => {
  const { stage, decided, amount } = loanIn(call)
  // All that is told has happened, however soon it came.
  const dayAfter = (days: number) =>
    decided ? dateText(dayOf(Math.min(decided + days * DAY, call.world.clock.now()))) : undefined
  const approval = { approveDate: dayAfter(0), approveAmount: decided ? amount : 0 }
  if (!['building', 'onGrid', 'finished'].includes(stage)) return { ...approval, loanAmount: 0 }
  return {
    ...approval,
    contractDate: dayAfter(CONTRACT),
    salesContractUrl: call.file(samples.document).url,
    tripartiteContractUrl: call.file(samples.scannedInvoice).url,
    loanDate: dayAfter(PAYMENT),
    loanAmount: amount,
  }
})

function orderOf(station: Station) {
  const systems = pvOf(station.systems)
  const sum = (count: (system: (typeof systems)[number]) => number) =>
    systems.reduce((total, system) => total + count(system), 0)
  const [maker, model] = inTurn(deviceKinds.Inverter.models, station.index)
  return {
    inverterOrderInfo: `${maker} ${model} × ${sum((system) => deviceCount(system, 'Inverter'))}台`,
    componentOrderInfo: `${inTurn(panelMakers, station.index)} 550W × ${sum(panelsOf)}块`,
  }
}

/** Days of construction up to now, or to the start of operation. */
function buildingDays({ systems }: Station, startDate: string, clock: Clock) {
  const last = Math.min(clock.now(), ...systems.map(({ since }) => since))
  return dayOf(last) - dayOf(momentAt(`${startDate} 00:00:00`))
}

serve(financialBanks.overviewBuilding, (call) => {
  const { station } = loanIn(call)
  const { projects, clock } = call.world
  const documents = projects.mattersOf(station).flatMap(({ subMatters }) => subMatters)
  const find = (code: string) => documents.find((document) => document.code === code && document.fileKeys.length > 0)
  const startDate = find('projectScheduleTable')?.businessDate
  const purchase = find('componentInstallTechnicalDisclosure')
  const acceptance = find('completionInspectCertificate')
  const delivery = find('dataDebugging')
  const report = acceptance?.fileKeys.at(-1)
  return {
    startDate,
    buildingDays: startDate && buildingDays(station, startDate, clock),
    payDeviceDate: purchase?.businessDate,
    ...(purchase && orderOf(station)),
    hasChecked: acceptance !== undefined,
    checkDate: acceptance?.businessDate,
    checkFileUrl: report && call.file(report).url,
    hasFinalPay: delivery !== undefined,
    warrantyDate: delivery?.businessDate,
    warrantyValidTime: delivery && '24个月',
  }
})
