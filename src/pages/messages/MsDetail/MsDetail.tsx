import { useNavigation } from '@react-navigation/native'
import { useEffect } from 'react'
import { Image, ScrollView, StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { TitleMark } from '@/components/basic/TitleMark'
import { SHORT, useToast } from '@/components/dialog/useToast'
import { LoadFrame } from '@/components/page/LoadFrame'
import { PageContainer } from '@/components/page/PageContainer'
import { Text } from '@/components/text/Text'
import { useLoad } from '@/hooks/useLoad'
import { useParams } from '@/hooks/useParams'
import type { MessageRecord } from '@/services/endpoints/messages.records'
import { useApi } from '@/services/useApi'
import { refeshMsList } from '@/store/actions'
import { Colors } from '@/theme/index'
import { getBackgroundImg } from '../levels'
import { DeviceCard } from './DeviceCard'
import { highlighted } from './highlighted'

export interface MsDetailParams {
  messageId: string | number
}

/** One message about a device or a station: what happened, why, and what to do. */
export default function MsDetail() {
  const { messageId } = useParams<'MsDetail'>()
  const navigation = useNavigation()
  const dispatch = useDispatch()
  const toast = useToast()
  const [request, load] = useLoad(useApi().message.messageDetail, { id: messageId }, (reason) => toast(reason, SHORT))
  useEffect(
    () => () => {
      dispatch(refeshMsList(true))
    },
    [dispatch],
  )

  const message: Partial<MessageRecord> = request.data?.data ?? {}
  const { stationId, deviceCode } = message
  return (
    <PageContainer title="告警事件" headerTransparent barStyle="dark-content" backgroundColor="#F6F8FD" safeAreaShown>
      <Image source={getBackgroundImg(String(message.messageLevel))} resizeMode="stretch" style={styles.ground} />
      <Text numberOfLines={2} style={styles.station}>
        {message.stationName}
      </Text>
      <ScrollView style={styles.page} contentContainerStyle={styles.content}>
        <LoadFrame request={request} onRetry={load}>
          <DeviceCard
            message={message}
            onPress={() => navigation.navigate('SingleDevice', { stationId, thingCode: deviceCode })}
          />
          {textsOf(message).map(({ title, text }) => (
            <View key={title} style={styles.card}>
              <View style={styles.heading}>
                <TitleMark />
                <Text role="heading" style={styles.title}>
                  {title}
                </Text>
              </View>
              <Text style={styles.text}>{text}</Text>
            </View>
          ))}
        </LoadFrame>
      </ScrollView>
    </PageContainer>
  )
}

/** Only the alarm of a device is headed as one, while every alarm tells its cause. */
function textsOf({ messageTarget, messageType, cause, solution, content, messageText }: Partial<MessageRecord>) {
  const isAlarm = messageType === 1
  const isOfDevice = isAlarm && messageTarget === 1
  return [
    { title: isOfDevice ? '可能的原因' : '消息正文', text: isAlarm ? cause : content },
    { title: isOfDevice ? '排查建议' : '消息文本', text: highlighted(isAlarm ? solution : messageText) },
  ]
}

const styles = StyleSheet.create({
  ground: { position: 'absolute', top: 0, left: 0, width: '100%', height: 294 },
  station: {
    marginTop: 117,
    marginHorizontal: 16,
    fontSize: 18,
    lineHeight: 26,
    fontWeight: '600',
    color: Colors.txtDark,
  },
  page: { flex: 1, marginTop: 24 },
  content: { paddingHorizontal: 16, paddingBottom: 24 },
  card: { marginTop: 16, padding: 16, borderRadius: 8, backgroundColor: Colors.white },
  heading: { flexDirection: 'row', alignItems: 'center', marginBottom: 12 },
  title: { fontSize: 16, lineHeight: 22, fontWeight: 'bold', color: Colors.txtDark },
  text: { fontSize: 14, lineHeight: 22, color: '#666666' },
})
