import { useNavigation } from '@react-navigation/native'
import { useLayoutEffect, useMemo, useState } from 'react'
import { FlatList, Image, Pressable, StyleSheet, View } from 'react-native'
import arrowDown from '@/assets/img/media/arrow-down.png'
import close from '@/assets/img/media/close.png'
import { Button } from '@/components/basic/Button'
import { SHORT, useToast } from '@/components/dialog/useToast'
import { type AlbumImageItem, ImageCard } from '@/components/media/ImageCard'
import type { PreviewImage } from '@/components/media/ImagePreview'
import type { MediaReceivedCallback } from '@/components/media/ImagesPicker'
import { PictureCropper } from '@/components/media/PictureCropper'
import { isPictureRecord } from '@/components/media/preview/images'
import { LoadingIcon } from '@/components/page/LoadingIcon'
import { PageContainer } from '@/components/page/PageContainer'
import { Text } from '@/components/text/Text'
import { useBackDataCallback } from '@/hooks/useBackDataCallback'
import { useGoBack } from '@/hooks/useGoBack'
import { useHardwareBackEffect } from '@/hooks/useHardwareBackEffect'
import { useParams } from '@/hooks/useParams'
import { Colors, Dimension } from '@/theme'
import { frame } from '../media/frame'
import { PermissionNote } from '../media/PermissionNote'
import { convert2DArray } from './convert2DArray'
import { pickPhoto } from './pickPhoto'
import { usePhotos } from './usePhotos'

export interface AlbumPageParams {
  /** Gets the addresses of the picked photos in the order of picking, or that of the cut one. */
  onMediaReceived: MediaReceivedCallback
  /** Any number when left out. */
  maxSelectionNum?: number
  /** A tap cuts one photo to the shape of a station's cover. */
  isCropper?: boolean
}

const COLUMNS = 4
/** In pixels. */
const COVER = { width: 1125, height: 1125 / 1.39 }

