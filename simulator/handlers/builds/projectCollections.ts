import { groups } from '@/services/endpoints/groups'
import { failure } from '../../http/answers'
import { serve } from '../../http/routes'

const { projectCollections } = groups['3.0']

/** Makers of the devices that a builder enters, by kind. */
const makers: Record<string, Record<string, string>> = {
  ElectricMeter: { CET: '中电' },
  DataCollector: { CET: '中电', YH: '远衡仪表' },
}

serve(projectCollections.attributes, ({ text }) => {
  const known = makers[text('template_code')]
  if (!known) throw failure('A0404', '设备模板不存在')
  return {
    dataList: [
      { attributeCode: 'NEMN', attributeName: '对应国网电表号', attributeTypeCode: 'text', attributeInfoOptions: [] },
      {
        attributeCode: 'Manufacturer',
        attributeName: '厂家',
        attributeTypeCode: 'set',
        attributeInfoOptions: Object.entries(known).map(([attributeCode, attributeName]) => ({
          attributeCode,
          attributeName,
        })),
        attributeRequired: true,
      },
    ],
  }
})
