import { StyleSheet, View } from 'react-native'
import phone from '@/assets/img/task/phone.png'
import processor from '@/assets/img/task/processor.png'
import { IconInfoRow } from '@/components/basic/IconInfoRow'
import { List } from '@/components/list/List'
import { FootBar, FootButton } from '@/components/page/FootBar'
import { PageContainer } from '@/components/page/PageContainer'
import { Text } from '@/components/text/Text'
import { useFlush } from '@/hooks/useFlush'
import { useNavigate } from '@/hooks/useNavigate'
import type { LinkedCompany } from '@/services/endpoints/account.records'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { Colors } from '@/theme'

/** The companies that maintain the user's stations. */
export default function OmManagement() {
  const navigate = useNavigate()
  const [, loadCompanies] = useRequest(useApi().tenants.index, { parallel: false })
  return (
    <PageContainer title="运维商管理" backgroundColor="#F6F8FD" safeAreaShown safeAreaBgColor={Colors.white}>
      <List<LinkedCompany>
        getData={loadCompanies}
        refreshTrigger={useFlush()}
        keyExtractor={({ tenantName, userPhone }) => `${tenantName} ${userPhone}`}
        contentContainerStyle={styles.rows}
        renderItem={({ item }) => (
          <View style={styles.card}>
            <Text style={styles.name}>{item.tenantName}</Text>
            <IconInfoRow source={processor} title="运维负责人：" content={item.userRealName} />
            <IconInfoRow source={phone} title="联系方式：" content={item.userPhone} />
          </View>
        )}
      />
      <FootBar>
        <FootButton type="primary" onPress={() => navigate('RelatedOperators', {}, { merge: false })}>
          关联客户
        </FootButton>
      </FootBar>
    </PageContainer>
  )
}

const styles = StyleSheet.create({
  rows: { paddingBottom: 16 },
  card: {
    gap: 12,
    marginTop: 16,
    marginHorizontal: 16,
    padding: 16,
    borderRadius: 8,
    backgroundColor: Colors.white,
  },
  name: { fontSize: 16, lineHeight: 22, fontWeight: '500', color: Colors.txtDark },
})
