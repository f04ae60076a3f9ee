import { type Permission, PermissionsAndroid, Platform } from 'react-native'
import type { AskOptions } from './androidPermission'

/**
 * Asks the user for one of the permissions that the running Android version knows for a purpose, the most useful first.
 * No permission in the list means that this version lets every app do it. `untilFirst` asks again, each time, whoever
 * has given only a lesser one.
 */
export async function askAndroid(
  wanted: (apiLevel: number) => Permission[],
  { rationale, untilFirst = false }: AskOptions = {},
): Promise<boolean | undefined> {
  const permissions = wanted(Number(Platform.Version))
  const [first, ...others] = permissions
  if (!first) return true
  const held = await Promise.all(permissions.map((permission) => PermissionsAndroid.check(permission)))
  if (untilFirst ? held[0] : held.includes(true)) return true
  if (!others.length) return (await PermissionsAndroid.request(first, rationale)) === 'granted'
  return Object.values(await PermissionsAndroid.requestMultiple(permissions)).includes('granted')
}
