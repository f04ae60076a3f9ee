import { StyleSheet } from 'react-native'
import { Text } from '@/components/text/Text'
import { useNavigate } from '@/hooks/useNavigate'
import { Colors } from '@/theme'
import { MeterPage } from '../meter/MeterPage'
import { Table } from './Table'

/** Whether a meter has taken its configuration. */
export default function MeterRead() {
  const navigate = useNavigate()
  return (
    <MeterPage title="设备录入-电表配置读取" action="配置写入" onPress={() => navigate('MeterRead')}>
      <Text style={styles.heading}>电能表SN:3108099766</Text>
      <Table />
    </MeterPage>
  )
}

const styles = StyleSheet.create({
  heading: { marginBottom: 12, fontSize: 14, lineHeight: 22, fontWeight: 'bold', color: Colors.txtDark },
})
