import { useRef, useState } from 'react'
import { SHORT, useToast } from '@/components/dialog/useToast'
import { FootBar, FootButton } from '@/components/page/FootBar'
import { FormPage } from '@/components/page/FormPage'
import { LoadState } from '@/components/page/LoadState'
import { PageContainer } from '@/components/page/PageContainer'
import { useFresh } from '@/hooks/useFresh'
import { useLoad } from '@/hooks/useLoad'
import { useParams } from '@/hooks/useParams'
import type { AddressPick, StoredContract } from '@/services/endpoints/contracts.records'
import type { TemplateAttribute } from '@/services/endpoints/templates.records'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { checkPermission } from '@/store/checkPermission'
import { Colors } from '@/theme'
import { entriesOf } from '@/utils/entriesOf'
import { useWorkspace } from '@/workspace/useWorkspace'
import { contractRights } from '../contractRights'
import { ContractFields } from './ContractFields'
import { type ContractForm, changesOfOthers, EMPTY_CONTRACT, initRecord } from './contractForm'
import { useContractSave } from './useContractSave'

export interface ContractEditParams {
  /** Without one a new contract is written. */
  id?: string | number
  /** From the map. What was picked elsewhere comes back under the names that the fields have chosen. */
  addressPicker?: AddressPick
}

/** What the platform wants to know of a station with PV. */
const TEMPLATE = { code: 'DistributedPV', size: -1 }

/** A contract, with all that it says of the project: to be written, read and changed. */
export default function ContractEdit() {
  const { id } = useParams<'ContractEdit'>()
  const { constract, thingTemplate } = useApi()
  const toast = useToast()
  const tell = (reason: string) => toast(reason, SHORT)
  const [contract, loadContract] = useLoad(constract.show, id ? { id } : null, tell)
  const [template, loadTemplate] = useLoad(thingTemplate.attributes, TEMPLATE, tell)
  const title = id ? '项目详情' : '项目录入'

  if (template.data && (contract.data || !id)) {
    const stored = id ? (contract.data?.data ?? {}) : undefined
    return <Editor id={id} title={title} stored={stored} template={entriesOf(template.data.data?.dataList)} />
  }
  const hasFailed = [contract, template].some(({ data, loading, error }) => !data && !loading && error !== undefined)
  return (
    <PageContainer title={title} backgroundColor={Colors.white}>
      <LoadState
        failed={hasFailed}
        onRetry={() => {
          if (!contract.data) void loadContract()
          if (!template.data) void loadTemplate()
        }}
      />
    </PageContainer>
  )
}

interface EditorProps {
  id?: string | number
  title: string
  stored?: StoredContract
  template: readonly TemplateAttribute[]
}

function Editor({ id, title, stored: opened, template }: EditorProps) {
  const { edit } = contractRights[useWorkspace().id]
  const mayEdit = !edit || checkPermission(edit)
  const [stored, setStored] = useState(opened)
  const [form, setForm] = useState(() => (stored ? initRecord(stored) : EMPTY_CONTRACT))
  const change = (part: Partial<ContractForm>) => setForm((last) => ({ ...last, ...part }))
  const [editing, setEditing] = useState(false)
  const locked = stored !== undefined && !editing
  const [, getContract] = useRequest(useApi().constract.show)
  /** It may be stored although the answer was lost. */
  const sent = useRef<ContractForm[]>([])
  const [saving, save] = useContractSave(id, template, async (written) => {
    const now = stored && (await getContract({ id })).data
    if (!now) return
    const own = sent.current
    const takeChanges = (last: ContractForm) => changesOfOthers(last, initRecord(stored), initRecord(now), own)
    if (Object.keys(takeChanges(written)).length === 0) return void own.push(written)
    // All of it is sent back: what others have written meanwhile would be lost.
    setStored(now)
    sent.current = []
    setForm((last) => ({ ...last, ...takeChanges(last) }))
    throw '合同已有更新，请核对后再保存'
  })
  const [opening, open] = useFresh(
    async () => (await getContract({ id })).data,
    (now) => {
      setStored(now)
      setForm(initRecord(now))
      setEditing(true)
    },
  )

  const button = locked ? (
    <FootButton type="primary" disabled={opening} onPress={open}>
      修改
    </FootButton>
  ) : (
    <FootButton type="primary" loading={saving} onPress={() => save(form)}>
      {stored ? '保存' : '确定'}
    </FootButton>
  )
  return (
    <FormPage title={title} foot={mayEdit && <FootBar step={editing ? 'write' : 'read'}>{button}</FootBar>}>
      <ContractFields form={form} change={change} template={template} stored={stored} locked={locked} />
    </FormPage>
  )
}