/** All photos of the phone, to pick some of them. */
export default function AlbumPage() {
  const { onMediaReceived, maxSelectionNum, isCropper = false } = useParams<'AlbumPage'>()
  const navigation = useNavigation()
  const goBack = useGoBack()
  const { photos, choice, state, load } = usePhotos()
  const rows = useMemo(() => convert2DArray(photos ?? [], COLUMNS), [photos])
  const [ticked, setTicked] = useState<readonly string[]>([])
  // Who chooses anew which photos the app may see can take away some that are ticked.
  const picked = useMemo(() => {
    const seen = new Set(photos?.map(({ node }) => node.image.uri))
    return ticked.filter((uri) => seen.has(uri))
  }, [photos, ticked])
  const [cropped, setCropped] = useState<string>()
  // Whoever draws a photo aside from the edge of an iPhone's screen does not want to leave.
  useLayoutEffect(() => navigation.setOptions({ gestureEnabled: !cropped }), [navigation, cropped])

  const pick = (uri: string, selected = false) =>
    setTicked(pickPhoto(picked, uri, selected, maxSelectionNum ?? Number.POSITIVE_INFINITY))
  const actionCode = useBackDataCallback<PreviewImage[]>((_resultCode, [photo]) => {
    if (isPictureRecord(photo) && typeof photo.uri === 'string') pick(photo.uri, photo.selected)
  })

  const open = ({ node, selected = false }: AlbumImageItem) => {
    const { uri } = node.image
    if (isCropper) setCropped(uri)
    else
      navigation.navigate('ImagePreviewPage', {
        current: 0,
        images: [{ uri, selected }],
        deletable: false,
        actionCode,
      })
  }
  const finish = (media: string | string[]) => {
    onMediaReceived(media, 'photo')
    goBack()
  }

  const renderRow = ({ item: row }: { item: AlbumImageItem[] }) => (
    <View style={styles.row}>
      {row.map(({ node }) => {
        const place = picked.indexOf(node.image.uri) + 1
        return (
          <ImageCard
            key={node.image.uri}
            imageItem={{ node, selected: place > 0, serialNum: place || undefined }}
            isCropper={isCropper}
            onPreview={open}
            onSelected={({ selected }) => pick(node.image.uri, selected)}
          />
        )
      })}
    </View>
  )

  return (
    <PageContainer headerShown={false} backgroundColor={Colors.black} safeAreaShown>
      <View style={frame.topBar}>
        <Pressable role="button" aria-label="关闭" style={frame.button} onPress={goBack}>
          <Image source={close} fadeDuration={0} style={frame.icon} />
        </Pressable>
        <View style={styles.title}>
          <Text role="heading" style={styles.titleText}>
            我的照片
          </Text>
          <Image source={arrowDown} fadeDuration={0} />
        </View>
      </View>
      {choice ? (
        <Pressable role="button" style={styles.choice} onPress={() => choice.change().catch(load)}>
          <Text style={styles.choiceText}>选择更多照片</Text>
        </Pressable>
      ) : null}
      {photos ? (
        <FlatList
          data={rows}
          extraData={picked}
          renderItem={renderRow}
          keyExtractor={(_, index) => String(index)}
          getItemLayout={(_, index) => ({ length: ROW_HEIGHT, offset: ROW_HEIGHT * index, index })}
          ListEmptyComponent={<Text style={styles.notice}>暂无照片</Text>}
          style={frame.content}
        />
      ) : state === 'failed' ? (
        <Pressable role="button" style={frame.content} onPress={load}>
          <Text style={styles.notice}>照片加载失败，点击重试</Text>
        </Pressable>
      ) : state === 'loading' ? (
        <View style={[frame.content, styles.loading]}>
          <LoadingIcon type="lottie" theme="light" />
        </View>
      ) : (
        <PermissionNote
          title="申请获取存储权限"
          text="允许获取存储权限后，你可以选择相册里的图片或视频，进行电站封面修改或头像修改或设置待办等"
        >
          <LoadingIcon type="lottie" theme="light" />
        </PermissionNote>
      )}
      {photos && !isCropper ? (
        <View style={styles.bottomBar}>
          <Button type="primary" size="base" style={styles.use} onPress={() => finish([...picked])}>
            {`使用照片(${picked.length}${maxSelectionNum === undefined ? '' : `/${maxSelectionNum}`})`}
          </Button>
        </View>
      ) : null}
      {cropped ? <CoverCropper uri={cropped} onDone={finish} onClose={() => setCropped(undefined)} /> : null}
    </PageContainer>
  )
}

interface CoverCropperProps {
  uri: string
  onDone: (media: string) => void
  onClose: () => void
}

function CoverCropper({ uri, onDone, onClose }: CoverCropperProps) {
  const toast = useToast()
  useHardwareBackEffect(() => {
    onClose()
    return true
  })
  return (
    <PictureCropper
      {...COVER}
      uri={uri}
      onDone={(picture) => onDone(picture.uri)}
      onCancel={onClose}
      onError={(error) => {
        console.log('The photo cannot be cut:', error)
        toast('图片无法打开', SHORT)
        onClose()
      }}
    />
  )
}

const ROW_HEIGHT = Dimension.albumImageWidth + 2

const styles = StyleSheet.create({
  title: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: 56,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    pointerEvents: 'none',
  },
  titleText: { fontSize: 17, fontWeight: 'bold', color: Colors.txtWhite },
  choice: { height: 44, alignItems: 'center', justifyContent: 'center' },
  choiceText: { fontSize: 14, color: Colors.txtWhite },
  row: { flexDirection: 'row' },
  loading: { alignItems: 'center', justifyContent: 'center' },
  notice: { marginTop: 200, fontSize: 14, textAlign: 'center', color: Colors.txtDesc },
  bottomBar: { flexDirection: 'row', justifyContent: 'flex-end', paddingHorizontal: 16, paddingVertical: 12 },
  use: { minWidth: 136, borderRadius: 20 },
})
