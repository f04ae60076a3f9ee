import { SHORT, useToast } from '@/components/dialog/useToast'

/** Tells why something is missing from a form. */
export function useWarning() {
  const toast = useToast()
  return (reason: string) => toast(reason, SHORT, 'warning')
}
