import { useNavigation } from '@react-navigation/native'
import { type ReactNode, useRef, useState } from 'react'
import { ImageBackground, KeyboardAvoidingView, Pressable, ScrollView, StyleSheet, View } from 'react-native'
import { Button } from '@/components/basic/Button'
import { useLoading } from '@/components/dialog/useLoading'
import { LONG, SHORT, useToast } from '@/components/dialog/useToast'
import { Checkbox } from '@/components/form/Checkbox'
import { Input } from '@/components/form/Input'
import { PageContainer } from '@/components/page/PageContainer'
import { Text } from '@/components/text/Text'
import { configAssets } from '@/config/brand'
import { ENV } from '@/config/environment'
import { useLang } from '@/hooks/useLang'
import { system } from '@/platform/system'
import { Colors, Dimension, touchRoom } from '@/theme'
import { cleanPhone } from '@/utils/cleanPhone'
import { NO_CONNECTION, reasonOf } from '@/utils/failures'
import { AgreementLine, type AgreementLineHandle } from './AgreementLine'
import { canSubmit, type LoginMode, phoneError } from './loginRules'
import type { LoginRoad } from './road'

interface LoginFormProps {
  road: LoginRoad
  /** Stands behind the welcome, except in the shipped build. */
  environmentTag: string
  codePage: 'CodeVerifyPage' | 'CodeVerify'
  /** Where it is told that no code could be sent. */
  codeFailure: 'line' | 'toast'
  /** Why the user has to log in again. */
  notice?: string
}

export function LoginForm({ road, environmentTag, codePage, codeFailure, notice = '' }: LoginFormProps) {
  const navigation = useNavigation()
  const lang = useLang()
  const toast = useToast()
  const [showLoading, closeLoading] = useLoading()
  const agreementLine = useRef<AgreementLineHandle>(null)
  const [mode, setMode] = useState<LoginMode>('code')
  const [phone, setPhone] = useState('')
  const [password, setPassword] = useState('')
  const [agreed, setAgreed] = useState(false)
  const [error, setError] = useState(notice)
  const [busy, setBusy] = useState(false)
  const byCode = mode === 'code'
  const ready = !busy && canSubmit(mode, phone, password)

  const edit = (set: (text: string) => void) => (text: string) => {
    set(text)
    setError('')
  }

  const switchMode = () => {
    setMode(byCode ? 'password' : 'code')
    setError('')
    setAgreed(false)
  }

  async function requestCode() {
    try {
      await road.requestCode(phone)
    } catch (failure) {
      if (codeFailure === 'line') setError(reasonOf(failure))
      else toast(reasonOf(failure), LONG)
      return
    }
    navigation.navigate(codePage, { phoneNumber: phone })
    toast(lang['login/getCodeSuccess'], SHORT)
  }

  async function login() {
    let loggedIn = false
    try {
      const result = await road.loginByPassword(phone, password)
      loggedIn = true
      await road.follow(result)
    } catch (failure) {
      if (loggedIn || failure === NO_CONNECTION) toast(reasonOf(failure), LONG)
      else setError(reasonOf(failure))
    }
  }

  async function submit() {
    const wrong = phoneError(mode, phone)
    if (wrong) return setError(wrong)
    if (!agreed) {
      toast('请先阅读并同意协议', LONG)
      agreementLine.current?.startAni()
      return
    }
    setBusy(true)
    showLoading()
    try {
      await road.lookUp?.(phone)
      await (byCode ? requestCode() : login())
    } catch (failure) {
      console.log('The account could not be looked up:', failure)
      toast(reasonOf(failure), LONG)
    } finally {
      closeLoading()
      setBusy(false)
    }
  }

  return (
    <PageContainer headerShown={false} barStyle="light-content" backgroundColor={Colors.white}>
      <KeyboardArea>
        <ImageBackground source={configAssets.loginBg} style={styles.picture}>
          <Text style={styles.welcome}>
            {lang[configAssets.loginWelcome as keyof typeof lang]}
            {ENV !== 'prod' && <Text style={styles.environment}>{environmentTag + ENV}</Text>}
          </Text>
        </ImageBackground>
        {/* Over an open keyboard there is no room for the whole form. */}
        <ScrollView
          bounces={false}
          keyboardShouldPersistTaps="handled"
          style={styles.panel}
          contentContainerStyle={styles.form}
        >
          <Text accessibilityRole="header" style={styles.title}>
            {lang[byCode ? 'login/phoneNumber' : 'login/loginByPassword']}
          </Text>
          <Text style={styles.tip}>{byCode && lang['login/tip']}</Text>
          <View style={styles.field}>
            <Text style={styles.prefix}>+86</Text>
            <Input
              autoFocus
              type="number"
              autoComplete="tel"
              placeholder={lang['login/phonePH']}
              style={styles.input}
              inputStyle={styles.typed}
              testID="com.lumora.tavioapp:id/phoneInput"
              value={phone}
              clean={cleanPhone}
              onChange={edit(setPhone)}
            />
          </View>
          {!byCode && (
            <View style={styles.field}>
              <Input
                type="password"
                autoComplete="current-password"
                inputContentStyle={styles.password}
                inputStyle={styles.typed}
                placeholder={lang['login/password']}
                testID="com.lumora.tavioapp:id/passwordInput"
                value={password}
                onChange={edit(setPassword)}
                returnKeyType="go"
                onSubmitEditing={ready ? submit : undefined}
              />
            </View>
          )}
          <Text accessibilityRole="alert" style={styles.error}>
            {error}
          </Text>
          <View style={styles.agreement}>
            <View testID="com.lumora.tavioapp:id/checkbox" style={styles.checkbox}>
              <Checkbox aria-label={lang['login/privacyTip']} value={agreed} onValueChange={setAgreed} />
            </View>
            <AgreementLine cRef={agreementLine} onToggle={() => setAgreed(!agreed)} />
          </View>
          <Button
            type="primary"
            disabled={!ready}
            style={styles.button}
            testID="com.lumora.tavioapp:id/Button"
            onPress={submit}
          >
            {lang[byCode ? 'login/getCode' : 'login/doLogin']}
          </Button>
          <Pressable
            accessibilityRole="button"
            style={styles.switch}
            testID="com.lumora.tavioapp:id/loginByCodeText"
            onPress={switchMode}
          >
            <Text style={styles.switchText}>{lang[byCode ? 'login/loginByPassword' : 'login/loginByCode']}</Text>
          </Pressable>
        </ScrollView>
      </KeyboardArea>
    </PageContainer>
  )
}

