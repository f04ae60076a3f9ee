import { Dimension } from '@/theme'

/** Beside the cards of the page. */
export const MARGIN = 20

const width = (Dimension.deviceW - 2 * MARGIN - 16) / 2

/** Two to a row. */
export const CARD = { width, height: (width * 126) / 159 }
/** As wide as the page. */
export const WIDE_CARD = { width: Dimension.deviceW - 2 * MARGIN, height: (Dimension.deviceW - 2 * MARGIN) * 0.27 }
