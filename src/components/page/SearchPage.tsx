import type { ReactNode } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { ListSearchInput } from '@/components/form/ListSearchInput'
import { Text } from '@/components/text/Text'
import { useGoBack } from '@/hooks/useGoBack'
import { Colors, touchRoom } from '@/theme/index'
import { AboveKeyboard } from './AboveKeyboard'
import { PageContainer } from './PageContainer'

interface SearchPageProps {
  placeholder?: string
  /** Searched without typing. */
  defaultValue?: string
  /** Gets the text once the user has paused. */
  onSearch: (text: string) => void
  /** Milliseconds that a text must rest before it is searched. */
  rest?: number
  children: ReactNode
}

/** A box to search in, in place of the page header, above what is found. */
export function SearchPage({ placeholder, defaultValue, onSearch, rest = 1000, children }: SearchPageProps) {
  const goBack = useGoBack()
  const { top } = useSafeAreaInsets()
  return (
    <PageContainer headerShown={false} barStyle="dark-content" safeAreaShown>
      <View style={[styles.bar, { paddingTop: top + 8 }]}>
        <ListSearchInput
          // Who comes to a blank page comes to type.
          autoFocus={!defaultValue && !children}
          reportsAtMount
          maxLength={20}
          placeholder={placeholder}
          defaultValue={defaultValue}
          rest={rest}
          onSearch={onSearch}
          style={styles.box}
        />
        <Pressable role="button" style={touchRoom(10)} onPress={goBack}>
          <Text style={styles.cancel}>取消</Text>
        </Pressable>
      </View>
      <AboveKeyboard>{children}</AboveKeyboard>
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
  cancel: { fontSize: 14, lineHeight: 20, color: Colors.blue },
})
