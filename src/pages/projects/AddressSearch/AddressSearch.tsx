import { useCallback, useState } from 'react'
import { FlatList, Image, Pressable, StyleSheet, View } from 'react-native'
import arrow from '@/assets/img/pickers/icon-drowdown.png'
import { SearchInput } from '@/components/form/SearchInput'
import { AboveKeyboard } from '@/components/page/AboveKeyboard'
import { Empty } from '@/components/page/Empty'
import { LoadState } from '@/components/page/LoadState'
import { PageContainer } from '@/components/page/PageContainer'
import { Text } from '@/components/text/Text'
import { useHandBack } from '@/hooks/useHandBack'
import { useNavigate } from '@/hooks/useNavigate'
import { useParams } from '@/hooks/useParams'
import type { AddressPick } from '@/services/endpoints/contracts.records'
import { Colors } from '@/theme'
import { type City, findPlaces } from '../mapService'
import { useMapSearch } from '../useMapSearch'

export interface AddressSearchParams {
  /** Chosen on a page of its own. */
  cityInfo?: City
  /** The param under which the screen below gets the place. */
  inputName?: string
}

const SUZHOU: City = { name: '苏州市', adcode: '320500' }

/** Finds the address of a station on the map of a city. */
export default function AddressSearch() {
  const { cityInfo, inputName = 'addressPicker' } = useParams<'AddressSearch'>()
  const city = cityInfo?.adcode || cityInfo?.name ? cityInfo : SUZHOU
  const handBack = useHandBack()
  const [text, setText] = useState('')
  return (
    <PageContainer title="选择电站地址" backgroundColor={Colors.white} safeAreaShown>
      <SearchInput
        placeholder="请输入电站地址"
        prefix={<CityButton name={city.name} />}
        reportsAtMount={false}
        onChangeText={setText}
        style={styles.box}
      />
      <AboveKeyboard>
        {/* No place stays below the name of another city. */}
        <Places key={city.adcode} adcode={city.adcode} text={text} onPress={(place) => handBack(inputName, place)} />
      </AboveKeyboard>
    </PageContainer>
  )
}

function CityButton({ name }: { name: string }) {
  const navigate = useNavigate()
  return (
    <Pressable role="button" aria-label={`城市 ${name}`} style={styles.city} onPress={() => navigate('CitySearch')}>
      <Text numberOfLines={1} style={styles.cityName}>
        {name}
      </Text>
      <Image source={arrow} fadeDuration={0} />
      <View style={styles.divider} />
    </Pressable>
  )
}

interface PlacesProps {
  adcode: string
  text: string
  onPress: (place: AddressPick) => void
}

function Places({ adcode, text, onPress }: PlacesProps) {
  const find = useCallback((signal: AbortSignal) => findPlaces(text, adcode, signal), [text, adcode])
  const { found, failed, search } = useMapSearch(find)
  if (!found) return <LoadState failed={failed} onRetry={search} />
  return (
    <FlatList
      data={found}
      keyExtractor={({ latitude, longitude, name }, index) => `${latitude} ${longitude} ${name} ${index}`}
      renderItem={({ item }) => <PlaceRow place={item} onPress={() => onPress(item)} />}
      ListEmptyComponent={<Empty desc="暂无数据" />}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
    />
  )
}

const PlaceRow = ({ place, onPress }: { place: AddressPick; onPress: () => void }) => (
  <Pressable role="button" style={({ pressed }) => [styles.place, pressed && styles.pressed]} onPress={onPress}>
    <Text numberOfLines={1} style={styles.name}>
      {place.name}
    </Text>
    {place.simpleAddress ? (
      <Text numberOfLines={1} style={styles.address}>
        {place.simpleAddress}
      </Text>
    ) : null}
  </Pressable>
)

const styles = StyleSheet.create({
  box: { marginHorizontal: 16, marginVertical: 8 },
  city: { height: '100%', flexDirection: 'row', alignItems: 'center', gap: 4, paddingLeft: 12 },
  cityName: { maxWidth: 60, fontSize: 14, lineHeight: 20, color: Colors.txtDark },
  divider: { width: 1, height: 16, marginLeft: 8, backgroundColor: Colors.borderDark },
  place: {
    gap: 4,
    marginHorizontal: 16,
    paddingVertical: 12,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Colors.borderLight,
  },
  pressed: { opacity: 0.6 },
  name: { fontSize: 14, lineHeight: 20, color: Colors.txtDark },
  address: { fontSize: 12, lineHeight: 18, color: Colors.txtDesc },
})
