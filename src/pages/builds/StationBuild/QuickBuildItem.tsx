import { StyleSheet, TouchableOpacity, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { TextNumber } from '@/components/text/TextNumber'
import type { QuickBuildProject } from '@/services/endpoints/builds.records'
import { Colors } from '@/theme'
import { MISSING } from '@/utils/number'
import { BuildStatusBadge } from './BuildStatusBadge'

interface Props extends QuickBuildProject {
  onPress: () => void
}

export const QuickBuildItem = ({ stationName, contractCode, ownerTenantName, latestStatus, onPress }: Props) => (
  <TouchableOpacity role="link" onPress={onPress} style={styles.card}>
    <View style={styles.line}>
      <Text numberOfLines={1} style={styles.name}>
        {stationName || MISSING}
      </Text>
      <BuildStatusBadge status={latestStatus} />
    </View>
    <Text numberOfLines={1} style={styles.fact}>
      合同编号:
      <TextNumber style={styles.fact}>{contractCode || MISSING}</TextNumber>
    </Text>
    <Text numberOfLines={1} style={styles.fact}>{`公司名称:${ownerTenantName || MISSING}`}</Text>
  </TouchableOpacity>
)

const styles = StyleSheet.create({
  card: { marginTop: 12, padding: 16, borderRadius: 8, backgroundColor: Colors.bgLight },
  line: { flexDirection: 'row', alignItems: 'center', marginBottom: 4 },
  name: { flex: 1, marginRight: 12, fontSize: 16, lineHeight: 24, fontWeight: 'bold', color: Colors.txtDark },
  fact: { marginTop: 4, fontSize: 14, lineHeight: 20, color: Colors.txtLight },
})
