import { useNavigation } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { Image, StyleSheet, TouchableOpacity, View } from 'react-native'
import back from '@/assets/img/components/icon-white-back.png'
import setHome from '@/assets/img/super-brain/set-home.png'
import switchHome from '@/assets/img/super-brain/switch-home.png'
import { Text } from '@/components/text/Text'
import { useFollowingState } from '@/hooks/useFollowingState'
import { useGoBack } from '@/hooks/useGoBack'
import { useLoad } from '@/hooks/useLoad'
import { useNavigate } from '@/hooks/useNavigate'
import { useSend } from '@/hooks/useSend'
import { loadIdentityHome } from '@/services/identityHome'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { Colors, touchRoom } from '@/theme'
import { events } from '@/utils/events'

/** Milliseconds that the home tab gets to show the new home before the user sees it. */
const HOME_CHANGES = 300

/** The title of the dashboard, and the choice to have it as one's home. */
export function OMDuverAveriHeader() {
  const navigation = useNavigation()
  const navigate = useNavigate()
  const goBack = useGoBack()
  const { maintainDuverAveri } = useApi()
  const [homePage] = useLoad(maintainDuverAveri.appHomePage)
  const [, setHomePage] = useRequest(maintainDuverAveri.setAppHomePage)
  const [isHome, setIsHome] = useFollowingState(homePage.data?.data === 'maintain')
  const hasChoice = useHasChoice()
  const isKnown = Boolean(homePage.data) || homePage.error !== undefined

  const [sending, change] = useSend(async () => {
    await setHomePage({ homePage: isHome ? 'asset_overview' : 'maintain' })
    setIsHome(!isHome)
    events.emit('setOMSAsHome')
    if (isHome) return
    await new Promise((resolve) => setTimeout(resolve, HOME_CHANGES))
    // Whoever has gone elsewhere in the meantime stays there.
    if (navigation.isFocused()) navigate('TabHome')
  })

  return (
    <View style={styles.header}>
      <View style={styles.row}>
        {navigation.canGoBack() && !(hasChoice && isHome) && (
          <TouchableOpacity role="button" aria-label="返回" onPress={goBack} style={touchRoom(16)}>
            <Image source={back} fadeDuration={0} style={styles.back} />
          </TouchableOpacity>
        )}
      </View>
      <View style={styles.row}>
        <Text role="heading" style={styles.title}>
          运维超脑
        </Text>
        {hasChoice && isKnown && (
          <TouchableOpacity role="button" disabled={sending} onPress={change} style={[styles.choice, touchRoom(12)]}>
            <Image source={isHome ? switchHome : setHome} fadeDuration={0} style={styles.icon} />
            <Text style={styles.choiceText}>{isHome ? '切换主页' : '设为主页'}</Text>
          </TouchableOpacity>
        )}
      </View>
    </View>
  )
}

/** Whoever is at home in a station has no other home to choose. */
function useHasChoice() {
  const [hasChoice, setHasChoice] = useState(false)
  useEffect(() => {
    void loadIdentityHome().then((home) => setHasChoice(home !== 'StationDetail'))
  }, [])
  return hasChoice
}

const styles = StyleSheet.create({
  header: { paddingHorizontal: 20 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', height: 36 },
  back: { width: 9, height: 18 },
  title: { fontSize: 18, lineHeight: 26, fontWeight: 'bold', color: Colors.white },
  choice: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  icon: { width: 18, height: 18 },
  choiceText: { fontSize: 14, lineHeight: 20, color: Colors.white },
})
