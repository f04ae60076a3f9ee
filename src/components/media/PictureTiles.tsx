import { type Dispatch, type ReactNode, type SetStateAction, useState } from 'react'
import { ActivityIndicator, Image, StyleSheet, View } from 'react-native'
import addPicture from '@/assets/img/media/icon-add-pic.png'
import { SHORT, useToast } from '@/components/dialog/useToast'
import type { HeldFile } from '@/services/uploadFiles'
import { Colors } from '@/theme'
import { ImageResize } from '@/utils/ImageResize'
import { FileTiles, type FileTilesProps } from './FileTiles'
import { ImagesPicker, type MediaReceivedCallback } from './ImagesPicker'

interface PictureTilesProps extends Omit<FileTilesProps, 'children'> {
  onChange: NonNullable<FileTilesProps['onChange']>
  /** Most pictures that the form takes. */
  limit: number
  /** Edge of the box in pixels that the copies of new pictures have to fit. */
  copySize?: number
  /** How many copies are still being made; until then the form cannot be sent. */
  preparing: number
  onPrepare: Dispatch<SetStateAction<number>>
  /** Invites to add a picture while there is none, over the whole width. */
  firstTile?: ReactNode
}

/**
 * The pictures that a form holds, at first those that are stored already:
 *
 *     const pictures = usePictures(stored)
 *     <PictureTiles {...pictures} limit={9} />
 *     <Button disabled={pictures.preparing > 0} onPress={() => send(pictures.files)}>提交</Button>
 */
export function usePictures(stored: readonly HeldFile[] = []) {
  const [files, onChange] = useState(stored)
  const [preparing, onPrepare] = useState(0)
  return { files, onChange, preparing, onPrepare }
}

/** The pictures of a form, with a tile to add more while there is room. New ones become small copies. */
export function PictureTiles({ limit, copySize = 960, preparing, onPrepare, firstTile, ...tiles }: PictureTilesProps) {
  const { files, onChange, size = 72, editable = true } = tiles
  const toast = useToast()
  const room = limit - files.length - preparing
  const square = { width: size, height: size }
  const invitation = files.length + preparing === 0 ? firstTile : undefined

  const receive: MediaReceivedCallback = async (media) => {
    const chosen = [media].flat().slice(0, room)
    onPrepare((count) => count + chosen.length)
    let unreadable = 0
    // One after the other: a phone with little memory has room for few unpacked photos.
    for (const uri of chosen) {
      const copy = await ImageResize(uri, copySize)
      onPrepare((count) => count - 1)
      if (copy) onChange((last) => [...last, { uri: copy.uri }])
      else unreadable += 1
    }
    if (unreadable) toast(`${unreadable}张图片无法读取，未添加`, SHORT, 'warning')
  }
  return (
    <FileTiles {...tiles}>
      {Array.from({ length: preparing }, (_, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: they are all the same
        <View key={index} aria-label="图片处理中" style={[styles.preparing, square]}>
          <ActivityIndicator color={Colors.txtDesc} />
        </View>
      ))}
      {editable && room > 0 ? (
        <View style={invitation ? styles.invitation : square}>
          <ImagesPicker
            maxSelectionNum={room}
            onMediaReceived={receive}
            buttonNode={invitation ?? <Image source={addPicture} fadeDuration={0} style={square} />}
          />
        </View>
      ) : null}
    </FileTiles>
  )
}

const styles = StyleSheet.create({
  invitation: { flex: 1 },
  preparing: { borderRadius: 8, alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.bgLight },
})
