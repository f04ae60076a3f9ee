import { useNavigation } from '@react-navigation/native'
import { useCallback } from 'react'
import { StyleSheet } from 'react-native'
import { List } from '@/components/list/List'
import { PageContainer } from '@/components/page/PageContainer'
import type { PageQuery } from '@/services/endpoints/paging'
import { useRequest } from '@/services/useRequest'
import { entriesOf } from '@/utils/entriesOf'
import { useWorkspace } from '@/workspace/useWorkspace'
import { MessageCard } from './MessageCard'
import { StationCard } from './StationCard'
import { type ListedMessage, sources } from './sources'

/** What stations and devices have reported, one message for each. */
export default function MsList() {
  const { endpoint, pagination, conditions, read } = sources[useWorkspace().id]
  const [, load] = useRequest(endpoint)
  const getData = useCallback(
    async (query: PageQuery) => {
      const { data } = await load(query)
      return { data: { ...data, dataList: entriesOf<Parameters<typeof read>[0]>(data?.dataList).map(read) } }
    },
    [load, read],
  )
  return (
    <PageContainer title="告警通知" backgroundColor="#F6F8FD">
      <List<ListedMessage>
        getData={getData}
        pagination={pagination}
        queryConditions={conditions}
        keyExtractor={({ id }, index) => `${id}${index}`}
        contentContainerStyle={styles.list}
        renderItem={({ item }) => <Message message={item} />}
      />
    </PageContainer>
  )
}

function Message({ message }: { message: ListedMessage }) {
  const navigation = useNavigation()
  const { id, messageTarget, stationId, notificationId } = message
  if (messageTarget !== 2)
    return <MessageCard message={message} onPress={() => navigation.navigate('MsDetail', { messageId: id })} />
  return (
    <StationCard
      message={message}
      onPress={() => navigation.navigate('MsStationDetail', { stationId, ...(notificationId && { notificationId }) })}
    />
  )
}

const styles = StyleSheet.create({ list: { flexGrow: 1, paddingBottom: 16 } })