/** Keeps the form above the keyboard. */
function KeyboardArea({ children }: { children: ReactNode }) {
  const area = (
    <KeyboardAvoidingView behavior="height" style={styles.shrinking}>
      {children}
    </KeyboardAvoidingView>
  )
  if (system() === 'android') return area
  return (
    <ScrollView contentContainerStyle={styles.page} keyboardShouldPersistTaps="handled">
      {area}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, flex: 1 },
  // With `flexGrow` it would grow back behind the keyboard.
  shrinking: { flex: 1 },
  picture: { width: '100%', height: (Dimension.deviceW * 414) / 750 },
  welcome: {
    marginTop: Dimension.deviceH * 0.09,
    marginLeft: 24,
    fontSize: 24,
    lineHeight: 34,
    fontWeight: 'bold',
    color: Colors.white,
  },
  environment: { fontSize: 12, fontWeight: 'normal' },
  panel: {
    position: 'absolute',
    top: '22%',
    bottom: 0,
    left: 0,
    right: 0,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: Colors.white,
  },
  form: { paddingTop: 32, paddingBottom: 16, paddingHorizontal: 24 },
  title: { fontSize: 22, lineHeight: 30, fontWeight: 'bold', color: Colors.txtDark },
  tip: { minHeight: 18, marginTop: 6, marginBottom: 20, fontSize: 12, lineHeight: 18, color: Colors.txtDesc },
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Colors.borderDark,
  },
  prefix: { fontSize: 16, color: Colors.txtDark },
  input: { flex: 1 },
  typed: { fontSize: 16 },
  password: { paddingLeft: 0 },
  error: { minHeight: 18, marginTop: 8, fontSize: 12, lineHeight: 18, color: Colors.button.danger },
  agreement: { flexDirection: 'row', alignItems: 'center', marginTop: 12, marginLeft: -9 },
  checkbox: { width: 30, height: 30 },
  button: { marginTop: 20, borderRadius: 30 },
  switch: { ...touchRoom(10), alignSelf: 'center' },
  switchText: { marginTop: 10, fontSize: 14, color: Colors.blue },
})
