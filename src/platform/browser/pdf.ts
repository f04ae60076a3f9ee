import { getDocument, type PDFPageProxy } from 'pdfjs-dist'
// @ts-expect-error It comes without types; nobody calls it but the library.
import * as worker from 'pdfjs-dist/build/pdf.worker.min.mjs'
import { Colors } from '@/theme/colors'
import type { PdfViewProps } from '../PdfView.types'

/** Where the library looks for its worker before it starts a thread from an address of its own. */
Object.assign(globalThis, { pdfjsWorker: worker })

async function draw(page: PDFPageProxy, canvas: HTMLCanvasElement): Promise<void> {
  const scale = (canvas.clientWidth * devicePixelRatio) / page.getViewport({ scale: 1 }).width
  const viewport = page.getViewport({ scale })
  canvas.width = viewport.width
  canvas.height = viewport.height
  await page.render({ canvas, viewport }).promise
}

/** Shows the document in a scrolling element; its pages are drawn as they come near. Returns the function that ends it. */
export async function showPdf(box: HTMLElement, { uri, ...events }: PdfViewProps): Promise<() => void> {
  const task = getDocument({ url: uri, verbosity: 0 })
  const document = await task.promise
  const first = await document.getPage(1)
  const { width, height } = first.getViewport({ scale: 1 })
  const numbers = new Map<Element, number>()

  const near = new IntersectionObserver(
    (entries) => {
      for (const { target, isIntersecting } of entries) {
        const number = numbers.get(target)
        if (!isIntersecting || !number) continue
        near.unobserve(target)
        document
          .getPage(number)
          .then((page) => draw(page, target as HTMLCanvasElement))
          .catch((error) => events.onError?.(error))
      }
    },
    { root: box, rootMargin: '100%' },
  )
  const shown = new IntersectionObserver(
    (entries) => {
      for (const { target, isIntersecting } of entries)
        if (isIntersecting) events.onPageChanged?.(numbers.get(target) ?? 1, document.numPages)
    },
    { root: box, threshold: 0.5 },
  )
  for (let number = 1; number <= document.numPages; number++) {
    const canvas = window.document.createElement('canvas')
    canvas.style.cssText = `display:block;width:100%;margin-bottom:8px;background:${Colors.white};aspect-ratio:${width}/${height}`
    numbers.set(canvas, number)
    box.append(canvas)
    near.observe(canvas)
    shown.observe(canvas)
  }
  events.onLoadComplete?.(document.numPages)

  return () => {
    near.disconnect()
    shown.disconnect()
    box.replaceChildren()
    task.destroy().catch((error) => console.warn('A document stays open:', error))
  }
}
