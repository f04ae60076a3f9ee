import type { Dispatch, ReactNode, SetStateAction } from 'react'
import { useRef } from 'react'
import { Image, type ImageRequireSource, Pressable, StyleSheet, View } from 'react-native'
import pdf from '@/assets/img/media/file-pdf.png'
import sheet from '@/assets/img/media/file-sheet.png'
import text from '@/assets/img/media/file-text.png'
import removePicture from '@/assets/img/media/remove-picture.png'
import { TapShield } from '@/components/page/TapShield'
import { Text } from '@/components/text/Text'
import { useBackDataCallback } from '@/hooks/useBackDataCallback'
import { useNavigate } from '@/hooks/useNavigate'
import type { HeldFile } from '@/services/uploadFiles'
import { Colors, touchRoom } from '@/theme'
import { getFileExt } from '@/utils/file'

export interface FileTilesProps {
  files: readonly HeldFile[]
  /** Without it the files are only shown. */
  onChange?: Dispatch<SetStateAction<readonly HeldFile[]>>
  /** Edge of a tile. */
  size?: number
  gap?: number
  editable?: boolean
  /** Where the user takes a picture out: at its tile, or while he looks at it over the whole screen. */
  removal?: 'tile' | 'preview'
  /** What follows the tiles. */
  children?: ReactNode
}

const pictureTypes = ['jpg', 'jpeg', 'png', 'gif']
const icons: Record<string, ImageRequireSource> = { pdf, doc: text, docx: text, xls: sheet, xlsx: sheet }

/** Copies that the app has made have no name, and the names of stored pictures may lack an ending. */
function isPicture({ name = '', type = '' }: HeldFile) {
  const ending = getFileExt(name)
  return !name || pictureTypes.includes(ending) || (!(ending in icons) && pictureTypes.includes(getFileExt(type)))
}

/** The files of a form. A press on a picture shows all pictures over the whole screen, one on a PDF its pages. */
export function FileTiles({
  files,
  onChange,
  size = 72,
  gap = 12,
  editable = onChange !== undefined,
  removal = 'tile',
  children,
}: FileTilesProps) {
  const pictures = files.filter(isPicture)
  const preview = usePreview(pictures, editable && removal === 'preview', onChange)
  const square = { width: size, height: size }
  return (
    <View style={[styles.row, { gap }]}>
      {files.map((file, index) => {
        const place = pictures.indexOf(file)
        const name = place < 0 ? file.name : `图片${place + 1}`
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: a file may come twice
          <View key={index}>
            {place < 0 ? (
              <DocumentTile file={file} size={size} />
            ) : (
              <Pressable role="button" aria-label={`查看${name}`} onPress={() => preview(place)}>
                <Image
                  source={{ uri: file.thumbnail ?? file.uri }}
                  // Android would unpack a photo from the platform in full.
                  resizeMethod="resize"
                  aria-label={name}
                  style={[styles.picture, square]}
                />
              </Pressable>
            )}
            {editable && removal === 'tile' ? (
              <Pressable
                role="button"
                aria-label={`移除${name}`}
                style={styles.remove}
                onPress={() => onChange?.((last) => last.filter(({ uri }) => uri !== file.uri))}
              >
                <Image source={removePicture} fadeDuration={0} style={styles.cross} />
              </Pressable>
            ) : null}
          </View>
        )
      })}
      {children}
      {editable && removal === 'tile' ? (
        <View key={files.length} style={styles.shield}>
          <TapShield />
        </View>
      ) : null}
    </View>
  )
}

/** A smaller tile has room for its icon alone. */
const SMALLEST_WITH_NAME = 50

function DocumentTile({ file: { uri, name = '' }, size }: { file: HeldFile; size: number }) {
  const navigate = useNavigate()
  const kind = getFileExt(name)
  const style = [styles.document, { width: size, height: size }]
  const content = (
    <>
      <Image source={icons[kind]} fadeDuration={0} style={styles.icon} />
      {size >= SMALLEST_WITH_NAME && (
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
      )}
    </>
  )
  if (kind !== 'pdf') return <View style={style}>{content}</View>
  return (
    <Pressable
      role="button"
      aria-label={`查看${name}`}
      style={style}
      onPress={() => navigate('PdfPreviewPage', { pdf: uri })}
    >
      {content}
    </Pressable>
  )
}

/** Opens the pictures at one of them, and takes out those that the user deletes there. */
function usePreview(pictures: readonly HeldFile[], deletable: boolean, onChange: FileTilesProps['onChange']) {
  const navigate = useNavigate()
  const opened = useRef<readonly HeldFile[]>([])
  const actionCode = useBackDataCallback<readonly { uri: string }[]>((_, left) => {
    const kept = new Set(left.map(({ uri }) => uri))
    const deleted = new Set(opened.current.map(({ uri }) => uri).filter((uri) => !kept.has(uri)))
    onChange?.((last) => last.filter(({ uri }) => !deleted.has(uri)))
  })
  return (current: number) => {
    opened.current = pictures
    navigate('ImagePreviewPage', {
      current,
      images: pictures.map(({ uri }) => ({ uri })),
      deletable,
      selectable: false,
      ...(deletable && { actionCode }),
    })
  }
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap' },
  // Shows where a picture is that loads or cannot be loaded.
  picture: {
    borderRadius: 8,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: '#C3C3C3',
    backgroundColor: Colors.bgLight,
  },
  document: {
    padding: 4,
    borderRadius: 8,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: Colors.borderDark,
    alignItems: 'center',
    justifyContent: 'center',
  },
  icon: { width: 28, height: 28 },
  name: { marginTop: 2, fontSize: 10, color: Colors.txtLight },
  remove: { ...touchRoom(8), position: 'absolute', top: -6, right: -6 },
  // The crosses reach beyond their tiles.
  shield: { ...StyleSheet.absoluteFill, margin: -14, pointerEvents: 'box-none' },
  cross: { width: 18, height: 18 },
})
