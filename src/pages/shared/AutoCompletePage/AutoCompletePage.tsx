import { useRoute } from '@react-navigation/native'
import { FlatList, Pressable, StyleSheet, View } from 'react-native'
import salesPerson from '@/assets/img/empty/sales-person.png'
import { Button } from '@/components/basic/Button'
import { Cell } from '@/components/basic/Cell'
import type { AutoCompleteSource } from '@/components/form/AutoComplete'
import { SearchInput } from '@/components/form/SearchInput'
import { AboveKeyboard } from '@/components/page/AboveKeyboard'
import { Empty } from '@/components/page/Empty'
import { LoadState } from '@/components/page/LoadState'
import { PageContainer } from '@/components/page/PageContainer'
import { useHandBack } from '@/hooks/useHandBack'
import { useNavigate } from '@/hooks/useNavigate'
import { keyboard } from '@/platform/keyboard'
import { Colors, Dimension } from '@/theme'
import { type Match, useMatches } from './useMatches'

export interface AutoCompletePageParams {
  /** The field's label. */
  title: string
  /** The parameter under which the field's own screen gets the choice. */
  componentName: string
  props: AutoCompleteSource<Match, unknown>
}

/** Searches while the user types, for a field on the screen below. */
export default function AutoCompletePage() {
  const { title = '', componentName = '', props = {} } = (useRoute().params ?? {}) as Partial<AutoCompletePageParams>
  const { disableAdd = false, hideEmptyPageAddButton = false } = props
  const navigate = useNavigate()
  const handBack = useHandBack()
  const { matches, failed, search } = useMatches(props)

  return (
    <PageContainer title={title} barStyle="dark-content" backgroundColor={Colors.white} safeAreaShown>
      <SearchInput placeholder={`请输入${title}`} onChangeText={(text) => search(text.trim())} style={styles.box} />
      <AboveKeyboard>
        {props.fetch && !matches ? (
          <LoadState failed={failed !== undefined} onRetry={() => search(failed ?? '')} />
        ) : matches?.length === 0 && !disableAdd ? (
          <Pressable accessible={false} style={styles.results} onPress={keyboard.dismiss}>
            <Empty source={salesPerson} desc={`查无该${title}`} style={styles.nothing} />
            {hideEmptyPageAddButton ? null : (
              <View style={styles.add}>
                <Button
                  type="primary"
                  style={styles.addButton}
                  onPress={() => navigate('TenantCreate', { triggerComponent: componentName, title })}
                >
                  {`新增${title}`}
                </Button>
              </View>
            )}
          </Pressable>
        ) : (
          <FlatList
            data={matches}
            keyExtractor={({ id }, index) => String(id ?? index)}
            renderItem={({ item }) => (
              <Cell title={item.name} showHairline onPress={() => handBack(componentName, item)} />
            )}
            keyboardShouldPersistTaps="handled"
          />
        )}
      </AboveKeyboard>
    </PageContainer>
  )
}

const styles = StyleSheet.create({
  box: { marginHorizontal: 16, marginVertical: 8 },
  results: { flex: 1 },
  nothing: { flexGrow: 0, flexShrink: 0, flexBasis: 'auto', marginTop: 64 },
  add: { marginTop: 32, paddingHorizontal: 48 },
  addButton: { borderRadius: Dimension.radiusBase },
})
