import type { ReactNode } from 'react'
import { useActionSheet } from '@/components/dialog/useActionSheet'
import { useNavigate } from '@/hooks/useNavigate'
import { UploadButton } from './UploadButton'

/** Gets one address from the camera, and a list in the order of selection from the album. */
export type MediaReceivedCallback = (media: string | string[], type: 'photo') => void

interface ImagesPickerProps {
  onMediaReceived: MediaReceivedCallback
  /** The trigger in place of a button. */
  buttonNode?: ReactNode
  /** Of the album. */
  maxSelectionNum?: number
  /** Opens another album than the app's own. */
  openAlbum?: () => void
  /** Offers only the first ways; "取消" counts as one. */
  optionsLength?: number
}

const options = ['取消', '从手机相册中选择', '拍摄']

/** Takes pictures from the album or the camera, whichever the user chooses. */
export function ImagesPicker({
  onMediaReceived,
  buttonNode,
  maxSelectionNum,
  openAlbum,
  optionsLength,
}: ImagesPickerProps) {
  const navigate = useNavigate()
  const { showActionSheetWithOptions } = useActionSheet()
  const openOwnAlbum = () => navigate('AlbumPage', { onMediaReceived, maxSelectionNum })
  const choose = () =>
    showActionSheetWithOptions(
      { options: options.slice(0, optionsLength || undefined), cancelButtonIndex: 0 },
      (index) => {
        if (index === 1) (openAlbum ?? openOwnAlbum)()
        if (index === 2) navigate('CameraPage', { onMediaReceived })
      },
    )
  return <UploadButton label="上传图片" face={buttonNode} onPress={choose} />
}
