import { FileTiles } from './FileTiles'

interface ImageViewerProps {
  /** Addresses. */
  images: readonly string[]
  /** Edge of a small picture. */
  size?: number
}

/** Small pictures; a press shows them over the whole screen. */
export const ImageViewer = ({ images, size = 50 }: ImageViewerProps) => (
  <FileTiles files={images.map((uri) => ({ uri }))} size={size} gap={8} />
)
