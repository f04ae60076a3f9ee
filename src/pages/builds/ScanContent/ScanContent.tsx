import { useNavigation } from '@react-navigation/native'
import { ScrollView, StyleSheet, View } from 'react-native'
import { Button } from '@/components/basic/Button'
import { PageContainer } from '@/components/page/PageContainer'
import { Text } from '@/components/text/Text'
import { useNavigate } from '@/hooks/useNavigate'
import { useParams } from '@/hooks/useParams'
import { Colors, Dimension } from '@/theme'

/** Lets the user compare a scanned code with the label before it is entered. */
export default function ScanContent() {
  const handoff = useParams<'ScanContent'>()
  const navigation = useNavigation()
  const navigate = useNavigate()
  return (
    <PageContainer title="扫码详情" backgroundColor={Colors.white} safeAreaShown>
      <ScrollView contentContainerStyle={styles.page}>
        <View style={styles.box}>
          <Text style={styles.label}>
            扫码内容：<Text style={styles.content}>{handoff.content}</Text>
          </Text>
        </View>
        <Button
          type="primary"
          ghost
          size="middle"
          style={styles.again}
          onPress={() => navigation.navigate('DeviceScan', handoff)}
        >
          重新扫描
        </Button>
      </ScrollView>
      <Button
        type="primary"
        style={styles.confirm}
        onPress={() => navigate('StationBuildCycle', handoff, { merge: false })}
      >
        确定
      </Button>
    </PageContainer>
  )
}

const styles = StyleSheet.create({
  page: { padding: 16 },
  box: { minHeight: 132, padding: 16, borderRadius: Dimension.radiusBase, backgroundColor: Colors.bgLight },
  label: { fontSize: 14, lineHeight: 22, color: Colors.txtDark },
  content: { color: Colors.txtDesc },
  again: { alignSelf: 'center', width: 120, marginTop: 24 },
  confirm: { alignSelf: 'center', width: Dimension.deviceW - 32, borderRadius: Dimension.radiusBase },
})
