let open = false
const hearers = new Set<() => void>()

/** Whether an iPhone's picker of folders stands over the app. */
export const folderPicker = {
  isOpen: () => open,
  setOpen(next: boolean) {
    open = next
    for (const hear of hearers) hear()
  },
  subscribe(hear: () => void) {
    hearers.add(hear)
    return () => void hearers.delete(hear)
  },
}
