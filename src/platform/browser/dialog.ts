import { Colors } from '@/theme/colors'
export interface DialogButton {
  text: string
  onPress?: () => void
}

function element<Tag extends keyof HTMLElementTagNameMap>(
  tag: Tag,
  css: string,
  text = '',
): HTMLElementTagNameMap[Tag] {
  const node = document.createElement(tag)
  node.style.cssText = css
  node.textContent = text
  return node
}

/** A dialog that lies above everything, the app's own windows included. It closes only by one of its buttons. */
export function showDialog(title: string, content: string | Node | undefined, buttons: DialogButton[]): void {
  const dialog = element(
    'dialog',
    `width:min(280px,80vw);padding:0;border:0;outline:0;border-radius:12px;overflow:hidden;font-size:15px;line-height:1.5;color:${Colors.txtDark}`,
  )
  dialog.tabIndex = -1
  const body = element('div', 'padding:22px 20px 18px;text-align:center;white-space:pre-line;overflow-wrap:anywhere')
  body.append(element('strong', 'display:block;font-size:17px', title))
  if (content) {
    const below = element('div', `margin-top:8px;color:${Colors.txtLight};font-size:14px`)
    below.append(content)
    body.append(below)
  }
  const row = element('div', `display:flex;border-top:1px solid ${Colors.borderLight}`)
  buttons.forEach(({ text, onPress }, index) => {
    const line = index ? `border-left:1px solid ${Colors.borderLight}` : ''
    const button = element(
      'button',
      `flex:1;height:48px;border:0;background:none;color:${Colors.blue};font:inherit;${line}`,
      text,
    )
    button.onclick = () => {
      dialog.close()
      dialog.remove()
      onPress?.()
    }
    row.append(button)
  })
  dialog.append(body, row)
  dialog.oncancel = (event) => event.preventDefault()
  // The screen below must not take the key as its own "back".
  dialog.onkeyup = (event) => event.stopPropagation()
  document.body.append(dialog)
  dialog.showModal()
  // Otherwise the first button would look chosen.
  dialog.focus()
}
