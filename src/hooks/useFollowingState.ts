import { type Dispatch, type SetStateAction, useState } from 'react'

/** State that starts from a property, can be changed here, and is replaced whenever the property changes. */
export function useFollowingState<T>(property: T): [T, Dispatch<SetStateAction<T>>] {
  const [state, setState] = useState(property)
  const [followed, setFollowed] = useState(property)
  if (Object.is(followed, property)) return [state, setState]
  setFollowed(property)
  setState(property)
  return [property, setState]
}
