import { Image, StyleSheet, TouchableOpacity } from 'react-native'
import arrowRight from '@/assets/img/common/arrow_right.png'
import { GradientSectionTitle } from '@/components/basic/GradientSectionTitle'
import { LoadFrame } from '@/components/page/LoadFrame'
import { Text } from '@/components/text/Text'
import { useLoad } from '@/hooks/useLoad'
import { useNavigate } from '@/hooks/useNavigate'
import { useApi } from '@/services/useApi'
import { Colors } from '@/theme'
import { MISSING } from '@/utils/number'

/** Only the number of all is read. */
const query = {
  current: 1,
  size: 1,
  queryConditions: [{ column: 'relieveFlag', matchType: 'Equals', matchValue: false }],
}

/** How many early warnings last; leads to them. */
export function UnprocessedWarningCard() {
  const navigate = useNavigate()
  const [request, load] = useLoad(useApi().warning.index, query)
  const count = request.data ? (request.data.data?.total ?? 0) : MISSING
  return (
    <LoadFrame request={request} onRetry={load} style={styles.frame}>
      <TouchableOpacity role="link" onPress={() => navigate('EarlyWarningPage')} style={styles.card}>
        <GradientSectionTitle label="未处理预警" customStyle={styles.title} />
        <Text style={styles.count}>{count}条</Text>
        <Image source={arrowRight} fadeDuration={0} style={styles.arrow} />
      </TouchableOpacity>
    </LoadFrame>
  )
}

const styles = StyleSheet.create({
  frame: { marginBottom: 16 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: 16,
    borderRadius: 8,
    backgroundColor: Colors.white,
  },
  title: { flex: 1 },
  count: { fontSize: 12, lineHeight: 16, color: Colors.red },
  arrow: { width: 12, height: 12, tintColor: Colors.red },
})
