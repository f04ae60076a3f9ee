import { FlatList, Image, StyleSheet, View } from 'react-native'
import { Button } from '@/components/basic/Button'
import { CloseButton } from '@/components/dialog/modal/CloseButton'
import { ModalWindow } from '@/components/dialog/modal/ModalWindow'
import { Empty } from '@/components/page/Empty'
import { LoadingIcon } from '@/components/page/LoadingIcon'
import { Text } from '@/components/text/Text'
import type { ListedDevice } from '@/services/endpoints/ledger.records'
import { Colors, Dimension } from '@/theme'
import { MISSING } from '@/utils/number'

interface Device extends ListedDevice {
  icon?: number
}

interface Props {
  visible: boolean
  /** The devices are on their way. */
  loading?: boolean
  title: string
  devices: readonly Device[]
  onClose: () => void
}

/** The devices behind a figure of the ledger: there may be thousands. */
export const LedgerDeviceListModal = ({ visible, loading, title, devices, onClose }: Props) => (
  <ModalWindow visible={visible} onRequestClose={onClose} aria-label={title}>
    <View style={styles.card}>
      <CloseButton size={14} onPress={onClose} />
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      {loading ? (
        <View style={styles.waiting}>
          <LoadingIcon type="lottie" size="large" />
        </View>
      ) : (
        <FlatList
          data={devices}
          keyExtractor={keyOf}
          renderItem={renderDevice}
          ListEmptyComponent={Empty}
          style={styles.list}
        />
      )}
      <Button type="primary" size="base" onPress={onClose}>
        我知道了
      </Button>
    </View>
  </ModalWindow>
)

const keyOf = ({ code }: Device, index: number) => `${code} ${index}`

const renderDevice = ({ item: { name, code, icon } }: { item: Device }) => (
  <View style={styles.device}>
    {icon ? <Image source={icon} fadeDuration={0} style={styles.icon} /> : null}
    <View style={styles.rest}>
      <Text style={styles.name}>{name || MISSING}</Text>
      <Text style={styles.code}>{code || MISSING}</Text>
    </View>
  </View>
)

const styles = StyleSheet.create({
  card: {
    width: Dimension.deviceW - 64,
    minHeight: 315,
    maxHeight: Dimension.deviceH - 150,
    padding: 16,
    // The button brings a margin of its own.
    paddingBottom: 6,
    borderRadius: 8,
    backgroundColor: Colors.white,
  },
  title: {
    marginHorizontal: 32,
    marginBottom: 16,
    fontSize: 16,
    lineHeight: 22,
    fontWeight: '500',
    color: '#323233',
    textAlign: 'center',
  },
  waiting: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  list: { flexGrow: 1, flexShrink: 1, marginBottom: 16 },
  device: { flexDirection: 'row', gap: 6, paddingBottom: 16 },
  icon: { width: 13, height: 13, marginTop: 3 },
  rest: { flex: 1 },
  name: { fontSize: 14, lineHeight: 20, fontWeight: '500', color: Colors.txtDark },
  code: { fontSize: 12, lineHeight: 18, color: Colors.txtDesc },
})
