import { Image, Pressable, StyleSheet, View } from 'react-native'
import picture from '@/assets/img/run/cleaning.png'
import { Text } from '@/components/text/Text'
import { useNavigate } from '@/hooks/useNavigate'
import type { CleanRecommend } from '@/services/endpoints/monitoring.records'
import { Colors } from '@/theme'
import { getMoment } from '@/utils/dates'

interface Props {
  advice: CleanRecommend
  stationId?: string | number
  stationName?: string
}

/** When the modules were cleaned or should be; leads to what dust costs. */
export function CleaningLink({ advice, stationId, stationName }: Props) {
  const navigate = useNavigate()
  const { cleanRecommendCycleCode, latestCleanDate, nextCleanRecommendDate } = advice
  const day = (date?: string | null) => getMoment(date, 'YYYY/MM/DD')
  return (
    <Pressable
      role="link"
      onPress={() => navigate('DustAnalysis', { id: stationId, name: stationName })}
      style={styles.link}
    >
      <View style={styles.state}>
        <Image source={picture} fadeDuration={0} style={styles.picture} />
        <Text style={styles.stateText}>
          {cleanRecommendCycleCode === 'recent_clean' ? `已于${day(latestCleanDate)}，完成清洗` : '未到建议清洗日'}
        </Text>
      </View>
      <Text style={styles.next}>（推荐下次清洗日：{day(nextCleanRecommendDate)}）</Text>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  link: {
    flex: 1,
    justifyContent: 'center',
    gap: 4,
    paddingVertical: 10,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: Colors.white,
  },
  state: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  picture: { width: 24, height: 24 },
  stateText: { flexShrink: 1, fontSize: 14, lineHeight: 20, color: Colors.green },
  next: { fontSize: 12, lineHeight: 18, color: Colors.txtDark },
})
