import { clients } from '@/services/clients'
import { api } from '@/services/endpoints/groups'
import type { Workspace } from '@/workspace/types'

const ask = (workspace: Workspace) => clients[workspace].send(api[workspace].user.permissions)

let asked: { token: string; answer: ReturnType<typeof ask> } | undefined

/** Asks for the permissions while the session is still being checked: the tabs wait for nothing else. */
export function askPermissions(workspace: Workspace, token: string) {
  const answer = ask(workspace)
  // Whoever takes the answer hears of a failure.
  answer.catch(() => {})
  asked = { token, answer }
}

/** What is under way for a session, once. */
export function takePermissions(token: string) {
  const own = asked?.token === token ? asked.answer : undefined
  asked = undefined
  return own
}
