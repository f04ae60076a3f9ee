import { useEffect, useState } from 'react'
import { SHORT } from '@/components/dialog/useToast'
import { useParams } from '@/hooks/useParams'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { WebPage } from '../web/WebPage'

export interface SupportWebViewQLMTParams {
  title?: string
  withHeader?: boolean
}

/** The learning site. The platform gives each user an address of their own. */
export default function SupportWebViewQLMT() {
  const { title, withHeader } = useParams<'SupportWebViewQLMT'>()
  const [{ data: answer, error }, askAddress] = useRequest(useApi().user.appQLMT)
  const [refused, setRefused] = useState(false)

  useEffect(() => {
    askAddress().then(
      ({ data }) => setRefused(!data),
      () => setRefused(true),
    )
  }, [askAddress])

  useEffect(() => {
    if (!refused) return
    const timer = setTimeout(() => setRefused(false), SHORT)
    return () => clearTimeout(timer)
  }, [refused])

  return (
    <WebPage
      url={answer?.data}
      title={title}
      withHeader={withHeader}
      tip={refused ? '您暂无访问权限' : undefined}
      failed={answer ? !answer.data : error !== undefined}
    />
  )
}
