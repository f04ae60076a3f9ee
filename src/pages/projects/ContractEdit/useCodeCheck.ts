import { SHORT, useToast } from '@/components/dialog/useToast'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { codeFault } from './validityForm'

/** Tells what is wrong with the number of a contract as soon as it is written, but not of the one that it has. */
export function useCodeCheck(own?: string) {
  const toast = useToast()
  const [, findCode, lookup] = useRequest(useApi().constract.exist, { parallel: false })
  return async (written: string) => {
    const code = written.trim()
    lookup.abort()
    if (code && code === own) return
    const fault = codeFault(code)
    if (fault) return toast(fault, SHORT)
    try {
      const { data } = await findCode({ columnName: 'code', columnValue: code })
      if (data === true) toast('该合同编号已存在', SHORT)
    } catch (reason) {
      console.log('Nobody knows whether the number is taken:', reason)
    }
  }
}
