import { StyleSheet, TouchableOpacity } from 'react-native'
import { Text } from '@/components/text/Text'
import { useNavigate } from '@/hooks/useNavigate'
import { Colors } from '@/theme'

function HistoryLink() {
  const navigate = useNavigate()
  return (
    <TouchableOpacity role="link" hitSlop={12} onPress={() => navigate('PvCalculationList')}>
      <Text style={styles.link}>查看历史</Text>
    </TouchableOpacity>
  )
}

/** At the right of a header; leads to all that was calculated. */
export const historyLink = <HistoryLink />

const styles = StyleSheet.create({ link: { fontSize: 14, lineHeight: 20, color: Colors.blue } })
