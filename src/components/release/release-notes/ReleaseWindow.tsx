import { type ReactNode, useEffect } from 'react'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { Modal } from '@/components/dialog/Modal'
import { OverScreens } from '@/components/dialog/modal/OverScreens'
import { useTurn } from '@/hooks/useTurn'
import { lockPortrait } from '@/platform/orientation'
import { CloseBelow } from './CloseBelow'
import { PictureCard } from './PictureCard'

interface Props {
  /** Nothing leads past it, not even a notification that opens another screen. */
  forced?: boolean
  onClose(): void
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/** Tells of a version of the app when its turn has come. */
export function ReleaseWindow({ forced = false, onClose, style, children }: Props) {
  const inTurn = useTurn(true, forced)
  useEffect(() => {
    // The page below may lie on its side, where the button would have no room.
    if (forced && inTurn) lockPortrait()
  }, [forced, inTurn])
  const window = (
    <Modal visible={inTurn}>
      {/* Behind the phone's own buttons the cross could not be pressed. */}
      <SafeAreaView style={styles.area}>
        <PictureCard style={[styles.card, style]}>{children}</PictureCard>
        {!forced && <CloseBelow onPress={onClose} />}
      </SafeAreaView>
    </Modal>
  )
  return forced ? <OverScreens>{window}</OverScreens> : window
}

const styles = StyleSheet.create({
  area: { flexShrink: 1, alignItems: 'center' },
  card: { flexShrink: 1 },
})
