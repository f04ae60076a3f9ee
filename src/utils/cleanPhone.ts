/** The bare number of one that was pasted, such as "+86 138 0000 0001". */
export const cleanPhone = (text: string) =>
  text
    .normalize('NFKC')
    .replace(/\D/g, '')
    .replace(/^(00)?86(?=1\d{10}$)/, '')
