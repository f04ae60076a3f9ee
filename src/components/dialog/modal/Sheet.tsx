import type { ReactNode } from 'react'
import { Image, type ImageSourcePropType, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import Animated from 'react-native-reanimated'
import { SafeAreaView } from 'react-native-safe-area-context'
import { Button } from '@/components/basic/Button'
import { Colors, Dimension } from '@/theme/index'
import { ModalWindow } from './ModalWindow'
import { putsKeyboardAway } from './putsKeyboardAway'
import { rise } from './rise'

export interface SheetProps {
  visible: boolean
  onClose(): void
  /** A press beside the sheet closes it. */
  maskClosable?: boolean
  /** Keeps room at the lower edge; without `maskClosable`, a press on the sheet puts the keyboard away. */
  isSafeArea?: boolean
  /** Fills the whole sheet. */
  backgroundImage?: ImageSourcePropType
  /** A main button under the content. */
  showBottomBtn?: boolean
  bottomTitle?: string
  onBottomPress?(): void
  children?: ReactNode
}

export type SheetPosition = 'bottom' | 'center' | 'top'

interface Props extends SheetProps {
  position?: SheetPosition
  style?: StyleProp<ViewStyle>
  label?: string
}

/** A white sheet as wide as the screen, in a window of its own. */
export function Sheet({
  visible,
  onClose,
  maskClosable,
  isSafeArea,
  backgroundImage,
  showBottomBtn,
  bottomTitle,
  onBottomPress,
  children,
  position = 'bottom',
  style,
  label,
}: Props) {
  return (
    <ModalWindow
      visible={visible}
      onRequestClose={onClose}
      maskClosable={maskClosable}
      style={placing[position]}
      aria-label={label}
    >
      <Animated.View entering={position === 'bottom' ? rise : undefined} style={[styles.sheet, style]}>
        {backgroundImage && <Image source={backgroundImage} style={styles.background} />}
        {position === 'top' && <SafeAreaView edges={['top']} />}
        <View {...(isSafeArea && !maskClosable && putsKeyboardAway)} style={styles.content}>
          {children}
          {showBottomBtn && (
            <View style={styles.bottom}>
              <Button type="primary" style={styles.button} onPress={onBottomPress}>
                {bottomTitle}
              </Button>
            </View>
          )}
          {position === 'bottom' && <SafeAreaView edges={['bottom']} style={isSafeArea && styles.edge} />}
        </View>
      </Animated.View>
    </ModalWindow>
  )
}

const placing = StyleSheet.create({
  bottom: { justifyContent: 'flex-end' },
  center: {},
  top: { justifyContent: 'flex-start' },
})

const styles = StyleSheet.create({
  sheet: {
    width: '100%',
    maxHeight: Dimension.deviceH - 100,
    // Above a keyboard there is less room.
    flexShrink: 1,
    backgroundColor: Colors.white,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    overflow: 'hidden',
  },
  content: { flexShrink: 1 },
  background: { ...StyleSheet.absoluteFill, width: '100%', height: '100%', resizeMode: 'stretch' },
  bottom: { paddingHorizontal: 16, paddingBottom: 7 },
  button: { borderRadius: Dimension.radiusBase },
  // A screen without a system bar at its lower edge wants some room there, too.
  edge: { minHeight: 15 },
})
