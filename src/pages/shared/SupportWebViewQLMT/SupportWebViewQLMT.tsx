import { useEffect, useState } from 'react'
import { SHORT } from '@/components/dialog/useToast'
import { useParams } from '@/hooks/useParams'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { WebPage } from '../web/WebPage'

const NO_ACCESS = '您暂无访问权限'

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
      tip={refused ? NO_ACCESS : undefined}
      failure={(answer ? !answer.data : error !== undefined) ? NO_ACCESS : undefined}
    />
  )
}
