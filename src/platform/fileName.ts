import { withoutDirectionMarks } from './directionMarks'

/** What would lead a name into another folder, or what some system refuses in one. */
const FORBIDDEN = '/\\:*?"<>|'

/** Bytes. Systems refuse names of more than 255, and the phone may add a number to a name that is taken. */
const LONGEST = 200

const isControl = (letter: string) => letter < ' ' || (letter >= '\u007f' && letter <= '\u009f')

/** The name of one visible file, made of a name that came from outside. */
export function fileName(name: string): string {
  const letters = [...withoutDirectionMarks(name)].filter((letter) => !isControl(letter))
  const safe = letters.map((letter) => (FORBIDDEN.includes(letter) ? '_' : letter)).join('')
  return shorten(safe.replace(/^[.\s]+/, '').trimEnd() || '文件')
}

const bytesOf = (text: string) => new TextEncoder().encode(text).length

/** Cuts a name that is too long before its ending. */
function shorten(name: string): string {
  const ending = /\.\w{1,9}$/.exec(name)?.[0] ?? ''
  let room = LONGEST - bytesOf(ending)
  let short = ''
  for (const letter of name.slice(0, name.length - ending.length)) {
    room -= bytesOf(letter)
    if (room < 0) break
    short += letter
  }
  return short + ending
}
