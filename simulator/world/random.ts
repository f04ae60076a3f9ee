/** A share from 0 up to 1 that belongs to its keys: the same keys give the same share, today and tomorrow. */
export type Roll = (...keys: number[]) => number

function mix(hash: number, key: number) {
  let mixed = Math.imul(hash ^ key, 0x85ebca6b)
  mixed = Math.imul(mixed ^ (mixed >>> 13), 0xc2b2ae35)
  return mixed ^ (mixed >>> 16)
}

/** Each subject rolls for itself, so that a new one changes nothing in the others. */
export function rolls(seed: number, subject: string): Roll {
  const start = [...subject].reduce((hash, letter) => mix(hash, letter.charCodeAt(0)), mix(0x9e3779b9, seed))
  return (...keys) => (mix(keys.reduce(mix, start), keys.length) >>> 0) / 2 ** 32
}

export type Choices<T> = readonly [T, ...T[]]

export const pick = <T>(choices: Choices<T>, share: number): T =>
  choices[Math.floor(share * choices.length)] ?? choices[0]

export const between = (low: number, high: number, share: number) => low + (high - low) * share
