import { useRef, useState } from 'react'
import { StyleSheet } from 'react-native'
import { useUnderLoading } from '@/components/dialog/useLoadingSign'
import { LONG, SHORT, useToast } from '@/components/dialog/useToast'
import { Input } from '@/components/form/Input'
import { FootBar, FootButton } from '@/components/page/FootBar'
import { FormPage } from '@/components/page/FormPage'
import { Text } from '@/components/text/Text'
import { useLeaving } from '@/hooks/useLeaving'
import { useNavigate } from '@/hooks/useNavigate'
import { useOnce } from '@/hooks/useOnce'
import { useParams } from '@/hooks/useParams'
import { useSend } from '@/hooks/useSend'
import { useWhenInFront } from '@/hooks/useWhenInFront'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { Colors } from '@/theme'
import { entriesOf } from '@/utils/entriesOf'
import { isUncertain } from '@/utils/failures'
import { trimmed } from '@/utils/trimmed'
import { companyQuery } from '../companyQuery'
import { Field } from '../Field'
import { EMPTY_TENANT, faultIn, tenantFields, tenantRequest } from './tenantForm'

export interface TenantCreateParams {
  /** What the company is in the contract: "EPC" or "资产所有方". */
  title?: string
  /** The param under which the field of the contract waits for its company. */
  triggerComponent?: string
}

/** Enters a company that the platform doesn't know yet, with its first user, into a contract. */
export default function TenantCreate() {
  const { title = '', triggerComponent = '' } = useParams<'TenantCreate'>()
  const navigate = useNavigate()
  const whenInFront = useWhenInFront()
  const toast = useToast()
  const leaving = useLeaving()
  const [typed, setTyped] = useState(EMPTY_TENANT)
  const form = { ...trimmed(typed), initPassword: typed.initPassword }
  const { projectCollections, tenant } = useApi()
  const [, createTenant] = useRequest(projectCollections.tenants)
  const [, findCompanies] = useRequest(tenant.alternatives)
  const sent = useRef(form)
  const createOnce = useOnce(async () => {
    const { data } = await findCompanies({ ...companyQuery, query: sent.current.name })
    const company = entriesOf(data?.dataList).find(({ name }) => name === sent.current.name)
    return company && { data: { tenantId: company.id } }
  }, isUncertain)
  const underLoading = useUnderLoading()
  const [sending, create] = useSend(async () => {
    const fault = faultIn(form)
    if (fault) return toast(fault, SHORT)
    const send = () => {
      sent.current = form
      return createTenant(tenantRequest(form, title))
    }
    const { data } = await underLoading(createOnce(send))
    const company = { id: data?.tenantId, name: sent.current.name }
    if (tenantFields.some(({ key }) => sent.current[key] !== form[key]))
      toast('上次提交的公司已新增，本次修改未生效', LONG, 'warning')
    else if (leaving.aborted) toast('公司新增成功', LONG, 'success')
    whenInFront(() => navigate('ContractEdit', { [triggerComponent]: company }))
  })

  return (
    <FormPage
      title={`新增${title}`}
      foot={
        <FootBar>
          <FootButton type="primary" loading={sending} onPress={create}>
            确定
          </FootButton>
        </FootBar>
      }
    >
      {tenantFields.map(({ key, label, type, clean }) => (
        <Field key={key} label={label}>
          <Input
            aria-label={label}
            type={type}
            clean={clean}
            autoCapitalize="none"
            placeholder={`请输入${label}`}
            value={typed[key]}
            onChange={(text) => setTyped((last) => ({ ...last, [key]: text }))}
          />
        </Field>
      ))}
      <Text style={styles.hint}>密码长度不少于八位数，需要包含大、小写字母和数字</Text>
    </FormPage>
  )
}

const styles = StyleSheet.create({
  hint: { marginTop: 8, fontSize: 12, lineHeight: 18, color: Colors.txtDesc },
})
