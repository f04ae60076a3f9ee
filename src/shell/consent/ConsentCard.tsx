import { Pressable, StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { Colors, Dimension, token } from '@/theme'

export type AgreementType = 'service' | 'privacy'

interface ConsentCardProps {
  onOpen(agreement: AgreementType): void
  onRefuse(): void
  onAgree(): void
}

/** Asks for the user's consent to both agreements. */
export function ConsentCard({ onOpen, onRefuse, onAgree }: ConsentCardProps) {
  return (
    <View accessibilityViewIsModal style={styles.card}>
      <View style={styles.body}>
        <Text accessibilityRole="header" style={styles.title}>
          用户协议与隐私保护
        </Text>
        <Text style={styles.paragraph}>亲爱的用户，您好：</Text>
        <Text style={[styles.paragraph, styles.justified]}>
          我们非常重视您的个人信息和隐私保护。您在使用服务时，我们可能会收集和使用您的个人信息，为了更好地保障您的个人权益，在您使用我们的产品前，请务必审慎阅读
          <Text accessibilityRole="link" style={styles.link} onPress={() => onOpen('service')}>
            《平台服务协议》
          </Text>
          和
          <Text accessibilityRole="link" style={styles.link} onPress={() => onOpen('privacy')}>
            《隐私政策》
          </Text>
          内的所有条款。如您同意，请点击“同意”开始接受我们的服务。
        </Text>
      </View>
      <View style={styles.footer}>
        <Pressable accessibilityRole="button" style={styles.button} onPress={onRefuse}>
          <Text style={styles.refuse}>不同意</Text>
        </Pressable>
        <View style={styles.separator} />
        <Pressable accessibilityRole="button" style={styles.button} onPress={onAgree}>
          <Text style={styles.agree}>同意</Text>
        </Pressable>
      </View>
    </View>
  )
}

const hairline = StyleSheet.hairlineWidth

const styles = StyleSheet.create({
  card: {
    width: Dimension.deviceW - 64,
    borderRadius: token.shape.radius.large,
    backgroundColor: Colors.white,
    overflow: 'hidden',
  },
  body: { padding: 24, paddingBottom: 20 },
  title: {
    marginBottom: 16,
    fontSize: 17,
    lineHeight: 24,
    fontWeight: 'bold',
    textAlign: 'center',
    color: Colors.txtDark,
  },
  paragraph: { marginBottom: 4, fontSize: 14, lineHeight: 23, color: Colors.txtLight },
  justified: { textAlign: 'justify' },
  link: { color: Colors.blue },
  footer: { flexDirection: 'row', height: 48, borderTopWidth: hairline, borderTopColor: Colors.borderDark },
  button: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  separator: { width: hairline, backgroundColor: Colors.borderDark },
  refuse: { fontSize: 16, color: Colors.txtDark },
  agree: { fontSize: 16, fontWeight: '500', color: Colors.button.primary },
})
