import { useNavigation } from '@react-navigation/native'
import { type Ref, useImperativeHandle, useRef } from 'react'
import { Animated, StyleSheet } from 'react-native'
import { Text } from '@/components/text/Text'
import { useLang } from '@/hooks/useLang'
import { Colors } from '@/theme'

export interface AgreementLineHandle {
  /** Shakes the line, to say that it waits for the user. */
  startAni(): void
}

interface Props {
  cRef: Ref<AgreementLineHandle>
  /** The words before the links were tapped, which belong to the box. */
  onToggle: () => void
}

/** "I have read and agree to …", with links to both documents. */
export function AgreementLine({ cRef, onToggle }: Props) {
  const navigation = useNavigation()
  const lang = useLang()
  const shift = useRef(new Animated.Value(0)).current

  useImperativeHandle(cRef, () => ({
    startAni() {
      const step = (toValue: number) => Animated.timing(shift, { toValue, duration: 100, useNativeDriver: true })
      Animated.sequence([step(10), step(0), step(10), step(0)]).start()
    },
  }))

  const open = (type: 'service' | 'privacy') => () => navigation.navigate('PlatformAgreement', { type })
  return (
    <Animated.View style={{ transform: [{ translateX: shift }] }}>
      <Text style={styles.line}>
        <Text onPress={onToggle}>{lang['login/privacyTip']}</Text>
        <Text accessibilityRole="link" style={styles.link} onPress={open('service')}>
          {lang['login/platformProtocol']}
        </Text>
        {lang['login/and']}
        <Text accessibilityRole="link" style={styles.link} onPress={open('privacy')}>
          {lang['login/privacyPolicy']}
        </Text>
      </Text>
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  line: { fontSize: 12, lineHeight: 18, color: Colors.txtDesc },
  link: { color: Colors.txtDark },
})
