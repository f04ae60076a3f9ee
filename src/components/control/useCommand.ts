import { useNavigation } from '@react-navigation/native'
import { LONG, SHORT, useToast } from '@/components/dialog/useToast'
import { useNavigate } from '@/hooks/useNavigate'
import { useSend } from '@/hooks/useSend'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { CANCELED, isUnanswered } from '@/utils/failures'
import { useWorkspace } from '@/workspace/useWorkspace'
import type { CommandResult } from './CommandResultBanner'

export type CommandOrder = 'open' | 'close'

export const commandLabels: Record<CommandOrder, string> = { open: '开机', close: '关机' }
const commands: Record<CommandOrder, string> = { open: 'on', close: 'off' }

/** How the platform refuses a password. */
const WRONG_PASSWORD = '密码校验失败'

/**
 * Switches inverters on or off. With a station the app goes on to where the user sees them; otherwise their own page
 * hears what became of the command.
 */
export function useCommand(stationId?: string | number, onResult?: (result: CommandResult) => void) {
  const { afterCommand } = useWorkspace().station
  const navigation = useNavigation()
  const navigate = useNavigate()
  const toast = useToast()
  const [, update] = useRequest(useApi().control.update)

  const report = (result: CommandResult) => {
    if (!stationId) onResult?.(result)
    // A notification has opened meanwhile: it stays.
    else if (!navigation.isFocused()) toast(result.message, LONG)
    else if (result.type === 'success' && afterCommand === 'StationDetail') {
      navigate('StationDetail', { stationId, activeTab: 'run' })
      // That page has no place for it.
      toast(result.message, LONG, 'success')
    } else navigate('DeviceList', { stationId, tab: 'Inverter', orderInfo: result })
  }

  return useSend(async (order: CommandOrder, password: string, devices: readonly { code: string }[]) => {
    const label = `【${commandLabels[order]}】`
    try {
      // It travels as one step of the path, whatever signs it has.
      await update({
        password: encodeURIComponent(password),
        command: commands[order],
        thingCodes: devices.map(({ code }) => code),
      })
    } catch (reason) {
      // The user is logged out, or it is another one by now.
      if (reason === CANCELED) throw reason
      if (reason === WRONG_PASSWORD) toast(WRONG_PASSWORD, SHORT, 'warning')
      else if (isUnanswered(reason))
        report({
          type: 'unknown',
          message: `${label}未收到平台答复，指令可能已下发，请一分钟后刷新页面查看设备状态`,
        })
      else report({ type: 'error', message: `${label}指令下发失败` })
      return
    }
    report({ type: 'success', message: `${label}指令下发成功，请您一分钟后刷新页面查看设备状态` })
  })
}
