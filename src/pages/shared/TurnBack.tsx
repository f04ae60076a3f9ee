import { useEffect } from 'react'
import { SHORT, useToast } from '@/components/dialog/useToast'
import { PageContainer } from '@/components/page/PageContainer'
import { useGoBack } from '@/hooks/useGoBack'

interface TurnBackProps {
  message: string
  type?: 'error'
}

/** In place of a page that was opened without what it shows: says so and goes back. */
export function TurnBack({ message, type }: TurnBackProps) {
  const goBack = useGoBack()
  const toast = useToast()
  useEffect(() => {
    toast(message, SHORT, type)
    goBack()
  }, [goBack, toast, message, type])
  return <PageContainer title="" />
}
