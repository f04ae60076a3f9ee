import { useNavigation } from '@react-navigation/native'
import { useEffect } from 'react'
import { PageContainer } from '@/components/PageContainer'
import { SHORT, useToast } from '@/components/useToast'

interface TurnBackProps {
  message: string
  type?: 'error'
}

/** In place of a page that was opened without what it shows: says so and goes back. */
export function TurnBack({ message, type }: TurnBackProps) {
  const navigation = useNavigation()
  const toast = useToast()
  useEffect(() => {
    toast(message, SHORT, type)
    if (navigation.canGoBack()) navigation.goBack()
  }, [navigation, toast, message, type])
  return <PageContainer title="" />
}
