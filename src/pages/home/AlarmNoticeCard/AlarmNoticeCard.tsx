import { useNavigation } from '@react-navigation/native'
import { Image, type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native'
import alarm from '@/assets/img/home/alarm.png'
import { HomeCard } from '@/components/home/HomeCard'
import { homeCardStyles } from '@/components/home/homeCardStyles'
import { Text } from '@/components/text/Text'
import type { HomeAlarmNotice } from '@/services/endpoints/home.records'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { Colors } from '@/theme'
import { influencesMap } from '@/utils/codes/trouble'
import { fromNow } from '@/utils/dates'
import { MISSING } from '@/utils/number'

interface Props {
  data: HomeAlarmNotice
  style?: StyleProp<ViewStyle>
}

/** The newest of the unread alarm notices. */
export function AlarmNoticeCard({ data, style }: Props) {
  const navigation = useNavigation()
  const [, markRead] = useRequest(useApi().notification.unReadById)
  const { unreadCount, stationId, notificationId, systemName, stationName, influences, occurTime } = data

  const openNotice = () => {
    if (!stationId || !notificationId) return
    navigation.navigate('MsStationDetail', { stationId: String(stationId), notificationId: String(notificationId) })
    markRead({ id: notificationId }).catch((error) => console.log('The notice stays unread:', error))
  }

  return (
    <HomeCard
      title="告警通知"
      more={unreadCount ? <Unread count={unreadCount} /> : null}
      onMore={() => navigation.navigate('AlarmNotification')}
      style={style}
    >
      <TouchableOpacity role="button" onPress={openNotice} style={styles.notice}>
        <Image source={alarm} style={styles.picture} />
        <View style={styles.texts}>
          <Text numberOfLines={1} style={styles.name}>
            {systemName || stationName || MISSING}
          </Text>
          <View style={styles.line}>
            <Text style={[styles.influence, homeCardStyles.error]}>
              {influencesMap[influences?.[0] ?? ''] ?? MISSING}
            </Text>
            <Text style={styles.age}>{getDuration(occurTime)}</Text>
          </View>
        </View>
      </TouchableOpacity>
    </HomeCard>
  )
}

function Unread({ count }: { count: number }) {
  return (
    <>
      <Text style={homeCardStyles.moreText}>{count}条新消息</Text>
      <View style={styles.dot} />
    </>
  )
}

/** How long ago a moment was, given in milliseconds since 1970. */
const getDuration = (time?: number | string) => (time ? fromNow(Number(time)) : MISSING)

const styles = StyleSheet.create({
  dot: { width: 6, height: 6, marginLeft: 4, borderRadius: 3, backgroundColor: Colors.red },
  notice: { flexDirection: 'row', alignItems: 'center', marginTop: 12 },
  picture: { width: 44, height: 44 },
  texts: { flex: 1, marginLeft: 12 },
  name: { fontSize: 14, lineHeight: 20, color: Colors.txtDark },
  line: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 4 },
  influence: { fontSize: 12, lineHeight: 18 },
  age: { fontSize: 12, lineHeight: 18, color: Colors.txtDesc },
})
