import { groups } from '@/services/endpoints/groups'
import { codes, failure } from '../../http/answers'
import { serve } from '../../http/routes'
import { stationTemplate } from '../../world/contracts'

serve(groups['3.0'].thingTemplate.attributes, ({ text }) => {
  if (text('code') !== 'DistributedPV') throw failure(codes.refused, '模板不存在')
  return { dataList: [...stationTemplate] }
})
