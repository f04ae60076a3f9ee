import { alert } from '@/platform/alert'
import { downloadForUser } from '@/platform/files'
import { requestStorage } from '@/platform/storagePermission'
import { redact } from '@/services/redact'

const rationale = {
  title: '存储权限',
  message: '应用程序需要访问您的存储空间才能下载文件',
  buttonPositive: '确定',
}

async function maySave() {
  try {
    return (await requestStorage('save files', rationale)) !== false
  } catch (error) {
    console.warn('The permission could not be asked for:', error)
    return false
  }
}

/**
 * Saves the file behind a link for the user and answers its path. Without one nothing was saved; if that was not the
 * user's wish, he has been told.
 */
export async function downloadBillFile(url: string, name: string): Promise<string | undefined> {
  if (!(await maySave())) {
    alert('Storage permission denied')
    return undefined
  }
  try {
    return await downloadForUser(url, name)
  } catch (error) {
    // The text of a failure may hold the signed link.
    console.log('The file could not be saved:', redact(String(error)))
    alert('文件失败', '下载文件时出现错误。')
    return undefined
  }
}
