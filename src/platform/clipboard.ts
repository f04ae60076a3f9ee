import { setStringAsync } from 'expo-clipboard'

/** Whether the phone has taken the text. */
export const copyText = (text: string): Promise<boolean> => setStringAsync(text)
