import { emblem } from './kit/emblem'

export default {
  'icon-inverter': emblem('inverter', 40),
  'icon-cameras': emblem('camera', 40),
  'icon-environmentalTesters': emblem('weatherStation', 40),
  'icon-dataCollector': emblem('collector', 40),
  'icon-electricMeters': emblem('meter', 40),
}
