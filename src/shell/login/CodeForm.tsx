import { useRoute } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { useLoading } from '@/components/dialog/useLoading'
import { LONG, SHORT, useToast } from '@/components/dialog/useToast'
import { PageContainer } from '@/components/page/PageContainer'
import { Text } from '@/components/text/Text'
import { configAssets } from '@/config/brand'
import { useLang } from '@/hooks/useLang'
import { useThrottle } from '@/hooks/useThrottle'
import { backgroundTimer } from '@/platform/backgroundTimer'
import { keyboard } from '@/platform/keyboard'
import { Colors, Dimension } from '@/theme'
import { isUnanswered, reasonOf } from '@/utils/failures'
import { CodeInput } from './CodeInput'
import type { LoginRoad } from './road'

export interface CodeFormParams {
  /** The phone to which the code was sent. */
  phoneNumber: string
}

const CODE_LENGTH = 6
/** Seconds until another code may be sent. */
const RESEND_AFTER = 60
/** Milliseconds between two logins. */
const PAUSE = 1000

const masked = (phone: string) => (phone.length < 7 ? phone : `${phone.slice(0, 3)}****${phone.slice(7)}`)

/** Counts down from the moment a code was sent. */
function useCountdown() {
  const [secondsLeft, setSecondsLeft] = useState(RESEND_AFTER)
  const [round, setRound] = useState(0)

  // biome-ignore lint/correctness/useExhaustiveDependencies: each round counts anew
  useEffect(() => {
    setSecondsLeft(RESEND_AFTER)
    backgroundTimer.start(() => setSecondsLeft((left) => left - 1), 1000)
    return backgroundTimer.stop
  }, [round])
  useEffect(() => {
    if (secondsLeft === 0) backgroundTimer.stop()
  }, [secondsLeft])

  return [secondsLeft, () => setRound(round + 1)] as const
}

export function CodeForm({ road, doneText }: { road: LoginRoad; doneText?: string }) {
  const { phoneNumber } = useRoute().params as CodeFormParams
  const lang = useLang()
  const toast = useToast()
  const [showLoading, closeLoading] = useLoading()
  const [code, setCode] = useState('')
  const [busy, setBusy] = useState(false)
  const [secondsLeft, restartCountdown] = useCountdown()

  const login = useThrottle(async (typed: string) => {
    const paused = new Promise((resolve) => setTimeout(resolve, PAUSE))
    setBusy(true)
    showLoading('登录中')
    try {
      await road.follow(await road.loginByCode(phoneNumber, typed))
      if (doneText) toast(doneText, LONG)
    } catch (error) {
      // Whoever is told that a code was wrong can send another at once.
      await paused
      // The next digit begins another code; without an answer this one may still be right.
      if (!isUnanswered(error)) setCode('')
      toast(reasonOf(error), LONG)
    } finally {
      closeLoading()
      setBusy(false)
    }
  }, PAUSE)

  const changeCode = (next: string) => {
    setCode(next)
    if (next.length !== CODE_LENGTH || next === code) return
    keyboard.dismiss()
    login(next)
  }

  const resend = async () => {
    restartCountdown()
    // The digits of the one before would stand in the way of the new code.
    setCode('')
    try {
      await road.requestCode(phoneNumber)
      toast(lang['login/getCodeSuccess'], SHORT)
    } catch (error) {
      toast(reasonOf(error), LONG)
    }
  }

  return (
    <PageContainer title="" headerTransparent backgroundColor={Colors.white}>
      <View style={styles.page}>
        <Image source={configAssets.verifyCodeBg} style={styles.picture} />
        <View style={styles.content}>
          <Text accessibilityRole="header" style={styles.title}>
            {lang['login/codePH']}
          </Text>
          <Text style={styles.sent}>
            {lang['login/sendCodeTo']} {masked(phoneNumber)}
          </Text>
          <CodeInput inputSize={CODE_LENGTH} readOnly={busy} value={code} handleTextChange={changeCode} />
          {secondsLeft > 0 ? (
            <Text style={styles.wait}>
              {secondsLeft}
              {lang['login/resendWait']}
            </Text>
          ) : (
            <Text accessibilityRole="button" style={styles.resend} onPress={resend}>
              {lang['login/resend']}
            </Text>
          )}
        </View>
      </View>
    </PageContainer>
  )
}

const line = { marginTop: 24, fontSize: 14, lineHeight: 20 }

const styles = StyleSheet.create({
  page: { flex: 1 },
  picture: { position: 'absolute', top: 0, width: '100%', height: Dimension.deviceH * 0.25 },
  content: { marginTop: 118, paddingHorizontal: 24 },
  title: { fontSize: 24, lineHeight: 34, fontWeight: 'bold', color: Colors.txtDark },
  sent: { marginTop: 8, marginBottom: 32, fontSize: 14, lineHeight: 20, color: Colors.txtLight },
  wait: { ...line, color: Colors.txtDesc },
  resend: { ...line, alignSelf: 'flex-start', color: Colors.blue },
})
