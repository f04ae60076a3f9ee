import { useNavigation } from '@react-navigation/native'
import { useEffect, useLayoutEffect, useState } from 'react'
import { Image, Pressable, StyleSheet, View } from 'react-native'
import success from '@/assets/img/media/icon-success.png'
import whiteCircle from '@/assets/img/media/icon-white-circle.png'
import trash from '@/assets/img/media/trash.png'
import { useActionSheet } from '@/components/dialog/useActionSheet'
import { SHORT, useToast } from '@/components/dialog/useToast'
import { PageContainer } from '@/components/page/PageContainer'
import { Text } from '@/components/text/Text'
import { useEvent } from '@/hooks/useEvent'
import { useHardwareBackEffect } from '@/hooks/useHardwareBackEffect'
import { useSendDataNavBack } from '@/hooks/useSendDataNavBack'
import { system } from '@/platform/system'
import { Colors, Dimension, scaleFont } from '@/theme/index'
import { ResultCodeState } from '@/utils/constants'
import { isPictureRecord, isPreviewImage, type PreviewImage, sourceOf } from './preview/images'
import { PictureViewer } from './preview/PictureViewer'

export type { PreviewImage }

export interface ImagePreviewProps {
  images: readonly PreviewImage[]
  /** The picture that is shown first. */
  current?: number
  deletable?: boolean
  /** Lets the user mark pictures that come as records. */
  selectable?: boolean
  /** Of the opener that waits for the pictures as the user leaves them. */
  actionCode?: number
}

/** Shows pictures over the whole screen. Every way out hands them back as the user has left them. */
export function ImagePreview(props: ImagePreviewProps) {
  return props.images.every(isPreviewImage) ? <Preview {...props} /> : <Refusal />
}

function Refusal() {
  const navigation = useNavigation()
  const toast = useToast()
  useEffect(() => {
    console.warn('image uri type error.')
    toast('图片无法打开', SHORT)
    navigation.goBack()
  }, [navigation, toast])
  return <PageContainer title="" backgroundColor={Colors.black} />
}

function Preview({ images: given, current = 0, deletable = false, selectable = true, actionCode }: ImagePreviewProps) {
  const [images, setImages] = useState(given)
  const [front, setFront] = useState(current)
  const index = Math.min(front, images.length - 1)
  const shown = images[index]
  const { showActionSheetWithOptions } = useActionSheet()
  const send = useSendDataNavBack(actionCode)
  const navigation = useNavigation()

  const handBack = (data: readonly PreviewImage[]) => send({ resultCode: ResultCodeState.Success, data })
  const leave = useEvent(() => {
    handBack(images)
    return true
  })
  useHardwareBackEffect(leave)
  // A swipe would leave without handing back.
  useLayoutEffect(() => navigation.setOptions({ gestureEnabled: false }), [navigation])

  const toggle = () =>
    setImages(
      images.map((image) =>
        image === shown && isPictureRecord(image) ? { ...image, selected: !image.selected } : image,
      ),
    )
  const remove = () => {
    const left = images.filter((_, each) => each !== index)
    if (left.length) setImages(left)
    else handBack(left)
  }
  const askToRemove = () =>
    showActionSheetWithOptions(
      { title: '要删除这张照片吗？', options: ['删除', '取消'], destructiveButtonIndex: 0, cancelButtonIndex: 1 },
      (pressed) => {
        if (pressed === 0) remove()
      },
    )

  const actions = (
    <View style={styles.actions}>
      {selectable && isPictureRecord(shown) ? (
        <Pressable
          role="checkbox"
          aria-checked={shown.selected ?? false}
          aria-label="选择"
          style={styles.action}
          onPress={toggle}
        >
          <Image source={shown.selected ? success : whiteCircle} fadeDuration={0} style={styles.icon} />
        </Pressable>
      ) : null}
      {deletable ? (
        <Pressable role="button" aria-label="删除" style={styles.action} onPress={askToRemove}>
          <Image source={trash} fadeDuration={0} style={styles.icon} />
        </Pressable>
      ) : null}
    </View>
  )
  return (
    <PageContainer
      title=""
      headerTransparent
      returnTitleStyle="light"
      barStyle="light-content"
      backgroundColor={Colors.black}
      headerRight={actions}
      onBack={leave}
    >
      <PictureViewer pictures={images.map(sourceOf)} first={current} onShow={setFront} />
      <Text style={styles.position}>{`${index + 1} / ${images.length}`}</Text>
    </PageContainer>
  )
}

/** Beside the arrow in the header, whose height differs. */
const positionTop = Dimension.statusBarHeight + (44 - (system() === 'ios' ? 20 : 10)) / 2

const styles = StyleSheet.create({
  position: {
    position: 'absolute',
    top: positionTop,
    alignSelf: 'center',
    fontSize: 14,
    color: Colors.txtWhite,
    pointerEvents: 'none',
  },
  actions: { flexDirection: 'row' },
  action: { padding: scaleFont(8) },
  icon: { width: scaleFont(18), height: scaleFont(18) },
})
