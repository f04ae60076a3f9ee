import { useEffect } from 'react'
import { useParams } from '@/hooks/useParams'
import { redact } from '@/services/redact'
import { TurnBack } from '../TurnBack'
import { WebPage } from '../web/WebPage'

export interface SupportWebViewParams {
  url: string
  title?: string
  /** Off: the web page fills the screen. */
  withHeader?: boolean
}

/** A web page of the platform. */
export default function SupportWebView() {
  const { url, title, withHeader }: Partial<SupportWebViewParams> = useParams<'SupportWebView'>()
  useEffect(() => console.log('Web page:', redact(url)), [url])
  if (!url) return <TurnBack message="url 不能为空" type="error" />
  return <WebPage url={url} title={title} withHeader={withHeader} />
}
