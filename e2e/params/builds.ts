import type { SampleParams } from '../visits'

const params: SampleParams = ({ world, stations }) => {
  const build = world.builds.of(stations).find(({ status }) => status === 20)
  const meter = build?.entries.find(({ templateCode }) => templateCode === 'ElectricMeter')
  const ofMeter = { stationId: build?.station.id, id: meter?.id }
  return {
    StationBuildCycle: { id: build?.station.id, name: build?.station.name },
    DeviceScan: { deviceType: 2, inverterInfo: { open: true } },
    ScanContent: { deviceType: 2, inverterInfo: { open: true }, content: 'LM110K2024060001' },
    MeterConfigure: ofMeter,
    MeterData: ofMeter,
  }
}
export default params
