import { isNumber } from '@/utils/number'

/** Whether a text is an amount of money that can be lent; 0 is one, too. */
export const isAmount = (text: string) => isNumber(text) && !text.startsWith('-')
