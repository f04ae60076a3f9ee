import { type ReactNode, useMemo, useState } from 'react'
import { StyleSheet } from 'react-native'
import Animated from 'react-native-reanimated'
import { type SystemActionSheet, showSystemActionSheet } from '@/platform/systemActionSheet'
import { ActionSheetBody, type ActionSheetLook } from './ActionSheetBody'
import { type ActionSheetCallback, type ActionSheetConfig, ActionSheetContext } from './action-sheet/context'
import { ModalWindow } from './modal/ModalWindow'
import { rise } from './modal/rise'

interface Props {
  children?: ReactNode
  look?: ActionSheetLook
  /** `null`: the sheet drawn here on every system. */
  systemSheet?: SystemActionSheet | null
}

/** Draws the action sheets of all screens under it. */
export function ActionSheetProvider({ children, look, systemSheet = showSystemActionSheet }: Props) {
  const [visible, setVisible] = useState(false)
  const [request, setRequest] = useState<{ config: ActionSheetConfig; callback?: ActionSheetCallback }>()
  const sheet = useMemo(
    () => ({
      showActionSheetWithOptions(config: ActionSheetConfig, callback: ActionSheetCallback = () => {}) {
        if (systemSheet) return systemSheet(config, callback)
        setRequest({ config, callback })
        setVisible(true)
      },
    }),
    [systemSheet],
  )
  const close = () => setVisible(false)
  return (
    <ActionSheetContext value={sheet}>
      {children}
      <ModalWindow visible={visible} onRequestClose={close} style={styles.backdrop}>
        {request && (
          <Animated.View entering={rise}>
            <ActionSheetBody {...request.config} closeModal={close} onPress={request.callback} look={look} />
          </Animated.View>
        )}
      </ModalWindow>
    </ActionSheetContext>
  )
}

const styles = StyleSheet.create({ backdrop: { justifyContent: 'flex-end', alignItems: 'stretch' } })
