import { useState } from 'react'
import { FlatList, StyleSheet } from 'react-native'
import { Cell } from '@/components/basic/Cell'
import { SHORT, useToast } from '@/components/dialog/useToast'
import { Empty } from '@/components/page/Empty'
import { LoadState } from '@/components/page/LoadState'
import { SearchPage } from '@/components/page/SearchPage'
import { useNavigate } from '@/hooks/useNavigate'
import { Colors } from '@/theme'
import { reasonOf } from '@/utils/failures'
import { findCities } from '../mapService'
import { useMapSearch } from '../useMapSearch'

/** Lets the user choose the city in which he looks for an address. */
export default function CitySearch() {
  const navigate = useNavigate()
  const toast = useToast()
  const [text, setText] = useState('')
  const { found, failed, search } = useMapSearch(findCities, (reason) => toast(reasonOf(reason), SHORT))
  return (
    <SearchPage placeholder="请输入城市名称" rest={0} onSearch={setText}>
      {found ? (
        <FlatList
          data={found.filter(({ name }) => name.includes(text))}
          keyExtractor={({ adcode }, index) => adcode || String(index)}
          renderItem={({ item }) => (
            <Cell title={item.name} showHairline onPress={() => navigate('AddressSearch', { cityInfo: item })} />
          )}
          ListEmptyComponent={<Empty desc="暂无数据" />}
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
          style={styles.ground}
        />
      ) : (
        <LoadState failed={failed} onRetry={search} style={styles.ground} />
      )}
    </SearchPage>
  )
}

const styles = StyleSheet.create({ ground: { backgroundColor: Colors.white } })
