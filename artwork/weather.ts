import { tinted } from './kit/glyph'
import { ink } from './kit/palette'

const sky = (name: string, color: string) => tinted(name, { size: 24, color })

export default {
  sunny: sky('sun', ink.amber),
  cloudy: sky('cloud-sun', ink.amber),
  overcast: sky('cloudy', ink.faint),
  night: sky('moon-star', ink.violet),
  rain: sky('cloud-rain', ink.blue),
  snow: sky('cloud-snow', ink.blue),
  hazy: sky('haze', ink.faint),
  dust: sky('wind', ink.amber),
  sandstorm: sky('tornado', ink.orange),
  unknow: sky('cloud-off', ink.hint),
}
