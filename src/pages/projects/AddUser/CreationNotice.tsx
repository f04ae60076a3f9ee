import { StyleSheet, View } from 'react-native'
import added from '@/assets/img/project/user-added.png'
import refused from '@/assets/img/project/user-refused.png'
import { Button } from '@/components/basic/Button'
import { TipsModal } from '@/components/dialog/TipsModal'
import { Text } from '@/components/text/Text'
import { useLastKnown } from '@/hooks/useLastKnown'
import { Colors, Dimension } from '@/theme'
import type { NewUserRecord } from './newUser'

/** What became of the new user: his record, or why there is none. */
export type Outcome = { record: NewUserRecord } | { failure: string }

interface Props {
  outcome?: Outcome
  onAnother: () => void
  onClose: () => void
}

export function CreationNotice({ outcome, onAnother, onClose }: Props) {
  // The window still shows it while it fades.
  const shown = useLastKnown(outcome)
  if (!shown) return null
  const visible = outcome !== undefined
  if ('failure' in shown) {
    return <TipsModal visible={visible} iconSource={refused} title="操作失败" desc={shown.failure} onCancel={onClose} />
  }
  return (
    <TipsModal
      visible={visible}
      iconSource={added}
      title="用户新增成功"
      desc={<Summary record={shown.record} />}
      onCancel={onClose}
      footer={
        <View style={styles.buttons}>
          <Button size="middle" style={styles.button} onPress={onAnother}>
            继续新增
          </Button>
          <Button type="primary" size="middle" style={styles.button} onPress={onClose}>
            我知道了
          </Button>
        </View>
      }
    />
  )
}

/** A longer name begins on a line of its own. */
const SHORT_NAME = 5

const Summary = ({ record: { name, username, phone, tenantName } }: { record: NewUserRecord }) => (
  <View style={styles.summary}>
    <Text style={styles.line}>{`姓名：${name}`}</Text>
    <Text style={styles.line}>{`用户名：${username}`}</Text>
    <Text style={styles.line}>{`手机号码：${phone}`}</Text>
    <Text style={styles.line}>{`用户所属租户名称：${tenantName.length > SHORT_NAME ? '\n' : ''}${tenantName}`}</Text>
  </View>
)

const styles = StyleSheet.create({
  summary: { alignSelf: 'stretch', paddingHorizontal: 24, gap: 4 },
  line: { fontSize: 14, lineHeight: 20, color: Colors.txtDesc },
  buttons: { flexDirection: 'row', alignSelf: 'stretch', gap: 12, marginTop: 24 },
  button: { flex: 1, marginBottom: 0, borderRadius: Dimension.radiusBase },
})
