import type { Picture } from './picture'

/** The sign of Tavio: a T of two wings, one of them a ray of sun. */
export const tavioMark = (left: string, right: string): Picture => ({
  width: 68,
  height: 54,
  body: `<path fill="${left}" d="M1.5 0H29a3 3 0 0 1 3 3v48a3 3 0 0 1-3 3h-7a3 3 0 0 1-3-3V29.5c0-6-3-9.5-8.5-10.5C4.500 17.8 0 12.5 0 1.5A1.500 1.5 0 0 1 1.5 0z"/>
    <path fill="${right}" d="M66.5 0H39a3 3 0 0 0-3 3v38.5c0 2 2 2.8 3.3 1.5l8.3-8.3c.9-.9 1.4-2 1.4-3.3v-1.9c0-6 3-9.5 8.5-10.5C63.500 17.8 68 12.5 68 1.5A1.500 1.5 0 0 0 66.5 0z"/>`,
})

/** The sign of Orvane: an O of three turning blades. */
export const orvaneMark = (...[first, second, third]: [string, string, string]): Picture => ({
  width: 64,
  height: 64,
  body: `<path fill="${first}" d="M37.38 1.47A31 31 0 0 1 59.37 46.55A25 25 0 0 0 35.04 14.77z"/><path fill="${second}" d="M55.75 51.93A31 31 0 0 1 5.71 48.43A25 25 0 0 0 45.41 43.25z"/><path fill="${third}" d="M2.87 42.6A31 31 0 0 1 30.92 1.02A25 25 0 0 0 15.56 37.99z"/>`,
})
