import { alert } from '@/platform/alert'
import { appState } from '@/platform/appState'
import { SESSION_OVER } from '@/utils/failures'

/** Milliseconds until all calls are answered that were under way when the user was asked. */
const LAST_ANSWERS = 10_000

let openForms = 0
let isAsking = false

/** Somebody may be writing from now on. Returns the function that ends it. */
export function holdForm() {
  openForms += 1
  return () => {
    openForms -= 1
    if (openForms === 0) isAsking = false
  }
}

/** An ended session takes along what is not sent yet: whoever may be writing says when. */
export function leaveEndedSession(leave: () => void) {
  if (openForms === 0) return leave()
  // Android never shows a window that is opened in the background: the next refused call asks.
  if (isAsking || appState.current() === 'background') return
  isAsking = true
  const askAgain = () => {
    isAsking = false
  }
  alert('账号提示', `${SESSION_OVER}。未提交的内容不会保留，可先复制`, [
    { text: '稍后', onPress: () => setTimeout(askAgain, LAST_ANSWERS) },
    { text: '重新登录', onPress: leave },
  ])
}
