import { emblem } from './kit/emblem'

export default {
  pv: emblem('pv', 32),
  ess: emblem('battery', 32),
  charge: emblem('charger', 32),
}
