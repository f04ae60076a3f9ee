import { useState } from 'react'
import { Select } from '@/components/form/Select'
import { useLoad } from '@/hooks/useLoad'
import type { CreditProject, StoredContract } from '@/services/endpoints/contracts.records'
import { useApi } from '@/services/useApi'
import { entriesOf } from '@/utils/entriesOf'
import { Field } from '../Field'
import { Arrow } from './Arrow'
import type { ContractForm } from './contractForm'

interface Props {
  form: ContractForm
  stored?: StoredContract
  locked: boolean
  change: (part: Partial<ContractForm>) => void
}

/** Ids travel as numbers and as texts. */
const told = (id?: string | number) => (id === undefined || id === null ? undefined : String(id))

const choices = (entries: readonly CreditProject[]) =>
  entries.map(({ id, name = '' }) => ({ label: name, value: told(id) }))

/** The bank that lends money for the project, and the project as the bank knows it. */
export function FinanceFields({ form, stored, locked, change }: Props) {
  const { bank } = useApi()
  const own = { id: stored?.financeProjectId, name: stored?.projectName }
  // The stored project is enough until a bank is chosen.
  const [chosenBank, setChosenBank] = useState<string>()
  const lender = chosenBank ?? (own.id == null ? told(form.financeBankId) : undefined)
  const [banks, loadBanks] = useLoad(bank.allBank)
  const [projects, loadProjects] = useLoad(bank.bankProject, lender ? { id: lender } : null)
  const bankId = told(form.financeBankId)
  const projectId = told(form.financeProjectId)

  const allBanks = entriesOf(banks.data?.data?.dataList)
  const others = entriesOf(projects.data?.data?.dataList).filter(({ id }) => told(id) !== told(own.id))
  const hasOwn = own.id != null && bankId !== undefined && bankId === told(stored?.financeBankId)
  const allProjects = hasOwn ? [own, ...others] : entriesOf(projects.data?.data?.dataList)

  const chooseBank = (value?: string) => {
    const chosen = allBanks.find(({ id }) => told(id) === value)
    setChosenBank(value)
    // Its project stays, too.
    if (value === bankId) return
    change({ financeBankId: chosen?.id, bankTenantId: chosen?.ownerTenantId, financeProjectId: undefined })
  }
  return (
    <>
      <Field
        label="授信银行"
        value={allBanks.find(({ id }) => told(id) === bankId)?.name ?? (banks.error && '加载失败')}
        locked={locked}
      >
        <Select
          aria-label="授信银行"
          placeholder="请选择金融授信银行"
          title="请选择授信银行"
          options={choices(allBanks)}
          value={bankId}
          onChange={chooseBank}
          onOpen={() => {
            if (!banks.data && !banks.loading) void loadBanks()
          }}
          loading={banks.loading}
          emptyDesc={banks.error}
          suffix={<Arrow />}
        />
      </Field>
      <Field label="授信项目" value={allProjects.find(({ id }) => told(id) === projectId)?.name} locked={locked}>
        <Select
          aria-label="授信项目"
          placeholder="请选择金融授信项目"
          title="请选择授信项目"
          options={choices(allProjects)}
          value={projectId}
          onChange={(value) => change({ financeProjectId: allProjects.find(({ id }) => told(id) === value)?.id })}
          onOpen={() => {
            if (!projects.data && !projects.loading) void loadProjects()
          }}
          loading={projects.loading}
          emptyDesc={bankId ? projects.error : '请选择授信银行'}
          suffix={<Arrow />}
        />
      </Field>
    </>
  )
}
