/** Where one thing can stand, such as a window over the app. */
export function createPlace() {
  let taken = false
  const hearers = new Set<() => void>()
  return {
    isTaken: () => taken,
    take(next: boolean) {
      taken = next
      for (const hear of hearers) hear()
    },
    subscribe(hear: () => void) {
      hearers.add(hear)
      return () => void hearers.delete(hear)
    },
  }
}

/** Where an iPhone's picker of folders stands, over the app and all its windows. */
export const folderPicker = createPlace()
