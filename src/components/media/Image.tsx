import { useState } from 'react'
import { type ImageProps, type LayoutRectangle, Image as NativeImage, StyleSheet } from 'react-native'

/** A picture under a placeholder (`defaultSource`) that stays until the picture has loaded. */
export function Image({ defaultSource, onLoad, onLayout, style, ...props }: ImageProps) {
  const [loaded, setLoaded] = useState(false)
  const [place, setPlace] = useState<LayoutRectangle>()
  return (
    <>
      <NativeImage
        {...props}
        style={style}
        onLayout={(event) => {
          setPlace(event.nativeEvent.layout)
          onLayout?.(event)
        }}
        onLoad={(event) => {
          setLoaded(true)
          onLoad?.(event)
        }}
      />
      {defaultSource && !loaded ? (
        <NativeImage {...props} source={defaultSource} style={[style, styles.placeholder, place && over(place)]} />
      ) : null}
    </>
  )
}

const over = ({ x, y, width, height }: LayoutRectangle) => ({ left: x, top: y, width, height, margin: 0 })

const styles = StyleSheet.create({ placeholder: { position: 'absolute', zIndex: 10 } })
