import { Radio } from '@/components/form/Radio'
import { LoadingIcon } from '@/components/page/LoadingIcon'
import { RetryButton } from '@/components/page/RetryButton'
import { useLoad } from '@/hooks/useLoad'
import { useApi } from '@/services/useApi'
import { entriesOf } from '@/utils/entriesOf'
import { type DeviceKind, kinds } from '../devices'
import type { Entry } from '../useEntry'
import { ModalFormItem } from './ModalFormItem'

interface Props {
  kind: DeviceKind
  entry: Entry
}

/** The makers that the platform knows, asked for at each opening of the sheet. */
export function Manufacturers({ kind, entry: { form, edit } }: Props) {
  const [{ data, error }, load] = useLoad(useApi().projectCollections.attributes, {
    template_code: kinds[kind].templateCode,
  })
  const attribute = entriesOf(data?.data?.dataList).find(({ attributeCode }) => attributeCode === 'Manufacturer')
  const options = entriesOf(attribute?.attributeInfoOptions).map(({ attributeCode, attributeName }) => ({
    label: String(attributeName ?? attributeCode),
    value: attributeCode,
  }))
  return (
    <ModalFormItem label="电表厂家">
      {options.length > 0 ? (
        <Radio options={options} val={form.manufacturer} onChange={(manufacturer) => edit({ manufacturer })} />
      ) : data || error ? (
        <RetryButton onPress={load} style={{ alignSelf: 'flex-start' }} />
      ) : (
        <LoadingIcon type="lottie" size="small" />
      )}
    </ModalFormItem>
  )
}
