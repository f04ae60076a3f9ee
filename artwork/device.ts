import { tinted } from './kit/glyph'

const device = (name: string) => tinted(name, { size: 20 })

export default {
  'icon-inverter': device('inspection-panel'),
  'icon-camera': device('cctv'),
  'icon-eleStoringEquipment': device('refrigerator'),
  'icon-environmentalTesters': device('thermometer-sun'),
  'icon-storeBMS': device('battery-full'),
  'icon-storePCS': device('circuit-board'),
  'icon-terminalCollector': device('router'),
}
