import { StatusTag } from '@/components/text/StatusTag'
import { Colors } from '@/theme'

const grave = { color: Colors.red, backgroundColor: 'rgba(238, 10, 36, 0.08)' }

const looks: Readonly<Record<number, { text: string; color: string; backgroundColor: string }>> = {
  40: { text: '紧急', ...grave },
  30: { text: '重要', ...grave },
  20: { text: '次要', color: Colors.yellow, backgroundColor: 'rgba(255, 161, 0, 0.10)' },
  10: { text: '一般', color: Colors.txtDesc, backgroundColor: 'rgba(150, 151, 153, 0.10)' },
}

/** How important a todo is, or something that it is about; nothing where that is not known. */
export function ImportanceTag({ importance, width }: { importance: number; width?: number }) {
  const look = looks[importance]
  return look ? <StatusTag {...look} borderColor="transparent" width={width} /> : null
}
