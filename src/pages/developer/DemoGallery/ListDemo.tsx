import { StyleSheet, View } from 'react-native'
import { List } from '@/components/list/List'
import { Text } from '@/components/text/Text'
import type { UserListItem } from '@/services/endpoints/account.records'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { Colors } from '@/theme'

export default function ListDemo() {
  const [, getData] = useRequest(useApi().user.index)
  return <List getData={getData} keyExtractor={keyOf} renderItem={renderRow} />
}

const keyOf = ({ id }: UserListItem) => String(id)

const renderRow = ({ item }: { item: UserListItem }) => (
  <View style={styles.row}>
    <Text>{item.title}</Text>
  </View>
)

const styles = StyleSheet.create({
  row: { width: '100%', height: 159, alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.green },
})
