import { StackActions, useNavigation } from '@react-navigation/native'
import { Pressable, ScrollView, StyleSheet } from 'react-native'
import { LONG, SHORT, useToast } from '@/components/dialog/useToast'
import { Form } from '@/components/form/Form'
import { FootBar, FootButton } from '@/components/page/FootBar'
import { PageContainer } from '@/components/page/PageContainer'
import type { TodoEditorParams } from '@/components/task/editorParams'
import { Text } from '@/components/text/Text'
import { useLeaving } from '@/hooks/useLeaving'
import { useNavigate } from '@/hooks/useNavigate'
import { useOnce } from '@/hooks/useOnce'
import { useParams } from '@/hooks/useParams'
import { useSend } from '@/hooks/useSend'
import { useWhenInFront } from '@/hooks/useWhenInFront'
import type { CompanyUser, OmCompany } from '@/services/endpoints/account.records'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { Colors } from '@/theme'
import { entriesOf } from '@/utils/entriesOf'
import { isUncertain } from '@/utils/failures'
import { PickedField } from '../form/PickedField'
import { TaskFormItem } from '../form/TaskFormItem'

export interface RelatedOperatorsParams {
  companyParams?: OmCompany
  /** Who answers for the company. */
  ownerParam?: CompanyUser
  /** For the task that is written next. */
  tempParams?: TodoEditorParams
}

/** Lets another company maintain the user's stations, and begins a task for it. */
export default function RelatedOperators() {
  const { companyParams: company, ownerParam: lead, tempParams } = useParams<'RelatedOperators'>()
  const navigation = useNavigation()
  const navigate = useNavigate()
  const whenInFront = useWhenInFront()
  const toast = useToast()
  const leaving = useLeaving()
  const { tenants } = useApi()
  const [, loadCompanies] = useRequest(tenants.getTenants)
  const [, loadUsers] = useRequest(tenants.users)
  const [, link] = useRequest(tenants.addTenants)
  const [, loadLinked] = useRequest(tenants.index)
  const linkOnce = useOnce(async () => {
    const { data } = await loadLinked()
    return entriesOf(data?.dataList).some(
      ({ tenantName, userRealName, userPhone }) =>
        tenantName === company?.tenantName && userRealName === lead?.realName && userPhone === lead?.phone,
    )
  }, isUncertain)

  const returnWith = (params: RelatedOperatorsParams) =>
    navigate('RelatedOperators', { ...params, tempParams }, { merge: false })
  const chooseCompany = () =>
    navigate('LocalSearchList', {
      getData: () => loadCompanies(),
      searchKey: 'tenantName',
      placeholder: '公司名称',
      renderItem: ({ item }: { item: OmCompany }) =>
        renderChoice(item.tenantName, () => returnWith({ companyParams: item })),
    })
  const chooseLead = () =>
    navigate('LocalSearchList', {
      getData: () => loadUsers({ tenantId: company?.tenantId }),
      searchKey: 'realName',
      placeholder: '运维负责人',
      renderItem: ({ item }: { item: CompanyUser }) =>
        renderChoice(item.realName, () => returnWith({ companyParams: company, ownerParam: item })),
    })

  const linkCompany = async () => {
    if (!company || !lead) return toast('请选择运维公司和运维负责人', SHORT, 'warning')
    const tenantRelatedReq = { tenantId: company.tenantId, userDuty: '', userExistFlag: true, userId: lead.id }
    await linkOnce(() => link({ tenantCreateReq: {}, tenantExistFlag: true, tenantRelatedReq }))
    if (leaving.aborted) toast('运维商关联成功', LONG, 'success')
    const user = { userId: lead.id, userRealName: lead.realName }
    // In place of this form: whoever comes back to it would link the company once more.
    const task = StackActions.replace('TodoEditor', { editType: 'add', ...tempParams, user })
    whenInFront(() => navigation.dispatch(task))
  }
  const [sending, submit] = useSend(linkCompany, SHORT, 'warning')

  return (
    <PageContainer title="关联运维商" backgroundColor={Colors.white} safeAreaShown>
      <Form>
        <ScrollView contentContainerStyle={styles.form}>
          <Text role="heading" style={styles.heading}>
            基础信息
          </Text>
          <TaskFormItem label="运维公司" required>
            <PickedField
              style={styles.field}
              label="运维公司"
              value={company?.tenantName}
              placeholder="公司名称"
              onPress={chooseCompany}
            />
          </TaskFormItem>
          <Text role="heading" style={styles.heading}>
            运维人员管理
          </Text>
          <TaskFormItem label="运维负责人" required>
            <PickedField
              style={styles.field}
              label="运维负责人"
              value={lead?.realName}
              placeholder="运维负责人"
              locked={!company}
              onPress={chooseLead}
            />
          </TaskFormItem>
          <TaskFormItem label="电话" required contentStyle={styles.fixed}>
            <Text style={[styles.phone, !lead && styles.hint]}>{lead?.phone ?? '手机号'}</Text>
          </TaskFormItem>
        </ScrollView>
        <FootBar>
          <FootButton type="primary" loading={sending} onPress={submit}>
            提交
          </FootButton>
        </FootBar>
      </Form>
    </PageContainer>
  )
}

const renderChoice = (name: string, onPress: () => void) => (
  <Pressable role="button" style={({ pressed }) => [styles.choice, pressed && styles.pressed]} onPress={onPress}>
    <Text style={styles.choiceText}>{name}</Text>
  </Pressable>
)

const styles = StyleSheet.create({
  form: { padding: 16 },
  heading: { marginBottom: 16, fontSize: 16, lineHeight: 22, fontWeight: 'bold', color: Colors.txtDark },
  field: { paddingLeft: 16, paddingRight: 8 },
  fixed: { backgroundColor: '#F7F7F7' },
  phone: { paddingVertical: 15, paddingHorizontal: 16, fontSize: 14, lineHeight: 20, color: Colors.txtDark },
  hint: { color: Colors.txtHint },
  choice: { marginTop: 12, marginHorizontal: 16, padding: 12, borderRadius: 8, backgroundColor: Colors.white },
  pressed: { opacity: 0.7 },
  choiceText: { fontSize: 14, lineHeight: 20, color: Colors.txtDark, textAlign: 'center' },
})
