import { type ReactNode, useMemo, useState } from 'react'
import { StyleSheet } from 'react-native'
import Animated from 'react-native-reanimated'
import { showSystemActionSheet } from '@/platform/systemActionSheet'
import type { ShowActionSheet } from '@/platform/systemActionSheet.types'
import { ActionSheetBody, type ActionSheetLook } from './ActionSheetBody'
import { ActionSheetContext } from './action-sheet/context'
import { ModalWindow } from './modal/ModalWindow'
import { createGround, GroundContext } from './modal/place'
import { rise } from './modal/rise'

interface Props {
  children?: ReactNode
  look?: ActionSheetLook
  /** `null`: the sheet drawn here on every system. */
  systemSheet?: ShowActionSheet | null
}

/** Draws the action sheets of all screens under it. */
export function ActionSheetProvider({ children, look, systemSheet = showSystemActionSheet }: Props) {
  const [visible, setVisible] = useState(false)
  const [request, setRequest] = useState<Parameters<ShowActionSheet>>()
  const [turn, setTurn] = useState(0)
  const [ground] = useState(createGround)
  const sheet = useMemo(() => {
    const showOwnSheet: ShowActionSheet = (...asked) => {
      setRequest(asked)
      setTurn((last) => last + 1)
      setVisible(true)
    }
    return { showActionSheetWithOptions: systemSheet ?? showOwnSheet }
  }, [systemSheet])
  const close = () => setVisible(false)
  return (
    <ActionSheetContext value={sheet}>
      {children}
      {/* Where it is drawn here, a sheet may open over any other window. */}
      <GroundContext value={ground}>
        {/* Each has a window of its own: in a browser an older one lies below those that are open by now. */}
        <ModalWindow
          key={turn}
          visible={visible}
          onRequestClose={close}
          style={styles.backdrop}
          aria-label={request?.[0].title}
        >
          {request && (
            <Animated.View entering={rise}>
              <ActionSheetBody {...request[0]} onPress={request[1]} closeModal={close} look={look} />
            </Animated.View>
          )}
        </ModalWindow>
      </GroundContext>
    </ActionSheetContext>
  )
}

const styles = StyleSheet.create({ backdrop: { justifyContent: 'flex-end', alignItems: 'stretch' } })
