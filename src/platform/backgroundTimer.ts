let timer: ReturnType<typeof setInterval> | undefined

/** One timer whose count stays right while the phone has put the app to sleep. */
export const backgroundTimer = {
  /** Calls back every `interval` milliseconds; ticks missed in the background are made up on return. Ends an earlier timer. */
  start(tick: () => void, interval: number): void {
    backgroundTimer.stop()
    const begin = Date.now()
    let ticks = 0
    const own = setInterval(() => {
      const due = Math.floor((Date.now() - begin) / interval)
      while (ticks < due && timer === own) {
        ticks += 1
        tick()
      }
    }, interval)
    timer = own
  },
  stop(): void {
    clearInterval(timer)
    timer = undefined
  },
}
