import { type Permission, PermissionsAndroid, Platform, type Rationale } from 'react-native'

/**
 * Asks the user for one of the permissions that the running Android version knows for a purpose.
 * No permission in the list means that this version lets every app do it.
 */
export async function askAndroid(
  wanted: (apiLevel: number) => Permission[],
  rationale?: Rationale,
): Promise<boolean | undefined> {
  const permissions = wanted(Number(Platform.Version))
  const [first, ...others] = permissions
  if (!first) return true
  const held = await Promise.all(permissions.map((permission) => PermissionsAndroid.check(permission)))
  if (held.includes(true)) return true
  if (!others.length) return (await PermissionsAndroid.request(first, rationale)) === 'granted'
  return Object.values(await PermissionsAndroid.requestMultiple(permissions)).includes('granted')
}
