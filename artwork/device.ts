import { type EmblemName, emblem } from './kit/emblem'

const device = (name: EmblemName) => emblem(name, 24)

export default {
  'icon-inverter': device('inverter'),
  'icon-camera': device('camera'),
  'icon-eleStoringEquipment': device('cabinet'),
  'icon-environmentalTesters': device('weatherStation'),
  'icon-storeBMS': device('batteryCluster'),
  'icon-storePCS': device('converter'),
  'icon-terminalCollector': device('collector'),
}
