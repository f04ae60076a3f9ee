/** What would lead a name into another folder, or what some system refuses in one. */
const FORBIDDEN = '/\\:*?"<>|'

const isControl = (letter: string) => letter < ' ' || (letter >= '\u007f' && letter <= '\u009f')

/** The name of one visible file, made of a name that came from outside. */
export function fileName(name: string): string {
  const letters = [...name].filter((letter) => !isControl(letter))
  const safe = letters.map((letter) => (FORBIDDEN.includes(letter) ? '_' : letter)).join('')
  return safe.replace(/^[.\s]+/, '').trimEnd() || '文件'
}
