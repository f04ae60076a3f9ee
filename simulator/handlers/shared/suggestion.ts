import { groups } from '@/services/endpoints/groups'
import { failure } from '../../http/answers'
import { serve } from '../../http/routes'

const { general, suggestion } = groups['3.0']

for (const endpoint of [suggestion.uploadImage, general.upload])
  serve(endpoint, ({ world, uploads: [picture] }) => {
    if (!picture) throw failure('A0421', '请选择要上传的图片')
    return world.uploads.keep(picture)
  })

serve(suggestion.feedback, (call) => {
  if (!call.text('content')) throw failure('A0410', '请输入反馈内容')
  call.world.feedback.push({ from: call.account.id, ...call.params })
})
