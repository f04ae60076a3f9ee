import { useLayoutEffect, useRef } from 'react'

/** A browser reports no lines: a text that is cut is larger inside than outside. */
export function useTextOverflow(_lines: number, onOverflow: () => void) {
  const ref = useRef<HTMLElement>(null)

  function measure() {
    const text = ref.current
    if (!text) return
    if (text.scrollWidth > text.clientWidth || text.scrollHeight > text.clientHeight + 1) onOverflow()
  }

  useLayoutEffect(measure)
  return { ref, onLayout: measure }
}
