import type { Ramp } from './palette'
import type { Picture } from './picture'

const metals: Record<1 | 2 | 3, { metal: Ramp; rim: string; digit: string }> = {
  1: { metal: ['#FFE08A', '#F7A31B'], rim: '#FFF1C4', digit: 'M10.3 11.7l1.3-1v6.3' },
  2: {
    metal: ['#E6ECF4', '#A3B2C7'],
    rim: '#F8FAFD',
    digit: 'M8.8 12.1a1.750 1.75 0 1 1 3.1 1.1L8.8 17h3.5',
  },
  3: {
    metal: ['#F7C9A0', '#CC7A3D'],
    rim: '#FCE6D3',
    digit: 'M8.9 10.8h3.2l-1.9 2.2a2 2 0 1 1-1.5 3.3',
  },
}

/** The medal of a ranking's first three places, on a ribbon. */
export function medal(place: 1 | 2 | 3): Picture {
  const { metal, rim, digit } = metals[place]
  return {
    width: 21,
    height: 23,
    body: `<defs>
        <linearGradient id="metal" x1="0" y1="0" x2="1" y2="1"><stop stop-color="${metal[0]}"/><stop offset="1" stop-color="${metal[1]}"/></linearGradient>
      </defs>
      <path d="M3.5.5h5l3.5 6-4 2.5z" fill="#3F8EF5"/><path d="M17.5.5h-5L9 6.5l4 2.5z" fill="#7DB6FB"/>
      <circle cx="10.5" cy="14" r="8.5" fill="url(#metal)"/><circle cx="10.5" cy="14" r="6.3" fill="none" stroke="${rim}" stroke-width="1"/>
      <path d="${digit}" fill="none" stroke="#fff" stroke-width="1.5" stroke-linecap="round" stroke-linejoin="round"/>`,
  }
}
