import { groups } from '@/services/endpoints/groups'
import { failure } from '../../http/answers'
import { serve } from '../../http/routes'
import { dateText, dayOf } from '../../world/clock'
import { findDevice } from '../../world/devices'

const { ledger } = groups['3.0']

const attribute = (attributeName: string, attributeValue: string | number, attributeValueName = attributeValue) => ({
  attributeName,
  attributeValue,
  attributeValueName: String(attributeValueName),
})

serve(ledger.inverterLedgerDetail, ({ systems, text }) => {
  const inverter = findDevice(systems, text('inverterId'))
  if (!inverter) throw failure('A0404', '设备不存在')
  const { system, model, maker, ratedPower, since } = inverter
  return {
    stationName: system.station.name,
    model: attribute('型号', model),
    ratedPower: attribute('额定功率', ratedPower, `${ratedPower / 1000}kW`),
    manufacturer: attribute('厂家', maker),
    runningDate: attribute('投产日期', dateText(dayOf(since))),
    warrantyPeriod: attribute('质保期', 5, '5年'),
  }
})
