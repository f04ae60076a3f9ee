import { type ReactNode, useState } from 'react'
import { Pressable, ScrollView, StyleSheet } from 'react-native'
import { Button } from '@/components/basic/Button'
import { Empty } from '@/components/page/Empty'
import { LoadState } from '@/components/page/LoadState'
import { Text } from '@/components/text/Text'
import { useLoad } from '@/hooks/useLoad'
import { series } from '@/services/endpoints/devices'
import type { ConfigurationLogInfo } from '@/services/endpoints/devices.records'
import { Colors, Dimension } from '@/theme'
import { entriesOf } from '@/utils/entriesOf'
import { DialogCard } from './DialogCard'

interface Props {
  inverterId?: string | number
  /** Opens the log. */
  children: ReactNode
}

/** Who has switched which strings of an inverter on and off. */
export function ConfigLogModal({ inverterId, children }: Props) {
  const [open, setOpen] = useState(false)
  const [log, load] = useLoad(series.logs, open && inverterId ? { inverterId } : null)
  const close = () => setOpen(false)
  const lines = entriesOf(log.data?.data?.configurationLogInfos).map(lineOf)
  return (
    <>
      <Pressable role="button" onPress={() => setOpen(true)}>
        {children}
      </Pressable>
      <DialogCard visible={open} title="配置记录" onClose={close} style={styles.card}>
        {log.data ? (
          <ScrollView style={styles.lines} contentContainerStyle={styles.content}>
            {lines.map((line, index) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: two changes may read alike
              <Text key={index} style={styles.line}>
                {line}
              </Text>
            ))}
            {lines.length === 0 && <Empty style={styles.empty} />}
          </ScrollView>
        ) : (
          <LoadState request={log} onRetry={load} />
        )}
        <Button type="primary" size="base" style={styles.button} onPress={close}>
          我知道了
        </Button>
      </DialogCard>
    </>
  )
}

const listed = (numbers: readonly number[]) => numbers.map((number) => `PV-${number}`).join(' , ')

export function lineOf({ updateTime, updater, switchOnNumbers, switchOffNumbers }: ConfigurationLogInfo) {
  const [on, off] = [entriesOf(switchOnNumbers), entriesOf(switchOffNumbers)]
  return [
    `${updateTime ?? ''}由${updater ?? ''}`,
    on.length > 0 && `打开了${listed(on)} ;`,
    off.length > 0 && `关闭了${listed(off)}`,
  ]
    .filter(Boolean)
    .join('')
}

const styles = StyleSheet.create({
  card: { height: 450 },
  lines: { flex: 1, alignSelf: 'stretch' },
  content: { flexGrow: 1, gap: 12, paddingVertical: 8 },
  line: { fontSize: 14, lineHeight: 20, color: Colors.txtLight },
  empty: { flexGrow: 1 },
  button: { width: Dimension.deviceW - 96, height: 40, marginTop: 12, marginBottom: 0, borderRadius: 4 },
})
