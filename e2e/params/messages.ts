import type { SampleParams } from '../visits'

const params: SampleParams = ({ world, account, stations }) => {
  const alarm = world.alarms.since(stations).find(({ device }) => device.type === 'Inverter')
  const [notice] = world.notices.of(account, stations, 'alarm')
  const [warning] = world.notices.of(account, stations, 'warning')
  return {
    AlarmDetail: { alarmId: alarm?.id },
    EarlyWarningDetail: { alarmId: warning?.about.id },
    MsDetail: { messageId: alarm?.id },
    MsStationDetail: { stationId: notice?.about.system.station.id, notificationId: notice?.id },
    SingleDevice: { stationId: alarm?.device.system.station.id, thingCode: alarm?.device.code },
  }
}
export default params
