import type { ReactNode } from 'react'
import { useActionSheet } from '@/components/dialog/useActionSheet'
import type { MediaReceivedCallback } from '@/components/media/ImagesPicker'
import { UploadButton } from '@/components/media/UploadButton'
import { useNavigate } from '@/hooks/useNavigate'

interface CoverPickerProps {
  /** Gets the cropped picture. */
  onMediaReceived: MediaReceivedCallback
  /** The trigger in place of a button. */
  buttonNode?: ReactNode
  onUseDefaultBg?: () => void
}

const sheet = { options: ['取消', '更换封面', '恢复成默认背景'], cancelButtonIndex: 0 }

/** Changes the picture behind a page, or takes the standard one again. */
export function CoverPicker({ onMediaReceived, buttonNode, onUseDefaultBg }: CoverPickerProps) {
  const navigate = useNavigate()
  const { showActionSheetWithOptions } = useActionSheet()
  const choose = () =>
    showActionSheetWithOptions(sheet, (index) => {
      if (index === 1) {
        console.log('handlePressPick')
        navigate('AlbumPage', { onMediaReceived, maxSelectionNum: 1, isCropper: true })
      }
      if (index === 2) onUseDefaultBg?.()
    })
  return <UploadButton label="上传图片" face={buttonNode} onPress={choose} />
}
