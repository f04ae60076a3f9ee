import type { CropArea } from '@/platform/pictures'

interface Size {
  width: number
  height: number
}

/** How the picture lies behind the frame: its zoom, and the distance of its middle from the frame's. */
export interface CropView {
  zoom: number
  x: number
  y: number
}

const LARGEST_ZOOM = 5

const between = (low: number, value: number, high: number) => Math.min(Math.max(value, low), high)

/** The smallest size of the picture that fills the frame. */
export function covering(picture: Size, frame: Size): Size {
  const scale = Math.max(frame.width / picture.width, frame.height / picture.height)
  return { width: picture.width * scale, height: picture.height * scale }
}

/** The nearest view that leaves no part of the frame empty. */
export function hold({ zoom, x, y }: CropView, shown: Size, frame: Size): CropView {
  const allowed = between(1, zoom, LARGEST_ZOOM)
  const across = (shown.width * allowed - frame.width) / 2
  const down = (shown.height * allowed - frame.height) / 2
  return { zoom: allowed, x: between(-across, x, across), y: between(-down, y, down) }
}

/** The part of the picture that stands in the frame. */
export function areaOf({ zoom, x, y }: CropView, shown: Size, frame: Size): CropArea {
  const width = frame.width / (shown.width * zoom)
  const height = frame.height / (shown.height * zoom)
  return {
    left: (1 - width) / 2 - x / (shown.width * zoom),
    top: (1 - height) / 2 - y / (shown.height * zoom),
    width,
    height,
  }
}
