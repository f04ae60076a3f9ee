import { Input } from '@/components/form/Input'
import { Select } from '@/components/form/Select'
import type { TemplateAttribute } from '@/services/endpoints/templates.records'
import { Field } from '../Field'
import { Arrow } from './Arrow'
import { DatePickerInput } from './DatePickerInput'
import { MultiSelectInput } from './MultiSelectInput'
import { namesOf, optionsOf } from './template'

interface Props {
  attribute: TemplateAttribute
  value: string
  locked: boolean
  onChange: (value: string) => void
}

const capacityRule = { pattern: /^([1-9]\d{0,4}|100000)(\.\d{1,2})?$/, message: '请输入正确的装机容量' }

/** Something that the platform wants to know of the station. */
export function TemplateField({ attribute, value, locked, onChange }: Props) {
  const { attributeCode, attributeName: label = '' } = attribute
  const isCapacity = attributeCode === 'FinishedPowerCapacity'
  const kind = attribute.attributeTypeCode ?? ''
  const options = optionsOf(attribute)
  const field = { 'aria-label': label, label, value, onChange }
  return (
    <Field label={label} value={namesOf(options, value)} locked={locked}>
      {kind === 'set' ? (
        <Select
          aria-label={label}
          placeholder={`请选择${label}`}
          options={options.map(({ code, name }) => ({ label: name, value: code }))}
          value={value}
          onChange={onChange}
          suffix={<Arrow />}
        />
      ) : kind === 'multiSet' ? (
        <MultiSelectInput {...field} options={options} />
      ) : kind === 'date' || kind === 'dateTime' ? (
        <DatePickerInput {...field} />
      ) : (
        <Input
          aria-label={label}
          placeholder={`请输入${label}`}
          keyboardType={isCapacity ? 'decimal-pad' : 'default'}
          value={value}
          onChange={onChange}
          rules={[{ required: true, message: `请输入${label}` }, ...(isCapacity ? [capacityRule] : [])]}
        />
      )}
    </Field>
  )
}
