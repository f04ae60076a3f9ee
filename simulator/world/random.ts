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

/** One after the other, and again from the start. */
export function inTurn<T>(choices: readonly T[], number: number): T {
  const choice = choices[number % choices.length]
  if (choice === undefined) throw new Error('There is nothing to choose from')
  return choice
}

/** The choice at a share of the way through them. */
export const pick = <T>(choices: readonly T[], share: number) => inTurn(choices, Math.floor(share * choices.length))

export const between = (low: number, high: number, share: number) => low + (high - low) * share
