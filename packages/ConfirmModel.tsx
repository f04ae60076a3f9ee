import type { ComponentProps } from 'react'
import { ConfirmModel as KitConfirmModel } from '@/components/dialog/ConfirmModel'
import { useThemeObject } from './theme/ThemeProvider'

interface ConfirmProps extends Omit<ComponentProps<typeof KitConfirmModel>, 'message' | 'footer' | 'look'> {
  message?: string
}

/** A card that asks for a decision. It has no window of its own: place it in a `Modal`. */
export function ConfirmModel(props: ConfirmProps) {
  const { $text, $line, $infoText, $link } = useThemeObject()
  return (
    <KitConfirmModel
      {...props}
      look={{
        title: { marginTop: 12, color: $text },
        message: { marginVertical: 12, lineHeight: 20, color: $text },
        line: $line,
        cancelColor: $infoText,
        continueColor: $link,
      }}
    />
  )
}
