import { Image, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Text } from '@/components/text/Text'
import { Colors, Dimension } from '@/theme/index'

/** A picture of the phone's library, as the album shows it. */
export interface AlbumImageItem {
  /** The address tells the pictures apart. */
  node: { image: { uri: string } }
  selected?: boolean
  /** Place in the order of selection, from 1. */
  serialNum?: number
}

interface ImageCardProps<Item extends AlbumImageItem> {
  imageItem: Item
  /** Gets the item with its `selected` turned over; the album decides whether it holds. */
  onSelected?: (item: Item) => void
  onPreview?: (item: Item) => void
  /** One picture is going to be cut: there is nothing to select. */
  isCropper?: boolean
  /** Only the corner radius counts. */
  style?: StyleProp<ViewStyle>
}

/** A square of the photo album. */
export function ImageCard<Item extends AlbumImageItem>({
  imageItem,
  onSelected,
  onPreview,
  isCropper,
  style,
}: ImageCardProps<Item>) {
  const { node, selected = false, serialNum } = imageItem
  const { borderRadius = 0 } = StyleSheet.flatten(style) ?? {}
  return (
    <View style={styles.tile}>
      <Pressable role="button" aria-label="预览" style={styles.fill} onPress={() => onPreview?.(imageItem)}>
        <Image source={{ uri: node.image.uri }} style={styles.fill} />
        {selected ? <View style={[styles.selected, { borderRadius }]} /> : null}
      </Pressable>
      {isCropper ? null : (
        <Pressable
          role="checkbox"
          aria-checked={selected}
          aria-label="选择"
          style={styles.corner}
          onPress={() => onSelected?.({ ...imageItem, selected: !selected })}
        >
          <View style={[styles.circle, selected && serialNum ? styles.numbered : null]}>
            <Text style={styles.number}>{selected ? serialNum : null}</Text>
          </View>
        </Pressable>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  tile: { width: Dimension.albumImageWidth, height: Dimension.albumImageWidth, marginRight: 2, marginBottom: 2 },
  fill: { width: '100%', height: '100%' },
  selected: {
    ...StyleSheet.absoluteFill,
    borderWidth: 2,
    borderColor: Colors.blue,
    backgroundColor: 'rgba(0,0,0,0.4)',
  },
  corner: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 40,
    height: 40,
    paddingTop: 8,
    paddingRight: 10,
    alignItems: 'flex-end',
  },
  circle: {
    width: 20,
    height: 20,
    borderRadius: 10,
    borderWidth: 2,
    borderColor: Colors.white,
    justifyContent: 'center',
    alignItems: 'center',
    backgroundColor: 'rgba(0,0,0,0.15)',
  },
  numbered: { backgroundColor: Colors.button.primary },
  number: { fontSize: 12, lineHeight: 16, color: Colors.txtWhite },
})
