import { useLoading } from '@/components/dialog/useLoading'
import { SHORT, useToast } from '@/components/dialog/useToast'
import { DEMO_LOGIN_ACCOUNT, DEMO_LOGIN_PASSWORD } from '@/config/environment'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { reasonOf } from '@/utils/failures'

/**
 * Tries loading signs around a real request. Nobody is logged in: a success leaves the sign for the user to tap away,
 * a failure plays through toasts and signs that end each other. Answers whether it succeeded.
 */
export function useTestLogin() {
  const toast = useToast()
  const [show, close] = useLoading()
  const [, login] = useRequest(useApi().user.passwordLogin)

  return async () => {
    show('start')
    try {
      await login({ account: DEMO_LOGIN_ACCOUNT, pwd: DEMO_LOGIN_PASSWORD, rememberMe: false })
      return true
    } catch (error) {
      close()
      toast(reasonOf(error), SHORT)
      toast('测试', SHORT)
      show('1')
      show('2')
      close()
      close()
      return false
    }
  }
}
