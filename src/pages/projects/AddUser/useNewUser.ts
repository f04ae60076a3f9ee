import { useState } from 'react'
import { LONG } from '@/components/dialog/useToast'
import { usePress } from '@/hooks/useSend'
import type { TenantScope } from '@/services/endpoints/users.records'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { reasonOf } from '@/utils/failures'
import { trimmed } from '@/utils/trimmed'
import {
  entryIn,
  type Faults,
  faultIn,
  fieldsOf,
  isLongEnough,
  type NewUserRecord,
  refusedIn,
  TENANT_STEP,
  type Tenant,
  type UserField,
} from './newUser'

const EMPTY_FORM = { phone: '', name: '', username: '' }
const NO_TENANT: Tenant = { tenantId: '', tenantName: '' }

const ownTenant = (scope?: TenantScope): Tenant => ({
  tenantId: scope?.tenantInfo?.id ?? '',
  tenantName: scope?.tenantInfo?.name ?? '',
})

/** A new user on his way through the steps: the platform looks at what each of them asks for. */
export function useNewUser() {
  const { checkUseInfo, checkIsTenant, checkPhoneDuplicate } = useApi().addUser
  const [step, setStep] = useState(0)
  const [typed, setTyped] = useState(EMPTY_FORM)
  const form = trimmed(typed)
  const [chosen, setChosen] = useState(NO_TENANT)
  const [faults, setFaults] = useState<Faults>({})
  const [, checkUser] = useRequest(checkUseInfo)
  const [, checkPhone] = useRequest(checkPhoneDuplicate)
  const [{ data: scope }, askScope] = useRequest(checkIsTenant)
  const [loadingScope, loadScope] = usePress(() => askScope(), LONG)

  const isTopTenant = scope?.data?.isTopTenant === true
  const tenant = isTopTenant ? chosen : ownTenant(scope?.data)
  const record: NewUserRecord = { ...form, targetTenantId: tenant.tenantId, tenantName: tenant.tenantName }

  async function checkFields() {
    const fields = fieldsOf(step)
    const fault = faultIn(form, fields)
    if (fault) return setFaults({ ...faults, ...fault })
    const { data } = await checkUser(form)
    const refused = refusedIn(data?.dataList)
    setFaults(refused)
    if (!fields.some((field) => field in refused)) setStep(step + 1)
    void loadScope()
  }

  async function checkTenant() {
    try {
      const { data } = await checkPhone({ phone: form.phone, tenantId: tenant.tenantId })
      if (data === true) setStep(step + 1)
    } catch (reason) {
      setFaults({ tenant: reasonOf(reason) })
    }
  }

  const [checking, goOn] = usePress(() => (step === TENANT_STEP ? checkTenant() : checkFields()), LONG)

  return {
    step,
    form: typed,
    faults,
    tenant,
    isTopTenant,
    /** False: the user can neither choose a company nor has one of his own. */
    knowsTenant: isTopTenant || Boolean(tenant.tenantId),
    loadingScope,
    loadScope,
    record,
    checking,
    canGoOn: step === TENANT_STEP ? Boolean(tenant.tenantId) : isLongEnough(form, fieldsOf(step)),
    goOn,
    goBack() {
      setStep(step - 1)
      setFaults({ ...faults, phone: undefined, tenant: undefined })
    },
    write(field: UserField, text: string) {
      setTyped({ ...typed, [field]: entryIn(field, text, typed[field]) })
      setFaults({ ...faults, [field]: undefined })
    },
    chooseTenant(choice: Tenant) {
      setChosen(choice)
      setFaults({ ...faults, tenant: undefined })
    },
    /** The next user mostly joins the same company. */
    beginAnother() {
      setStep(0)
      setTyped(EMPTY_FORM)
      setFaults({})
    },
  }
}
