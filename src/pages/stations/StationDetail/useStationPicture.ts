import { useState } from 'react'
import { SHORT, useToast } from '@/components/dialog/useToast'
import { useLoad } from '@/hooks/useLoad'
import { useSend } from '@/hooks/useSend'
import { appendFile } from '@/platform/files'
import type { StationBackground } from '@/services/endpoints/stations.records'
import type { Endpoint } from '@/services/endpoints/types'
import { ImageResize } from '@/utils/ImageResize'

/** Pixels that a picture of the header card has at most, each way. */
const SIZE = 960

export interface StationPicture {
  uri?: string
  sending: boolean
  replace: (picked: string | string[]) => void
  load: () => Promise<void>
}

/** The picture of the header card: that of the platform until the user sends another. */
export function useStationPicture(
  endpoint: Endpoint<StationBackground | undefined>,
  params: object,
  upload: (form: FormData) => Promise<unknown>,
): StationPicture {
  const toast = useToast()
  const [background, load] = useLoad(endpoint, params, (reason) => toast(reason, SHORT))
  const [sent, setSent] = useState<string>()

  const [sending, replace] = useSend(async (picked: string | string[]) => {
    const [uri] = [picked].flat()
    const picture = uri && (await ImageResize(uri, SIZE))
    if (!picture) return
    const form = new FormData()
    await appendFile(form, 'file', { uri: picture.uri, name: '1.jpg', type: 'multipart/form-data' })
    await upload(form)
    setSent(picture.uri)
  })

  return {
    uri: sent ?? background.data?.data?.fileUrl,
    sending,
    replace,
    async load() {
      if (await load()) setSent(undefined)
    },
  }
}
