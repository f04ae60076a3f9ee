/** Opens the browser's file dialog. Resolves with no files when the user closes it. */
export function chooseFiles(accept: string, multiple: boolean): Promise<File[]> {
  // Without a fresh tap the browser ignores the request and never answers it.
  if (navigator.userActivation && !navigator.userActivation.isActive) return Promise.resolve([])
  return new Promise((resolve) => {
    const input = document.createElement('input')
    input.type = 'file'
    input.accept = accept
    input.multiple = multiple
    input.onchange = () => resolve([...(input.files ?? [])])
    input.oncancel = () => resolve([])
    input.click()
  })
}
