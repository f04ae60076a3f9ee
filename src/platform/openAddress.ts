import { Linking } from 'react-native'

/** Whether some app can open this address (web page, telephone number, store page …). */
export const canOpenAddress = (url: string): Promise<boolean> => Linking.canOpenURL(url)

/** Opens the address outside the app; rejects when nothing can open it. */
export const openAddress = async (url: string): Promise<void> => {
  await Linking.openURL(url)
}
