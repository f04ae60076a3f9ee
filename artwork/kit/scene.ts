import type { Picture } from './picture'

/** A calm header ground in the colour of a brand. */
export function backdrop(width: number, height: number, tone: 'blue' | 'teal'): Picture {
  const [from, to] = tone === 'blue' ? ['#0A75EE', '#58A8FB'] : ['#12927F', '#4CC7B3']
  return {
    width,
    height,
    body: `<defs><linearGradient id="sky" x1="0" y1="0" x2="0" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient></defs><rect width="${width}" height="${height}" fill="url(#sky)"/>`,
  }
}
