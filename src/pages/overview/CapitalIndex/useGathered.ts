import { useState } from 'react'

/** What successive answers amount to: each is added to what is known from those before. */
export function useGathered<Known, Answer>(
  answer: Answer | null | undefined,
  add: (known: Known, answer: Answer) => Known,
  initial: Known,
): Known {
  const [state, setState] = useState<{ known: Known; last?: Answer }>({ known: initial })
  if (!answer || answer === state.last) return state.known
  const known = add(state.known, answer)
  setState({ known, last: answer })
  return known
}
