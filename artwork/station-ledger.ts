import { emblem } from './kit/emblem'

/** Before a kind of devices. */
export default {
  'component-material': emblem('pv', 20),
  'inverter-brand': emblem('inverter', 20),
  'auxiliary-device': emblem('weatherStation', 20),
  'pcs-brand': emblem('converter', 20),
  cabinet: emblem('cabinet', 20),
  'battery-stack': emblem('battery', 20),
  'store-bms': emblem('batteryCluster', 20),
}
