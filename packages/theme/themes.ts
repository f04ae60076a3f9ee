const bluePalette = {
  white: '#fff',
  black: '#000',
  transparent: 'transparent',
  $primary: '#0A75EE',
  $background: '#f6f7f9',
  $backgroundSecond: '#f2f3f5',
  $line: '#ebedf0',
  $lineSecond: '#dcdee0',
  $tipText: '#c8c9cc',
  $infoText: '#969799',
  $text: '#212121',
  $textSecond: '#646566',
  $link: '#576b95',
  $success: '#07c160',
  $error: '#ee0a24',
  /** Amber; what cannot be undone is red, `$error`. */
  $danger: '#faab0c',
  $noticeText: '#ed6a0c',
  $noticeBackground: '#fffbe8',
  $btnPrimary: '#0A75EE',
  $btnPrimaryText: '#fff',
  $btnDefault: '#dcdee0',
  $btnDefaultText: '#212121',
  $inputLabel: '#212121',
  $inputPlaceholder: '#c8c9cc',
  $inputText: '#212121',
  $inputError: '#ee0a24',
}

export type ThemePalette = Readonly<typeof bluePalette>

const navyPalette: ThemePalette = {
  white: '#fff',
  black: '#000',
  transparent: 'transparent',
  $primary: '#3874ce',
  $background: '#fff',
  $backgroundSecond: '#f6f9fc',
  $line: '#f5f5f5',
  $lineSecond: '#f5f5f5',
  $tipText: '#bfc1c9',
  $infoText: '#aaacb7',
  $text: '#2a304b',
  $textSecond: '#7B8091',
  $link: '#3874ce',
  $success: '#6ed104',
  $error: '#f83b3b',
  $danger: '#ffbe00',
  $noticeText: '#ed6a0c',
  $noticeBackground: '#fffbe8',
  $btnPrimary: '#ffbe00',
  $btnPrimaryText: '#2a304b',
  $btnDefault: '#aaacb7',
  $btnDefaultText: '#aaacb7',
  $inputLabel: '#aaacb7',
  $inputPlaceholder: '#bfc1c9',
  $inputText: '#2a304b',
  $inputError: '#f83b3b',
}

interface ThemeEntry {
  id: string
  name: string
  theme: ThemePalette
}

export const DEFAULT_ACTIVE_THEME_ID = 'default'

export const themeList: readonly ThemeEntry[] = [
  { id: 'tavio-app-light', name: 'tavio-app', theme: bluePalette },
  { id: 'morsk-light', name: 'morsk', theme: navyPalette },
  { id: DEFAULT_ACTIVE_THEME_ID, name: 'default', theme: bluePalette },
]

/** An unknown theme looks like the default one. */
export const paletteOf = (themeId: string): ThemePalette =>
  themeList.find(({ id }) => id === themeId)?.theme ?? bluePalette
