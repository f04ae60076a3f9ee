// Mends what packages have not mended themselves, whenever they are installed.
import { copyFileSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'
import { root } from './lib/root.mjs'

const android = join(root, 'node_modules/react-native-pdf/android')
const java = join(android, 'src/main/java')

/** Until react-native-pdf's issue 1041 is solved, Android's PDF view stands on one that waits for its drawing thread. */
function mendPdfView() {
  const file = join(java, 'org/wonday/pdf/PdfView.java')
  const source = readFileSync(file, 'utf8').replace(
    'class PdfView extends PDFView ',
    'class PdfView extends com.github.barteksc.pdfviewer.PatientPDFView ',
  )
  // Newer viewers wait by themselves, and let no other class do it: Android's app could not be built.
  const isKnown = readFileSync(join(android, 'build.gradle'), 'utf8').includes(":AndroidPdfViewer:4.0.1'")
  if (!isKnown || !source.includes('PatientPDFView'))
    throw new Error('react-native-pdf has changed: is its issue 1041 solved?')
  const viewer = join(java, 'com/github/barteksc/pdfviewer')
  mkdirSync(viewer, { recursive: true })
  copyFileSync(join(root, 'plugins/PatientPDFView.java'), join(viewer, 'PatientPDFView.java'))
  writeFileSync(file, source)
}

mendPdfView()
