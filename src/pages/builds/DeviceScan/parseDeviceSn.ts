import { DEVICE_LABEL_HOST } from '@/config/environment'

/** A label may hold the address of its page in the portal. */
const LINK = `https://${DEVICE_LABEL_HOST}/g/i?l=0&code=`

/** The serial number of an inverter from the code on its label, or false when that is another code. */
export function parseDeviceSn(code = ''): string | false {
  const text = code.replace(LINK, '')
  // Longer codes go on with the model.
  return (text.length === 16 || text.length === 26) && text.slice(0, 16)
}
