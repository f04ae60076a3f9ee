import { useNavigation } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { StyleSheet } from 'react-native'
import { LONG, SHORT, useToast } from '@/components/dialog/useToast'
import { Empty } from '@/components/page/Empty'
import { FootBar, FootButton } from '@/components/page/FootBar'
import { LoadState } from '@/components/page/LoadState'
import { PageContainer } from '@/components/page/PageContainer'
import { Text } from '@/components/text/Text'
import { useLoad } from '@/hooks/useLoad'
import { useParams } from '@/hooks/useParams'
import { useSend } from '@/hooks/useSend'
import { useWhenInFront } from '@/hooks/useWhenInFront'
import type { RejectReason } from '@/services/endpoints/finance.records'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { Colors } from '@/theme'
import { loanStatus } from '@/utils/codes/finance'
import { entriesOf } from '@/utils/entriesOf'
import { events } from '@/utils/events'
import { useDecision } from '../useDecision'
import { useReturnToList } from '../useReturnToList'
import { CreditDocuments } from './CreditDocuments'
import { IntentionReport } from './IntentionReport'
import { RejectReasonModal } from './RejectReasonModal'
import { ReviewSteps } from './ReviewSteps'

export interface CreditReviewParams {
  id: string | number
  name?: string
  /** The stage that the project has reached: see `financePeriod`. */
  periodId?: number
}

/** Lets a bank look at what a company has handed in for a loan, and decide on it. */
export default function CreditReview() {
  const { id, name, periodId } = useParams<'CreditReview'>()
  const navigation = useNavigation()
  const whenInFront = useWhenInFront()
  const toast = useToast()
  const { financialBanks } = useApi()
  const [step, setStep] = useState(0)
  useEffect(() => events.on('creditReviewStep', setStep), [])

  const [{ data, loading, error }, load] = useLoad(financialBanks.getParams, id ? { id } : null, (reason) =>
    toast(reason, SHORT),
  )
  const params = data && entriesOf(data.data?.dataList)
  const hasReport = params !== undefined && params.length > 0

  const [, approve] = useRequest(financialBanks.approve)
  const approveOnce = useDecision(id, financialBanks.getCreditList, loanStatus.toGrant)
  const [approving, passOn] = useSend(async () => {
    await approveOnce(() => approve({ id }))
    whenInFront(() => navigation.navigate('LimitApproval', { id, name, periodId, isCreditReview: true }))
  })

  const [, reject] = useRequest(financialBanks.reject)
  const rejectOnce = useDecision(id, financialBanks.getTerminationList, loanStatus.rejected)
  const returnToList = useReturnToList()
  const [choosing, setChoosing] = useState(false)
  const [rejecting, refuse] = useSend(async ({ reasonValue: reasonNum, reasonDesc }: RejectReason) => {
    setChoosing(false)
    const outcome = await rejectOnce(() => reject({ id, reasonNum }))
    // Where an answer is lost, an earlier choice may stand, or a colleague's.
    const taken = 'rejectReason' in outcome && outcome.rejectReason
    if (taken && taken !== reasonDesc) toast(`该项目已按“${taken}”拒绝，本次选择未生效`, LONG, 'warning')
    // Not to the quota, from where the user may have come.
    whenInFront(returnToList)
  })

  const isReport = step > 0
  const showReport = () => {
    setStep(1)
    // It may have been corrected while the documents were read.
    void load()
  }
  return (
    <PageContainer
      title={isReport ? '待授信项目意向审核报告' : '待授信项目基础资料审核'}
      backgroundColor={isReport ? Colors.bgLight : Colors.white}
      safeAreaShown
      safeAreaBgColor={Colors.white}
    >
      <ReviewSteps current={step} onReturn={() => setStep(0)} />
      <Text style={styles.name}>{name}</Text>
      {!params && id ? (
        <LoadState request={{ loading, error }} onRetry={load} />
      ) : !hasReport ? (
        <Empty style={styles.empty} />
      ) : isReport ? (
        <IntentionReport params={params} />
      ) : (
        <CreditDocuments params={params} />
      )}
      <FootBar step={step}>
        <FootButton type="danger" loading={rejecting} disabled={approving} onPress={() => setChoosing(true)}>
          拒绝
        </FootButton>
        {isReport ? (
          <FootButton type="primary" loading={approving} disabled={!hasReport || loading || rejecting} onPress={passOn}>
            通过并进行额度批复
          </FootButton>
        ) : (
          <FootButton type="primary" onPress={showReport}>
            下一步
          </FootButton>
        )}
      </FootBar>
      <RejectReasonModal visible={choosing} onClose={() => setChoosing(false)} onConfirm={refuse} />
    </PageContainer>
  )
}

const styles = StyleSheet.create({
  name: {
    paddingTop: 10,
    paddingBottom: 12,
    paddingHorizontal: 16,
    fontSize: 16,
    lineHeight: 22,
    fontWeight: 'bold',
    color: Colors.txtDark,
  },
  empty: { backgroundColor: Colors.transparent },
})
