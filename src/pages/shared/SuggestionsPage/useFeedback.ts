import { appendFile } from '@/platform/files'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'

export interface Feedback {
  /** The category. */
  type: number
  content: string
  contractInformation: string
}

/** Sends a feedback after its pictures, one after the other. Rejects with a text for the user. */
export function useFeedback() {
  const { suggestion } = useApi()
  const [, uploadImage] = useRequest(suggestion.uploadImage)
  const [, sendFeedback] = useRequest(suggestion.feedback)

  return async (feedback: Feedback, pictures: readonly string[]) => {
    const imageFileKeys: string[] = []
    for (const [index, uri] of pictures.entries()) {
      const form = new FormData()
      await appendFile(form, 'file', { uri, name: `${index}.jpg`, type: 'multipart/form-data' })
      const { data } = await uploadImage(form, MULTIPART)
      imageFileKeys.push(data)
    }
    await sendFeedback({ ...feedback, imageFileKeys, channel: 'TAVIO-App' })
  }
}

const MULTIPART = { headers: { 'content-type': 'multipart/form-data' } }
