import { useNavigation } from '@react-navigation/native'
import { useRef, useState } from 'react'
import { Pressable, ScrollView, StyleSheet } from 'react-native'
import { useUnderLoading } from '@/components/dialog/useLoadingSign'
import { LONG, useToast } from '@/components/dialog/useToast'
import { AboveKeyboard } from '@/components/page/AboveKeyboard'
import { FootBar, FootButton } from '@/components/page/FootBar'
import { LoadState } from '@/components/page/LoadState'
import { PageContainer } from '@/components/page/PageContainer'
import { useLeaving } from '@/hooks/useLeaving'
import { useOnce } from '@/hooks/useOnce'
import { useSend } from '@/hooks/useSend'
import { keyboard } from '@/platform/keyboard'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { Colors } from '@/theme'
import { isUncertain, reasonOf } from '@/utils/failures'
import { useWorkspace } from '@/workspace/useWorkspace'
import { CreationNotice, type Outcome } from './CreationNotice'
import { NewUserPreview } from './NewUserPreview'
import { fieldLooks, fieldsOf, PREVIEW_STEP, refusedIn, TENANT_STEP } from './newUser'
import { TenantSearchBox } from './TenantSearchBox'
import { UserSteps } from './UserSteps'
import { useNewUser } from './useNewUser'
import { WizardInput } from './WizardInput'
import { wizardEnds } from './wizardEnds'

/** Adds a user to a company, in four steps. */
export default function AddUser() {
  const navigation = useNavigation()
  const { leave, leavesAfterFailure } = wizardEnds[useWorkspace().id]
  const user = useNewUser()
  const toast = useToast()
  const leaving = useLeaving()
  const { step, record, checking } = user
  const [outcome, setOutcome] = useState<Outcome>()
  const { addUser, checkUseInfo } = useApi().addUser
  const [, create] = useRequest(addUser)
  const [, checkUser] = useRequest(checkUseInfo)
  const sent = useRef(record)
  // Both were free before. With another user name the number belongs to somebody whom a colleague has added meanwhile.
  const createOnce = useOnce(async () => {
    const { phone, name, username } = sent.current
    const taken = refusedIn((await checkUser({ phone, name, username })).data?.dataList)
    return 'phone' in taken && 'username' in taken
  }, isUncertain)
  const underLoading = useUnderLoading()
  const [adding, add] = useSend(async () => {
    const send = () => {
      sent.current = record
      return create(record)
    }
    try {
      await underLoading(createOnce(send))
      const isCorrected = JSON.stringify(record) !== JSON.stringify(sent.current)
      if (isCorrected) toast('上次提交的用户已新增，本次修改未生效', LONG, 'warning')
      else if (leaving.aborted) toast('用户新增成功', LONG, 'success')
      setOutcome({ record: sent.current })
    } catch (reason) {
      // Whether he is there is open: that is no outcome yet.
      if (leaving.aborted || isUncertain(reason)) throw reason
      setOutcome({ failure: reasonOf(reason) })
    }
  }, LONG)

  const closeNotice = () => {
    setOutcome(undefined)
    if (leavesAfterFailure || (outcome && 'record' in outcome)) navigation.dispatch(leave)
  }
  const beginAnother = () => {
    setOutcome(undefined)
    user.beginAnother()
  }

  return (
    <PageContainer title="新增用户" backgroundColor={Colors.white} safeAreaShown>
      <UserSteps current={step} />
      <AboveKeyboard>
        {step === TENANT_STEP ? (
          <Pressable accessible={false} style={[styles.page, styles.content]} onPress={keyboard.dismiss}>
            {user.knowsTenant ? (
              <TenantSearchBox
                tenant={user.tenant}
                isTopTenant={user.isTopTenant}
                locked={checking}
                errorMsg={user.faults.tenant}
                onChange={user.chooseTenant}
              />
            ) : (
              <LoadState failed={!user.loadingScope} onRetry={user.loadScope} />
            )}
          </Pressable>
        ) : (
          <ScrollView contentContainerStyle={[styles.content, styles.scrolled]} keyboardShouldPersistTaps="handled">
            {step === PREVIEW_STEP && <NewUserPreview record={record} />}
            {fieldsOf(step).map((field) => (
              <WizardInput
                key={field}
                {...fieldLooks[field]}
                value={user.form[field]}
                errorMsg={user.faults[field]}
                editable={!checking}
                onChange={(text) => user.write(field, text)}
              />
            ))}
          </ScrollView>
        )}
        <FootBar step={step}>
          {step > 0 && (
            <FootButton disabled={checking || adding} onPress={user.goBack}>
              上一步
            </FootButton>
          )}
          {step === PREVIEW_STEP ? (
            <FootButton type="primary" loading={adding} onPress={add}>
              确定
            </FootButton>
          ) : (
            <FootButton type="primary" disabled={!user.canGoOn} loading={checking} onPress={user.goOn}>
              下一步
            </FootButton>
          )}
        </FootBar>
      </AboveKeyboard>
      <CreationNotice outcome={outcome} onAnother={beginAnother} onClose={closeNotice} />
    </PageContainer>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { paddingTop: 32, paddingHorizontal: 32, gap: 17 },
  scrolled: { paddingBottom: 24 },
})
