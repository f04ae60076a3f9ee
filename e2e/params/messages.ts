import type { SampleParams } from '../visits'

const params: SampleParams = ({ world, stations }) => {
  const alarm = world.alarms.since(stations).find(({ device }) => device.type === 'Inverter')
  return {
    AlarmDetail: { alarmId: alarm?.id },
    MsDetail: { messageId: alarm?.id },
    SingleDevice: { stationId: alarm?.device.system.station.id, thingCode: alarm?.device.code },
  }
}
export default params
