import { PickerField } from '@/components/form/select/PickerField'
import { useNavigate } from '@/hooks/useNavigate'
import { useParams } from '@/hooks/useParams'
import { useUpdateEffect } from '@/hooks/useUpdateEffect'
import type { AddressPick } from '@/services/endpoints/contracts.records'
import { Arrow } from './Arrow'

interface Props {
  label: string
  value?: string
  onChange: (place: AddressPick) => void
}

/** An address that is looked for on the map. */
export function AddressPickerInput({ label, value, onChange }: Props) {
  const navigate = useNavigate()
  const { addressPicker } = useParams<'ContractEdit'>()
  useUpdateEffect(() => {
    if (addressPicker) onChange(addressPicker)
  }, [addressPicker])
  return (
    <PickerField
      aria-label={label}
      placeholder={`请输入${label}`}
      value={value}
      suffix={<Arrow />}
      onPress={() => navigate('AddressSearch')}
    />
  )
}
