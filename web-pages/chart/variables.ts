/** What the page remembers of the last tap, under the name that the app chose. */
export interface TapVariable {
  /** The tapped place on the x axis. */
  index?: number
  /** JSON text of the tapped element. */
  data?: string
}

const variables: Record<string, TapVariable | undefined> = {}

export const tapVariable = (name = 'windowVariable'): TapVariable => variables[name] ?? {}

export function rememberTap(name: string | undefined, tap: TapVariable) {
  if (name) variables[name] = { ...variables[name], ...tap }
}
