import { Asset } from 'expo-asset'
import figures from '@/assets/fonts/figures.ttf'
import { FIGURE_FONT } from '@/theme'

/** Fetches the face of figures beside the first screen; until it is there, figures show in the system's face. */
export function loadFonts() {
  // The one cut serves every weight: a browser would smear it to make it bolder.
  const face = new FontFace(FIGURE_FONT, `url(${Asset.fromModule(figures).uri})`, { weight: '1 1000', display: 'swap' })
  document.fonts.add(face)
  face.load().catch((error) => console.warn('The face of figures could not be loaded', error))
}
