import { AutoComplete } from '@/components/form/AutoComplete'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { companyQuery } from '../companyQuery'
import { Field } from '../Field'
import { Arrow } from './Arrow'
import type { BaseItem } from './contractForm'

interface Props {
  /** The page that creates a company knows by it of which kind it is. */
  label: '资产所有方' | 'EPC'
  placeholder: string
  company: BaseItem
  locked: boolean
  onChange: (company: BaseItem) => void
}

/** A company that the platform knows, or that it gets to know on the way. */
export function CompanyField({ label, placeholder, company, locked, onChange }: Props) {
  const [, findCompanies] = useRequest(useApi().tenant.alternatives, { parallel: false })
  return (
    <Field label={label} value={company.name} locked={locked}>
      <AutoComplete<BaseItem | undefined>
        label={label}
        aria-label={label}
        hideLabel
        hideBottomLine
        placeholder={placeholder}
        value={company.name}
        suffix={<Arrow />}
        fetch={findCompanies}
        params={companyQuery}
        onChange={(picked) => onChange(picked ?? {})}
      />
    </Field>
  )
}
