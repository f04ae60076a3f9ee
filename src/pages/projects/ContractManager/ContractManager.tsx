import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { SearchEntry } from '@/components/form/SearchEntry'
import { List, type ListProps } from '@/components/list/List'
import { PageContainer } from '@/components/page/PageContainer'
import { useEvent } from '@/hooks/useEvent'
import { useEventCount } from '@/hooks/useEventCount'
import { useListSearch } from '@/hooks/useListSearch'
import { useNavigate } from '@/hooks/useNavigate'
import { useParams } from '@/hooks/useParams'
import type { ContractListItem } from '@/services/endpoints/contracts.records'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { checkPermission } from '@/store/checkPermission'
import { Colors } from '@/theme'
import { events } from '@/utils/events'
import { useWorkspace } from '@/workspace/useWorkspace'
import { contractRights } from '../contractRights'
import { AddButton } from './AddButton'
import { ContractItem } from './ContractItem'

export interface ContractManagerParams {
  /** Another number after each contract that was saved. */
  update?: number
}

/** A row of the search stays where it was; this marks that its contract is gone. */
interface Row extends ContractListItem {
  isDeleted?: boolean
}

const placeholder = '请输入电站名称'

/** The contracts of the projects for which a station is built. */
export default function ContractManager() {
  const { update = 0 } = useParams<'ContractManager'>()
  const lateSaves = useEventCount('savedLate')
  const { constract } = useApi()
  const { add } = contractRights[useWorkspace().id]
  const mayAdd = !add || checkPermission(add)
  const navigate = useNavigate()
  const [, getData] = useRequest(constract.list, { parallel: false })
  const [onDelete, setOnDelete] = useState<ListProps<Row>['onDelete']>()

  const forget = useEvent((gone: Row['id']) => {
    events.emit('setRefreshItemsData', { idKey: 'id', id: gone, isDeleted: true })
    setOnDelete(() => (rows: Row[]) => {
      const place = rows.findIndex(({ id }) => id === gone)
      if (place >= 0) rows.splice(place, 1)
    })
  })
  const [isAdding, setIsAdding] = useState(false)
  const open = useEvent((id?: Row['id']) => {
    setIsAdding(id === undefined)
    navigate('ContractEdit', { id })
  })
  const [renderItem] = useState(() => ({ item }: { item: Row }) => {
    return item.isDeleted ? null : <ContractItem contract={item} onPress={open} onDeleted={forget} />
  })
  const search = useListSearch<Row>(constract.list, {
    placeholder,
    column: 'ownerTenantName,epcTenantName,stationAliasName',
    renderItem,
  })

  return (
    <PageContainer title="项目收资">
      <View style={styles.head}>
        {mayAdd ? <AddButton onPress={() => open()} /> : null}
        <SearchEntry placeholder={placeholder} onPress={search} />
      </View>
      <List<Row>
        pagination
        getData={getData}
        refreshTrigger={update + lateSaves}
        // A new one stands at the top; whoever has changed one finds it where it was.
        beginsAnew={isAdding}
        onDelete={onDelete}
        keyExtractor={({ id }) => String(id)}
        renderItem={renderItem}
        contentContainerStyle={styles.list}
      />
    </PageContainer>
  )
}

const styles = StyleSheet.create({
  head: { gap: 12, paddingVertical: 12, paddingHorizontal: 16, backgroundColor: Colors.white },
  list: { paddingBottom: 12 },
})
