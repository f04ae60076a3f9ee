import { Input } from '@/components/form/Input'
import type { StoredContract } from '@/services/endpoints/contracts.records'
import type { TemplateAttribute } from '@/services/endpoints/templates.records'
import { Field } from '../Field'
import { AddressPickerInput } from './AddressPickerInput'
import { CompanyField } from './CompanyField'
import { attributeOf, type ContractForm, withAttribute } from './contractForm'
import { DatePickerInput } from './DatePickerInput'
import { FinanceFields } from './FinanceFields'
import { MultiSelectInput } from './MultiSelectInput'
import { PriceField } from './PriceField'
import { SwitchField } from './SwitchField'
import { TemplateField } from './TemplateField'
import { contractAttributes, namesOf, optionsOf } from './template'
import { useCodeCheck } from './useCodeCheck'

interface Props {
  form: ContractForm
  change: (part: Partial<ContractForm>) => void
  template: readonly TemplateAttribute[]
  stored?: StoredContract
  /** The contract is only read. */
  locked: boolean
}

const required = (message: string) => [{ required: true, message }]
const plainName = { pattern: /^[a-zA-Z0-9\u4e00-\u9fa5_.\xb7]*\s*$/, message: '请输入字母、数字、汉字和下划线的组合' }

/** What a contract tells about its project. */
export function ContractFields({ form, change, template, stored, locked }: Props) {
  const { code, signDate, stationName, stationAliasName, owner, EPC, location, attributes, modeSwitch } = form
  /** What the contract is about stays as it was signed. */
  const isFixed = (signed: unknown) => locked || Boolean(signed)
  const checkCode = useCodeCheck(stored?.code)
  const elements = optionsOf(template.find(({ attributeCode }) => attributeCode === 'StationElements'))
  const setAttribute = (name: string) => (value: string) =>
    change({ attributes: withAttribute(attributes, name, value) })

  return (
    <>
      <Field label="合同编号" note="如无请输入虚拟合同，虚拟合同编号规则：XN+日期+序号" value={code} locked={locked}>
        <Input
          aria-label="合同编号"
          placeholder="请输入合同编号"
          rules={required('请输入合同编号')}
          value={code}
          onChange={(text) => change({ code: text })}
          onBlur={() => checkCode(code)}
        />
      </Field>
      <Field
        label="合同日期"
        note="合同日期为签订日期，如无请输入信息录入日期"
        value={signDate}
        locked={isFixed(stored?.signDate)}
      >
        <DatePickerInput label="合同日期" value={signDate} onChange={(date) => change({ signDate: date })} />
      </Field>
      <Field
        label="场站名称"
        note="建议命名方式：城市+公司商号+装机容量+分布式光伏"
        value={stationName}
        locked={locked}
      >
        <Input
          aria-label="场站名称"
          placeholder="请输入场站名称"
          rules={[...required('请输入场站名称'), plainName]}
          value={stationName}
          onChange={(text) => change({ stationName: text })}
        />
      </Field>
      <Field label="场站简称" note="建议命名方式：商号+智慧光伏" value={stationAliasName} locked={locked}>
        <Input
          aria-label="场站简称"
          placeholder="请输入场站简称"
          rules={required('请输入场站简称')}
          value={stationAliasName}
          onChange={(text) => change({ stationAliasName: text })}
        />
      </Field>
      <Field label="项目编号" optional value={attributeOf(attributes, 'ProjNum')} locked={locked}>
        <Input
          aria-label="项目编号"
          placeholder="请输入项目编号"
          rules={[plainName]}
          value={attributeOf(attributes, 'ProjNum')}
          onChange={setAttribute('ProjNum')}
        />
      </Field>
      <Field label="场站元素" value={namesOf(elements, attributeOf(attributes, 'StationElements'))} locked={locked}>
        <MultiSelectInput
          label="场站元素"
          options={elements}
          value={attributeOf(attributes, 'StationElements')}
          onChange={setAttribute('StationElements')}
        />
      </Field>
      <CompanyField
        label="资产所有方"
        placeholder="请输入电站业主公司全称"
        company={owner}
        locked={isFixed(stored?.ownerTenantId)}
        onChange={(company) => change({ owner: company })}
      />
      <CompanyField
        label="EPC"
        placeholder="请输入EPC名称"
        company={EPC}
        locked={locked}
        onChange={(company) => change({ EPC: company })}
      />
      <SwitchField
        label="是否是金融贷款模式"
        value={modeSwitch}
        locked={locked}
        onChange={(on) =>
          change({ modeSwitch: on, financeBankId: undefined, bankTenantId: undefined, financeProjectId: undefined })
        }
      />
      <Field label="场站地址" value={location.address} locked={isFixed(stored?.stationInfo?.location?.adcode)}>
        <AddressPickerInput
          label="场站地址"
          value={location.address}
          onChange={(place) => change({ location: place })}
        />
      </Field>
      <PriceField
        category={form.priceTemplateCategory}
        locked={locked}
        onChange={(category) => change({ priceTemplateCategory: category })}
      />
      <SwitchField
        label="是否触发特殊电价"
        value={form.specialPriceTriggerStatus === 'enable'}
        locked={locked}
        onChange={(on) => change({ specialPriceTriggerStatus: on ? 'enable' : 'disable' })}
      />
      {modeSwitch && <FinanceFields form={form} stored={stored} locked={locked} change={change} />}
      {contractAttributes(template).map((attribute) => (
        <TemplateField
          key={attribute.attributeCode}
          attribute={attribute}
          value={attributeOf(attributes, attribute.attributeCode ?? '')}
          locked={locked}
          onChange={setAttribute(attribute.attributeCode ?? '')}
        />
      ))}
    </>
  )
}
