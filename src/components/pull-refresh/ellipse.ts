/** The ellipse whose lowest part closes the full-screen refresh indicator. */
export const ELLIPSE = { radiusX: 285, radiusY: 58 }

/**
 * How high the ellipse stands over its lowest point at a distance x from its middle: the cap of a window 2x wide.
 * A tablet is wider than the ellipse.
 */
export function getEllipseHeightByX(x: number): number {
  const { radiusX, radiusY } = ELLIPSE
  return Math.ceil(radiusY - radiusY * Math.sqrt(1 - Math.min(x / radiusX, 1) ** 2))
}
