/** Phones leave a pull beyond the top of a scrolling view to the app. */
export function keepPull(_view: unknown): () => void {
  return () => {}
}
