import type { Permission, Rationale } from 'react-native'

/** iOS asks by itself at the first use, so there is no answer. */
export async function askAndroid(
  _wanted: (apiLevel: number) => Permission[],
  _rationale?: Rationale,
): Promise<boolean | undefined> {
  return undefined
}
