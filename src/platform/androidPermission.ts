import type { Permission, Rationale } from 'react-native'

export interface AskOptions {
  rationale?: Rationale
  untilFirst?: boolean
}

/** iOS asks by itself at the first use, so there is no answer. */
export async function askAndroid(
  _wanted: (apiLevel: number) => Permission[],
  _options?: AskOptions,
): Promise<boolean | undefined> {
  return undefined
}
