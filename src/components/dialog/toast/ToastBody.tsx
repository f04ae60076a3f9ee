import type { ReactElement } from 'react'
import { Image, StyleSheet, View, type ViewStyle } from 'react-native'
import ok from '@/assets/img/components/icon-ok.png'
import warning from '@/assets/img/components/icon-warning.png'
import { Text } from '@/components/text/Text'
import { Colors, Dimension, scaleFont } from '@/theme/index'
import type { ToastHintType } from './queue'

/** What differs between the app's toasts and those of the component package. */
export interface ToastLook {
  background: string
  lines: number
  /** Keeps a plain text clear of the lower edge. */
  lift: ViewStyle
  hintBox?: ViewStyle
  loadingIcon: ReactElement
  /** Whether the loading icon stands in a box. */
  loadingBoxed: boolean
  tapHides: boolean
}

const icons: { [type in ToastHintType]?: number } = { success: ok, warning }

interface Props {
  message?: string
  look: ToastLook
}

export function ToastText({ message, look }: Props) {
  return (
    <View accessible role="alert" style={[styles.pill, { backgroundColor: look.background }, look.lift]}>
      <Text numberOfLines={look.lines} style={styles.message}>
        {message}
      </Text>
    </View>
  )
}

export function ToastHintBox({ type, message, look }: Props & { type: ToastHintType }) {
  const loading = type === 'loading'
  const bare = loading && !look.loadingBoxed
  const icon = loading
    ? look.loadingIcon
    : icons[type] && <Image source={icons[type]} style={styles.icon} fadeDuration={0} />
  return (
    <View
      accessible
      role={loading ? 'status' : 'alert'}
      style={bare ? styles.bare : [styles.box, { backgroundColor: look.background }, look.hintBox]}
    >
      {icon}
      {message ? (
        <Text numberOfLines={look.lines} style={[styles.message, !!icon && styles.underIcon, bare && styles.onPage]}>
          {message}
        </Text>
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  // A press on the message counts as one on the layer around it.
  pill: {
    pointerEvents: 'none',
    minWidth: 120,
    maxWidth: '80%',
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: Dimension.radiusSmall,
  },
  box: {
    pointerEvents: 'none',
    width: scaleFont(120),
    // Room for seven characters, as most messages have.
    paddingHorizontal: 8,
    paddingVertical: 24,
    borderRadius: Dimension.radiusBase,
    alignItems: 'center',
    justifyContent: 'center',
  },
  bare: { pointerEvents: 'none', ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  icon: { width: 28, height: 28, resizeMode: 'contain' },
  message: { color: Colors.white, fontSize: Dimension.fontBase, fontWeight: '500', textAlign: 'center' },
  underIcon: { marginTop: 8 },
  onPage: {
    backgroundColor: Colors.black,
    borderRadius: Dimension.radiusSmall,
    paddingHorizontal: 12,
    paddingVertical: 8,
    overflow: 'hidden',
  },
})
