/**
 * Runs a function once its calls have paused. With `immediate`, a first call runs at once, but only when the burst
 * before it has ended with a run of its own.
 */
export function debounce<Input extends unknown[]>(run: (...input: Input) => void, wait: number, immediate = false) {
  let state: 'idle' | 'ranAtOnce' | 'waiting' = 'idle'
  let timer: ReturnType<typeof setTimeout>
  return (...input: Input) => {
    if (state === 'waiting') clearTimeout(timer)
    if (immediate && state === 'idle') {
      state = 'ranAtOnce'
      run(...input)
      return
    }
    state = 'waiting'
    timer = setTimeout(() => {
      state = 'idle'
      run(...input)
    }, wait)
  }
}
