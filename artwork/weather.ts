import { type EmblemName, emblem } from './kit/emblem'
import type { Picture } from './kit/picture'

/** The app shows weather 24 wide and 21 high. */
function sky(name: EmblemName): Picture {
  return { width: 24, height: 21, body: `<g transform="translate(0 -1.5)">${emblem(name, 24).body}</g>` }
}

export default {
  sunny: sky('sun'),
  cloudy: sky('sunAndCloud'),
  overcast: sky('clouds'),
  night: sky('moon'),
  rain: sky('rain'),
  snow: sky('snow'),
  hazy: sky('haze'),
  dust: sky('dust'),
  sandstorm: sky('tornado'),
  unknow: sky('unknownSky'),
}
