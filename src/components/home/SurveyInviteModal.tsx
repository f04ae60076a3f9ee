import { useEffect, useState } from 'react'
import { Image, StyleSheet } from 'react-native'
import questionnaire from '@/assets/img/home/questionnaire.png'
import { Button } from '@/components/basic/Button'
import { TipCard } from '@/components/dialog/modal/TipCard'
import { Text } from '@/components/text/Text'
import { useNavigate } from '@/hooks/useNavigate'
import { useTurn } from '@/hooks/useTurn'
import type { UserInfo } from '@/services/endpoints/account.records'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { appStorage } from '@/store/appStorage'
import { checkPermission } from '@/store/checkPermission'
import { Colors, Dimension } from '@/theme/index'
import { LOGIN_CLICK, USER_INFO } from '@/utils/constants'

/** Invites to the satisfaction survey, once after each login, on whichever home is opened first. */
export function SurveyInviteModal() {
  const navigate = useNavigate()
  const [, reportClick] = useRequest(useApi().addUser.clickQuestionnaire)
  const [permitted] = useState(checkPermission('ShowQuestionnaire') === true)
  const [visible, setVisible] = useState(false)

  const inTurn = useTurn(visible)

  useEffect(() => {
    takeInvitation(permitted).then(setVisible, (error) => console.log('No survey invitation:', error))
  }, [permitted])

  const close = () => setVisible(false)
  const fillIn = () => {
    navigate('Questionnaire')
    close()
    reportClick().catch((error) => console.log('Opened questionnaire not counted:', error))
  }

  return (
    <TipCard
      visible={inTurn}
      onCancel={close}
      width={Dimension.deviceW - 64}
      title="满意度调查"
      desc={
        <>
          <Image source={questionnaire} style={styles.picture} />
          <Text style={styles.text}>
            亲爱的合作伙伴，感谢您对我们一直以来的信任和支持，为了能够给您提供更好的产品和服务，特邀请您参与本次问卷调查，让我们了解您的需求和期待。信息填写完整的伙伴，我们会邮寄一份精美礼品，谢谢您的支持!
          </Text>
        </>
      }
      footer={
        <Button type="primary" size="base" style={styles.button} onPress={fillIn}>
          去填写
        </Button>
      }
    />
  )
}

/** Whether to invite now. A user whose login left no flag is invited without a permission. */
async function takeInvitation(permitted: boolean): Promise<boolean> {
  const { id } = await appStorage.load<UserInfo>({ key: USER_INFO })
  const key = id + LOGIN_CLICK
  const due = await appStorage.load<boolean>({ key }).catch(() => 'never asked' as const)
  if (!due) return false
  await appStorage.save({ key, data: false })
  return due === 'never asked' || permitted
}

const styles = StyleSheet.create({
  picture: { width: 83, height: 85 },
  text: { marginTop: 16, fontSize: 14, lineHeight: 22, color: Colors.txtLight },
  button: { alignSelf: 'stretch', marginTop: 24, marginBottom: 0, borderRadius: 20 },
})
