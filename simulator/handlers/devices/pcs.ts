import { groups } from '@/services/endpoints/groups'
import { round } from '../../http/figures'
import { serve } from '../../http/routes'
import { findDevice } from '../../world/devices'
import { alarmsOf, curveOf, electricityOf, energyToday, powerNow, storageDevice, storageStatus } from './storageDevice'

const { pcs } = groups['3.0']

/** V between the phases of a works' grid. */
const GRID = 400

serve(pcs.details, (call) => {
  const converter = storageDevice(call, 'Store_PCS')
  const { system, ratedPower } = converter
  const power = powerNow(call, converter)
  const { charge, discharge } = energyToday(call, converter)
  return {
    name: converter.name,
    deviceCode: converter.code,
    deviceStatus: storageStatus(call)(converter),
    eleStoringEquipmentName: findDevice([system], converter.parent ?? '')?.name,
    manufacturer: converter.maker,
    ratedPower: ratedPower / 1000,
    ratedCurrent: round(ratedPower / GRID / Math.sqrt(3)),
    ratedVoltage: GRID,
    stationName: system.station.name,
    systemName: system.name,
    activePower: power,
    internalTemperature: round(31 + (16 * Math.abs(power)) / ratedPower),
    chargeCapacity: charge,
    dischargeCapacity: discharge,
  }
})

serve(pcs.alarms, (call) => alarmsOf(call, storageDevice(call, 'Store_PCS')))
serve(pcs.curve, (call) => curveOf(call, storageDevice(call, 'Store_PCS')))
serve(pcs.electricityData, (call) => electricityOf(call, storageDevice(call, 'Store_PCS')))
