import { groups } from '@/services/endpoints/groups'
import { failure } from '../../http/answers'
import type { Call } from '../../http/call'
import { serve } from '../../http/routes'

const { messageConvert } = groups['2.0']

const types = ['设备告警', '电站状态异常', '低效预警', '运维任务', '系统通知']

const configOf = (index: number, { world, account }: Call) => ({
  messageTypeId: index + 1,
  messageName: types[index],
  enableSystemPush: !world.mutedMessages.has(`${account.id} ${index + 1}`),
})

serve(messageConvert.allConfig, (call) => ({ dataList: types.map((_, index) => configOf(index, call)) }))

serve(messageConvert.updateConfig, (call) => {
  const { world, account, number } = call
  const id = number('messageTypeId')
  if (!types[id - 1]) throw failure('A0404', '消息类型不存在')
  const muted = `${account.id} ${id}`
  if (!world.mutedMessages.delete(muted)) world.mutedMessages.add(muted)
  return { enableSystemPush: configOf(id - 1, call).enableSystemPush }
})
