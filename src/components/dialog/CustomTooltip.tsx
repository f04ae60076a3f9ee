import { type ReactNode, useEffect, useRef, useState } from 'react'
import { Pressable, StyleSheet, type ViewInstance } from 'react-native'
import { Dimension } from '@/theme/index'
import { Bubble } from './tooltip/Bubble'
import { type Box, type Side, sideOf } from './tooltip/place'

interface Props {
  /** What is tapped for the explanation. */
  renderNode?: ReactNode
  /** The explanation: a text, or an element that is placed as it is. */
  title?: ReactNode
  /** Milliseconds until it hides by itself. */
  duration?: number
  /** Holds until the first tap; then the free space decides. */
  placement?: Side
}

/** Explains something in a bubble beside it. */
export function CustomTooltip({ renderNode, title, duration = 3000, placement = 'bottom' }: Props) {
  const trigger = useRef<ViewInstance>(null)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  const [shown, setShown] = useState(false)
  const [side, setSide] = useState(placement)
  const [anchor, setAnchor] = useState<Box>({ x: 0, y: 0, width: 0, height: 0 })
  useEffect(() => () => clearTimeout(timer.current), [])

  const hide = () => setShown(false)
  const show = () => {
    setShown(true)
    timer.current = setTimeout(hide, duration)
    trigger.current?.measure((_x, _y, width, height, x, y) => {
      const box = { x, y, width, height }
      setAnchor(box)
      setSide(sideOf(box, Dimension.deviceH))
    })
  }

  return (
    <>
      <Pressable ref={trigger} role="button" onPress={show} style={styles.trigger}>
        {renderNode}
      </Pressable>
      <Bubble visible={shown} onClose={hide} side={side} anchor={anchor}>
        {title}
      </Bubble>
    </>
  )
}

const styles = StyleSheet.create({ trigger: { padding: 8 } })
