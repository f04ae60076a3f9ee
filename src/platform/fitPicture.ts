export interface ResizeOptions {
  /** The box in pixels that the picture has to fit. */
  width: number
  height: number
  /** 0 to 100. */
  quality?: number
  format?: 'JPEG' | 'PNG' | 'WEBP'
  /** Inside the box, all over it, or exactly as the box is. */
  mode?: 'contain' | 'cover' | 'stretch'
  /** False lets a picture smaller than the box grow. */
  onlyScaleDown?: boolean
}

export interface PictureFile {
  uri: string
  /** The same place without a scheme. */
  path: string
  name: string
  /** Bytes. */
  size: number
  width: number
  height: number
}

export interface Size {
  width: number
  height: number
}

/** The size in pixels that a picture gets. */
export function fitPicture(
  picture: Size,
  { width, height, mode = 'contain', onlyScaleDown = true }: ResizeOptions,
): Size {
  const across = width / picture.width
  const down = height / picture.height
  const limit = (scale: number) => (onlyScaleDown ? Math.min(scale, 1) : scale)
  const both = limit(mode === 'cover' ? Math.max(across, down) : Math.min(across, down))
  return {
    width: Math.max(1, Math.round(picture.width * (mode === 'stretch' ? limit(across) : both))),
    height: Math.max(1, Math.round(picture.height * (mode === 'stretch' ? limit(down) : both))),
  }
}
