/** In a wide window the app stands in a frame of a phone's size; the page around it turns that frame. */
const turn = (landscape: boolean) => window.frameElement?.toggleAttribute('data-landscape', landscape)

export const lockPortrait = () => {
  turn(false)
}

export const lockLandscape = () => {
  turn(true)
}
