import { Linking } from 'react-native'

/** For any other address a browser would open an empty page. */
const known = /^(https?|tel|sms|mailto):/i

export const canOpenAddress = async (url: string) => known.test(url)

export const openAddress = async (url: string): Promise<void> => {
  if (!known.test(url)) throw new Error(`A browser can't open ${url.split(':')[0]}:`)
  await Linking.openURL(url)
}
