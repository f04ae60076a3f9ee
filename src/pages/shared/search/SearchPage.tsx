import type { ReactNode } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { SearchInput } from '@/components/form/SearchInput'
import { PageContainer } from '@/components/page/PageContainer'
import { Text } from '@/components/text/Text'
import { useDebounce } from '@/hooks/useDebounce'
import { useGoBack } from '@/hooks/useGoBack'
import { Colors, touchRoom } from '@/theme'

interface SearchPageProps {
  placeholder?: string
  /** Searched without typing. */
  defaultValue?: string
  /** Gets the text once the user has paused. */
  onSearch: (text: string) => void
  children: ReactNode
}

/** Milliseconds that a text must rest before it is searched. */
const REST = 1000

/** A box to search in, in place of the page header, above what is found. */
export function SearchPage({ placeholder, defaultValue, onSearch, children }: SearchPageProps) {
  const goBack = useGoBack()
  const { top } = useSafeAreaInsets()
  const search = useDebounce(onSearch, REST)
  return (
    <PageContainer headerShown={false} barStyle="dark-content">
      <View style={[styles.bar, { paddingTop: top + 8 }]}>
        <SearchInput
          // Who comes to a blank page comes to type.
          autoFocus={!defaultValue && !children}
          clear
          maxLength={20}
          placeholder={placeholder}
          defaultValue={defaultValue}
          onChangeText={search}
          // Not every workspace's box reports that it was emptied.
          onClear={() => search('')}
          style={styles.box}
        />
        <Pressable role="button" style={touchRoom(10)} onPress={goBack}>
          <Text style={styles.cancel}>取消</Text>
        </Pressable>
      </View>
      {children}
    </PageContainer>
  )
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingBottom: 8,
    paddingHorizontal: 16,
    backgroundColor: Colors.white,
  },
  box: { flex: 1 },
  cancel: { fontSize: 14, lineHeight: 20, color: Colors.txtDark },
})
