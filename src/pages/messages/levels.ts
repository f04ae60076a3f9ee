import blue from '@/assets/img/message/bg-blue.png'
import orange from '@/assets/img/message/bg-orange.png'
import red from '@/assets/img/message/bg-red.png'
import yellow from '@/assets/img/message/bg-yellow.png'
import { Colors } from '@/theme/colors'

const levels = {
  0: { label: '紧急', color: '#FF4848', backgroundColor: '#FFECEC', ground: red },
  1: { label: '严重', color: Colors.orange, backgroundColor: '#FDF0E6', ground: orange },
  2: { label: '较为严重', color: Colors.yellow, backgroundColor: '#FEF6E6', ground: yellow },
  3: { label: '一般', color: Colors.blue, backgroundColor: '#E6F1FD', ground: blue },
} as const

const isKnown = (level: string): level is `${keyof typeof levels}` => Object.hasOwn(levels, level)

/** An unknown level counts as the least. */
const lookOf = (level: string) => levels[isKnown(level) ? level : 3]

export const getMessageLevel = (level: string): string => lookOf(level).label

export function getMessageLevelColor(level: string) {
  const { color, backgroundColor } = lookOf(level)
  return { color, backgroundColor }
}

/** The picture behind the head of a message. */
export const getBackgroundImg = (level: string): number => lookOf(level).ground
