import { Pressable, StyleSheet } from 'react-native'
import { CardLink } from '@/components/basic/CardLink'
import { GradientSectionTitle } from '@/components/basic/GradientSectionTitle'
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
  const [{ data }] = useLoad(useApi().warning.index, query)
  const count = data ? (data.data?.total ?? 0) : MISSING
  const open = () => navigate('EarlyWarningPage')
  return (
    <Pressable role="link" aria-label={`未处理预警${count}条`} onPress={open} style={styles.card}>
      <GradientSectionTitle label="未处理预警" customStyle={styles.title} />
      <CardLink text={`${count}条`} color="rgba(238, 10, 36, 1)" onPress={open} />
    </Pressable>
  )
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    marginBottom: 16,
    padding: 16,
    borderRadius: 8,
    backgroundColor: Colors.white,
  },
  title: { flex: 1 },
})
