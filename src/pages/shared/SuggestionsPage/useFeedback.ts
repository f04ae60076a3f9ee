import { type HeldFile, uploadFiles } from '@/services/uploadFiles'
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

  return async (feedback: Feedback, pictures: readonly HeldFile[], onProgress: (share: number) => void) => {
    const references = await uploadFiles(pictures, uploadImage, { atOnce: 1, onProgress })
    const imageFileKeys = references.map(({ key }) => key)
    await sendFeedback({ ...feedback, imageFileKeys, channel: 'TAVIO-App' })
  }
}
