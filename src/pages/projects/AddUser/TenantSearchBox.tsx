import { FlatList, Pressable, StyleSheet, View } from 'react-native'
import { SearchInput } from '@/components/form/SearchInput'
import { LoadingIcon } from '@/components/page/LoadingIcon'
import { RetryButton } from '@/components/page/RetryButton'
import { Text } from '@/components/text/Text'
import { Colors, Dimension } from '@/theme'
import type { Tenant } from './newUser'
import { useTenantSearch } from './useTenantSearch'
import { WizardFault } from './WizardInput'

interface Props {
  tenant: Tenant
  onChange: (tenant: Tenant) => void
  /** Only then there is a choice. */
  isTopTenant: boolean
  /** While the platform looks at the choice. */
  locked: boolean
  errorMsg?: string
}

/** The company of a new user: searched while the user types, and chosen by a tap alone. */
export function TenantSearchBox({ tenant: { tenantId, tenantName }, onChange, isTopTenant, locked, errorMsg }: Props) {
  const text = isTopTenant && !tenantId ? tenantName.trim() : ''
  return (
    <View style={styles.box}>
      <Text style={styles.label}>请输入用户所属的租户：</Text>
      <SearchInput
        placeholder="请输入用户所属租户的名称"
        maxLength={20}
        defaultValue={tenantName}
        reportsAtMount={false}
        editable={isTopTenant && !locked}
        onChangeText={(name) => onChange({ tenantId: '', tenantName: name })}
      />
      {text ? <Hits text={text} onPick={onChange} /> : <WizardFault>{errorMsg}</WizardFault>}
    </View>
  )
}

function Hits({ text, onPick }: { text: string; onPick: (tenant: Tenant) => void }) {
  const { found, loading, failed, retry, loadNext } = useTenantSearch(text)
  if (!found?.hits.length) {
    return (
      <View style={[styles.hits, styles.message]}>
        {failed ? <RetryButton onPress={retry} /> : found ? <Text style={styles.hit}>查无该租户</Text> : <Spinner />}
      </View>
    )
  }
  return (
    <FlatList
      style={styles.hits}
      data={found.hits}
      keyExtractor={(_, index) => String(index)}
      renderItem={({ item }) => (
        <Pressable role="button" onPress={() => onPick(item)}>
          <Text numberOfLines={1} style={styles.hit}>
            {marked(item.tenantName, found.text)}
          </Text>
        </Pressable>
      )}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      onEndReached={loadNext}
      onEndReachedThreshold={0.01}
      ListFooterComponent={loading ? <Spinner /> : undefined}
    />
  )
}

const Spinner = () => (
  <View style={styles.spinner}>
    <LoadingIcon type="lottie" size="small" />
  </View>
)

/** A name with what was searched in red, wherever it occurs. */
const marked = (name: string, text: string) =>
  name.split(text).flatMap((part, index) => [
    index > 0 && (
      // biome-ignore lint/suspicious/noArrayIndexKey: the parts of a name keep their places
      <Text key={index} style={styles.mark}>
        {text}
      </Text>
    ),
    part,
  ])

const styles = StyleSheet.create({
  box: { flex: 1 },
  label: { marginBottom: 12, fontSize: 14, lineHeight: 20, fontWeight: 'bold', color: Colors.txtDark },
  hits: {
    flexGrow: 0,
    flexShrink: 1,
    maxHeight: 300,
    marginVertical: 8,
    borderWidth: 1,
    borderColor: Colors.borderLight,
    borderRadius: Dimension.radiusSmall,
    backgroundColor: Colors.white,
  },
  message: { minHeight: 60, alignItems: 'center', justifyContent: 'center' },
  hit: { paddingHorizontal: 12, fontSize: 14, lineHeight: 36, color: Colors.txtLight },
  mark: { color: Colors.red },
  spinner: { height: 40, alignItems: 'center', justifyContent: 'center' },
})
