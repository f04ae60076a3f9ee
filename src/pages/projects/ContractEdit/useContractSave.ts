import { StackActions, useNavigation } from '@react-navigation/native'
import { useEffect, useRef } from 'react'
import { useUnderLoading } from '@/components/dialog/useLoadingSign'
import { LONG, SHORT, useToast } from '@/components/dialog/useToast'
import { useSend } from '@/hooks/useSend'
import { useWhenInFront } from '@/hooks/useWhenInFront'
import type { TemplateAttribute } from '@/services/endpoints/templates.records'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { events } from '@/utils/events'
import { isForUsers, isUnanswered, isUncertain } from '@/utils/failures'
import { type ContractForm, recordOf } from './contractForm'
import { contractAttributes } from './template'
import { validityForm } from './validityForm'

/**
 * Sends a contract that is whole and returns to the list, which shows it at once. Right before it is sent `check` may
 * refuse it.
 */
export function useContractSave(
  id: string | number | undefined,
  template: readonly TemplateAttribute[],
  check: (form: ContractForm) => Promise<void>,
) {
  const navigation = useNavigation()
  const whenInFront = useWhenInFront()
  const toast = useToast()
  const underLoading = useUnderLoading()
  const { constract } = useApi()
  const [, send] = useRequest(id ? constract.update : constract.create)
  const mayBeSaved = useRef(false)
  useEffect(
    () => () => {
      // The list to which the user goes back may lack it.
      if (mayBeSaved.current) events.emit('savedLate')
    },
    [],
  )

  return useSend(async (form: ContractForm) => {
    const contract = recordOf(form)
    const fault = validityForm(contract, contractAttributes(template))
    if (fault) return toast(fault, SHORT)
    try {
      await underLoading(check(form).then(() => send(id ? { ...contract, id, contractId: id } : contract)))
      mayBeSaved.current = false
    } catch (reason) {
      mayBeSaved.current ||= id ? isUnanswered(reason) : isUncertain(reason)
      if (mayBeSaved.current && !navigation.isFocused()) events.emit('savedLate')
      // Its number may be taken by the earlier try: under another one it would be there twice.
      if (!id && mayBeSaved.current && isForUsers(reason) && !isUnanswered(reason))
        return toast(`${reason}，上次提交可能已成功，请返回列表核对`, LONG)
      throw reason
    }
    toast(id ? '项目修改成功' : '项目录入成功', SHORT, 'success')
    const list = StackActions.popTo('ContractManager', { update: Math.random() }, { merge: true })
    whenInFront(() => navigation.dispatch(list))
  })
}
