import { useTaskOptions } from '@/hooks/useTaskOptions'
import { TASK_TYPE_ENUM } from '@/utils/codes/task'

/** What todos can be about, by key, in the order in which a filter offers them. */
export function useTodoTypes(): Readonly<Record<string, string | undefined>> {
  const cleaning = useTaskOptions().find(({ value }) => value === TASK_TYPE_ENUM.DEVICE_CLEAN)
  return {
    alarm: '告警',
    warning: '分析预警',
    device_clean: cleaning?.label,
    regular_check: '定期巡检',
    device_replace: '设备更换',
    troubleshooting: '故障检修',
    other: '其他',
  }
}
