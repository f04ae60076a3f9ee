import { useNavigation } from '@react-navigation/native'
import { useCallback, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { LONG, useToast } from '@/components/dialog/useToast'
import { FootBar, FootButton } from '@/components/page/FootBar'
import { PageContainer } from '@/components/page/PageContainer'
import { Text } from '@/components/text/Text'
import { useHardwareBackEffect } from '@/hooks/useHardwareBackEffect'
import { useOnce } from '@/hooks/useOnce'
import { useParams } from '@/hooks/useParams'
import { useSend } from '@/hooks/useSend'
import { useWhenInFront } from '@/hooks/useWhenInFront'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { Colors } from '@/theme'
import { events } from '@/utils/events'
import type { CreditReviewParams } from '../CreditReview/CreditReview'
import { useReturnToList } from '../useReturnToList'
import { AmountCard } from './AmountCard'
import { ConfirmationSheet } from './ConfirmationSheet'
import { isAmount } from './isAmount'

export interface LimitApprovalParams extends CreditReviewParams {
  /** The review stands below: there the user can look at the documents again. */
  isCreditReview?: boolean
}

/** Lets a bank say how much it lends for a project. */
export default function LimitApproval() {
  const { id, name, periodId, isCreditReview } = useParams<'LimitApproval'>()
  const navigation = useNavigation()
  const whenInFront = useWhenInFront()
  const toast = useToast()
  const [amount, setAmount] = useState('')
  const [confirming, setConfirming] = useState(false)

  const { financialBanks } = useApi()
  const [, approveQuota] = useRequest(financialBanks.quotaApprove)
  const [, getApproval] = useRequest(financialBanks.approveOverview)
  const sent = useRef('')
  // A colleague may have granted another quota meanwhile.
  const grantOnce = useOnce(async () => {
    const { approveDate, approveAmount } = (await getApproval({ id })).data ?? {}
    return Boolean(approveDate) && Number(approveAmount) === Number(sent.current)
  })
  const [sending, send] = useSend(async () => {
    await grantOnce(() => {
      sent.current = amount
      return approveQuota({ id, quota: amount })
    })
    setConfirming(false)
    if (sent.current !== amount) toast('上次提交的额度已批复，本次修改未生效', LONG, 'warning')
    whenInFront(() => navigation.navigate('BankProjectDetail', { id, name, periodId }))
  })

  const reviewAgain = () => {
    navigation.navigate('CreditReview', { id, name, periodId })
    if (isCreditReview) events.emit('creditReviewStep', 0)
  }

  const returnToList = useReturnToList()
  const leave = useCallback(() => {
    returnToList()
    return true
  }, [returnToList])
  useHardwareBackEffect(leave)

  return (
    <PageContainer
      title="额度批复"
      backgroundColor={Colors.bgLight}
      safeAreaShown
      safeAreaBgColor={Colors.white}
      onBack={leave}
    >
      <View style={styles.project}>
        <Text numberOfLines={2} style={styles.name}>
          {name}
        </Text>
      </View>
      <View style={styles.page}>
        <AmountCard amount={amount} disabled={sending} onChange={setAmount} />
      </View>
      <FootBar>
        <FootButton disabled={sending} onPress={reviewAgain}>
          返回资料审核
        </FootButton>
        <FootButton type="primary" disabled={!isAmount(amount)} loading={sending} onPress={() => setConfirming(true)}>
          确定
        </FootButton>
      </FootBar>
      <ConfirmationSheet
        visible={confirming}
        amount={amount}
        sending={sending}
        onClose={() => setConfirming(false)}
        onConfirm={send}
      />
    </PageContainer>
  )
}

const styles = StyleSheet.create({
  project: { minHeight: 50, justifyContent: 'center', paddingHorizontal: 16, backgroundColor: Colors.white },
  name: { fontSize: 16, lineHeight: 22, fontWeight: 'bold', color: Colors.txtDark },
  page: { flex: 1, padding: 16 },
})
