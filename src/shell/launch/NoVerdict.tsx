import { Image, StyleSheet, View } from 'react-native'
import failure from '@/assets/img/empty/failed.png'
import { Button } from '@/components/basic/Button'
import { Text } from '@/components/text/Text'
import { Colors } from '@/theme'
import { isUnanswered } from '@/utils/failures'

interface Props {
  /** Why, as a text for the user. */
  reason: string
  onRetry: () => void
  /** Gives the stored session up. */
  onLogin: () => void
}

/** Nobody could tell whether the stored session still counts. */
export function NoVerdict({ reason, onRetry, onLogin }: Props) {
  const unanswered = isUnanswered(reason)
  return (
    <View style={styles.page}>
      <Image source={failure} fadeDuration={0} style={styles.picture} />
      <Text role="heading" style={styles.title}>
        {unanswered ? '暂时无法连接平台' : '登录信息验证失败'}
      </Text>
      <Text style={styles.text}>{unanswered ? '您的登录信息仍然保留，请检查网络后重试' : reason}</Text>
      <Button type="primary" style={styles.button} onPress={onRetry}>
        重试
      </Button>
      <Button style={styles.button} onPress={onLogin}>
        重新登录
      </Button>
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 32, backgroundColor: Colors.bgLight },
  picture: { width: 160, height: 160, marginBottom: 16 },
  title: { fontSize: 18, lineHeight: 26, fontWeight: 'bold', color: Colors.txtDark },
  text: { marginTop: 8, marginBottom: 32, fontSize: 14, lineHeight: 20, textAlign: 'center', color: Colors.txtDesc },
  button: { width: 220, height: 44, marginBottom: 12, borderRadius: 22 },
})
