// Mends what packages have not mended themselves, whenever they are installed.
import { copyFileSync, existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'
import { root } from './lib/root.mjs'

const packages = join(root, 'node_modules')

/** Puts the mended text wherever the known one stands, once. `changed` asks whether the mend can go. */
function mend(file, known, mended, changed) {
  const source = existsSync(file) ? readFileSync(file, 'utf8') : ''
  if (source.includes(mended)) return
  if (!source.includes(known)) throw new Error(changed)
  writeFileSync(file, source.replaceAll(known, mended))
}

/** Until react-native-pdf's issue 1041 is solved, Android's PDF view stands on one that waits for its drawing thread. */
function mendPdfView() {
  const changed = 'react-native-pdf has changed: is its issue 1041 solved?'
  const android = join(packages, 'react-native-pdf/android')
  const java = join(android, 'src/main/java')
  // Newer viewers wait by themselves, and let no other class do it: Android's app could not be built.
  const isKnown = readFileSync(join(android, 'build.gradle'), 'utf8').includes(":AndroidPdfViewer:4.0.1'")
  if (!isKnown) throw new Error(changed)
  const viewer = join(java, 'com/github/barteksc/pdfviewer')
  mkdirSync(viewer, { recursive: true })
  copyFileSync(join(root, 'plugins/PatientPDFView.java'), join(viewer, 'PatientPDFView.java'))
  mend(
    join(java, 'org/wonday/pdf/PdfView.java'),
    'class PdfView extends PDFView ',
    'class PdfView extends com.github.barteksc.pdfviewer.PatientPDFView ',
    changed,
  )
}

/**
 * Until react-native-screens' pull request 3777 is in, Android gets no more titles for a screen that is being removed:
 * it still holds the parts of the header, and putting them in once more would end the app.
 */
function mendHeaders() {
  mend(
    join(packages, 'react-native-screens/android/src/main/java/com/swmansion/rnscreens/ScreenStackHeaderConfig.kt'),
    '!isTop || isDestroyed)',
    '!isTop || isDestroyed || screen?.isBeingRemoved == true)',
    'react-native-screens has changed: is its pull request 3777 in? Then mendHeaders can go.',
  )
}

/**
 * Until react-native-webview has a setting for it: a tap on an iPhone's clock leads to the top of a page only where a
 * single view on the screen asks for it. Charts did, too, which don't scroll.
 */
function mendTapOnClock() {
  const scrolls = '_webView.scrollView.scrollEnabled = _scrollEnabled;'
  mend(
    join(packages, 'react-native-webview/apple/RNCWebViewImpl.m'),
    scrolls,
    `${scrolls}\n    _webView.scrollView.scrollsToTop = _scrollEnabled;`,
    'react-native-webview has changed: does it know "scrollsToTop"? Then mendTapOnClock can go.',
  )
}

/**
 * Until Expo comes with react-native-webview 17.1, for Android: a field that takes a photo offers files where no camera
 * can be opened, or no field of its page would ever react again, and pages may be told roughly where the user is.
 */
function mendWebPages() {
  const changed = 'react-native-webview has changed: is it 17.1 or newer? Then mendWebPages can go.'
  const java = join(packages, 'react-native-webview/android/src/main/java/com/reactnativecommunity/webview')
  const [exact, rough] = ['FINE', 'COARSE'].map((kind) => `Manifest.permission.ACCESS_${kind}_LOCATION`)
  for (const [file, known, mended] of [
    ['RNCWebViewModuleImpl', '(isCaptureEnabled)', '(isCaptureEnabled && photoIntent != null)'],
    ['RNCWebChromeClient', `getThemedReactContext(), ${exact}`, `getThemedReactContext(), ${rough}`],
    ['RNCWebChromeClient', `Collections.singletonList(${exact})`, `java.util.Arrays.asList(${exact}, ${rough})`],
    ['RNCWebChromeClient', `permission.equals(${exact})`, `permission.equals(${rough})`],
  ])
    mend(join(java, `${file}.java`), known, mended, changed)
}

/** Until react-native's TouchableOpacity hands on its `role` as Pressable does: phones announce no button otherwise. */
function mendRoles() {
  const older = 'accessibilityRole={this.props.accessibilityRole}'
  mend(
    join(packages, 'react-native/Libraries/Components/Touchable/TouchableOpacity.js'),
    older,
    `${older}\n        role={this.props.role}`,
    'react-native has changed: does its TouchableOpacity hand on "role"? Then mendRoles can go.',
  )
}

/** Until jpush-react-native's issue 871 is solved: an answer about the alias that names none would end the iOS app. */
function mendAlias() {
  mend(
    join(packages, 'jpush-react-native/ios/RCTJPushModule/RCTJPushModule.m'),
    'ALIAS:iAlias}',
    'ALIAS:iAlias ?: @""}',
    'jpush-react-native has changed: is its issue 871 solved? Then mendAlias can go.',
  )
}

mendPdfView()
mendHeaders()
mendTapOnClock()
mendWebPages()
mendRoles()
mendAlias()
