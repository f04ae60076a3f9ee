import { completeUserLater } from '@/services/session'
import { CodeForm } from './CodeForm'
import { useOutside } from './useOutside'

export function CodeVerifyPage() {
  const road = useOutside()
  return <CodeForm road={{ ...road, follow: async (result) => completeUserLater('3.0', result) }} />
}
