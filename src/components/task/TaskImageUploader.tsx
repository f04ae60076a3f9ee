import type { Dispatch, SetStateAction } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import upload from '@/assets/img/media/upload.png'
import { useUnderLoading } from '@/components/dialog/useLoadingSign'
import { SHORT, useToast } from '@/components/dialog/useToast'
import { FileTiles } from '@/components/media/FileTiles'
import { ImagesPicker } from '@/components/media/ImagesPicker'
import { Text } from '@/components/text/Text'
import { pickPhotos } from '@/platform/photoLibrary'
import type { HeldFile } from '@/services/uploadFiles'
import { Colors, Dimension } from '@/theme'

interface TaskImageUploaderProps {
  files: readonly HeldFile[]
  setFiles: Dispatch<SetStateAction<readonly HeldFile[]>>
  maxLength?: number
  editable?: boolean
  showBorder?: boolean
  /** An empty text shows none. */
  tips?: string
}

const MOST_BYTES = 20 * 1024 * 1024
const SIZE = 60

/** The pictures of a task, which are sent as they were taken. */
export function TaskImageUploader({
  files,
  setFiles,
  maxLength = 5,
  editable = true,
  showBorder = true,
  tips = `支持jpg、jpeg、png、gif，最多可以上传${maxLength}张图片，每张图片大小不能超过20MB。`,
}: TaskImageUploaderProps) {
  const toast = useToast()
  const underLoading = useUnderLoading()
  const room = maxLength - files.length

  const add = (chosen: readonly HeldFile[]) => {
    const fitting = chosen.filter(({ size = 0 }) => size <= MOST_BYTES)
    setFiles((last) => [...last, ...fitting].slice(0, maxLength))
    if (fitting.length < chosen.length) toast('图片大小不能超过20MB', SHORT, 'warning')
  }
  const openAlbum = async () => {
    try {
      // They come long after the album has gone: a phone may have to fetch and convert them first.
      add(await underLoading(pickPhotos(room)))
    } catch (error) {
      console.warn('The album cannot be opened:', error)
      toast('无法打开相册', SHORT, 'warning')
    }
  }
  const takePhoto = (media: string | string[]) =>
    add([media].flat().map((uri) => ({ uri, name: `${Date.now()}.jpg`, type: 'image/jpeg', from: 'camera' })))

  return (
    <View>
      <View style={showBorder ? styles.box : styles.plain}>
        <FileTiles files={files} onChange={setFiles} editable={editable} size={SIZE}>
          {editable && room > 0 ? (
            <View style={styles.tile}>
              <ImagesPicker openAlbum={openAlbum} onMediaReceived={takePhoto} buttonNode={addTile} />
            </View>
          ) : null}
        </FileTiles>
      </View>
      {tips ? <Text style={styles.tips}>{tips}</Text> : null}
    </View>
  )
}

const styles = StyleSheet.create({
  box: {
    padding: 12,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.borderDark,
    borderRadius: Dimension.radiusSmall,
  },
  plain: { marginTop: 10 },
  tile: { width: SIZE, height: SIZE },
  add: {
    gap: 4,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: Colors.borderDark,
    borderRadius: 8,
    backgroundColor: Colors.bgLight,
  },
  addText: { fontSize: 10, lineHeight: 14, color: Colors.txtDesc },
  tips: { marginTop: 8, fontSize: 12, lineHeight: 18, color: Colors.txtDesc },
})

const addTile = (
  <View style={[styles.tile, styles.add]}>
    <Image source={upload} fadeDuration={0} />
    <Text style={styles.addText}>点击上传</Text>
  </View>
)
