import type { ReactNode } from 'react'
import { PICKER_OPEN, type PickedDocument, pickPdf } from '@/platform/documentPicker'
import { requestStorage } from '@/platform/storagePermission'
import { UploadButton } from './UploadButton'

interface FilesPickerProps {
  onMediaReceived: (files: PickedDocument[]) => void
  /** The trigger in place of a button. */
  buttonNode?: ReactNode
}

const rationale = {
  title: '内存访问权限',
  message: '请授权内存访问权限，否则无法上传文件',
  buttonNeutral: '稍后处理',
  buttonNegative: '拒绝',
  buttonPositive: '同意',
}

async function mayRead(): Promise<boolean> {
  try {
    return (await requestStorage('read files', rationale)) !== false
  } catch (error) {
    console.warn(error)
    return false
  }
}

/** Takes PDF files from the phone. */
export function FilesPicker({ onMediaReceived, buttonNode }: FilesPickerProps) {
  async function choose() {
    if (!(await mayRead())) return
    try {
      const files = await pickPdf()
      if (files.length) onMediaReceived(files)
      else console.warn('cancelled')
    } catch (error) {
      if ((error as { code?: string }).code !== PICKER_OPEN) throw error
      console.warn('multiple pickers were opened, only the last will be considered')
    }
  }
  return <UploadButton label="上传PDF" face={buttonNode} onPress={choose} />
}
