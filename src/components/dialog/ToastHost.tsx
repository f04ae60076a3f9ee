import { type Ref, useEffect, useImperativeHandle, useState, useSyncExternalStore } from 'react'
import { StyleSheet } from 'react-native'
import { FadeView } from '@/components/basic/FadeView'
import { PressArea } from '@/components/basic/PressArea'
import { TapShield } from '@/components/page/TapShield'
import { SHORT } from './toast/durations'
import type { ToastHandle } from './toast/hosts'
import { createToastStore, type ToastEntry, toastEntry, unfinished } from './toast/queue'
import { ToastHintBox, type ToastLook, ToastText } from './toast/ToastBody'

interface Props {
  look: ToastLook
  ref?: Ref<ToastHandle>
}

/** Shows one message at a time, over all else in its parent. */
export function ToastHost({ look, ref }: Props) {
  const [{ get, dispatch, subscribe }] = useState(createToastStore)
  const { current, visible, turn } = useSyncExternalStore(subscribe, get)

  useImperativeHandle(ref, (): ToastHandle => {
    const add = (entry: ToastEntry) => dispatch({ type: 'add', entry })
    return {
      toast(...args) {
        const entry = toastEntry(args)
        if (entry) add(entry)
      },
      add,
      end: (entry) => dispatch({ type: 'end', entry }),
      unfinished: () => unfinished(get()),
    }
  }, [dispatch, get])

  useEffect(() => {
    if (!current || current.hintType === 'loading') return
    const timer = setTimeout(() => dispatch({ type: 'hide' }), current.duration || SHORT)
    return () => clearTimeout(timer)
  }, [current, dispatch])

  if (!current) return null
  return (
    <FadeView
      key={turn}
      visible={visible}
      animationEnd={() => dispatch({ type: 'gone' })}
      style={[styles.layer, current.hintType ? styles.middle : styles.bottom]}
    >
      {look.tapHides && (
        <>
          <PressArea testID="toast-layer" style={StyleSheet.absoluteFill} onPress={() => dispatch({ type: 'hide' })} />
          <TapShield />
        </>
      )}
      {current.hintType ? (
        <ToastHintBox type={current.hintType} message={current.message} look={look} />
      ) : (
        <ToastText message={current.message} look={look} />
      )}
    </FadeView>
  )
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 999, alignItems: 'center' },
  middle: { justifyContent: 'center' },
  bottom: { justifyContent: 'flex-end' },
})
