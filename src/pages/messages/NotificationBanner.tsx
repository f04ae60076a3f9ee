/*
 * Draws a one-line banner with a button to the notification settings while the permission is
 * missing and the user has not closed it. The check runs whenever the screen gains focus and
 * whenever appState reports a change, and its answer is kept in isMissing. The closing cross sets
 * disableNotify in the store, so that choice outlives this component.
 */
import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useEffect, useState } from 'react'
import { Image, Pressable, StyleSheet, TouchableOpacity, View } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import close from '@/assets/img/message/close.png'
import { Text } from '@/components/text/Text'
import { appState } from '@/platform/appState'
import { notificationSettings } from '@/platform/notificationSettings'
import { updateDisableNotify } from '@/store/actions'
import type { StoreState } from '@/store/stores'
import { Colors, touchRoom } from '@/theme/index'

/** Asks for the permission to post notifications, until the user gives it or closes the line. */
export function NotificationBanner() {
  const isClosed = useSelector(({ disableNotify }: StoreState) => disableNotify)
  const dispatch = useDispatch()
  // False until a check has answered, so the banner doesn't flash up for users who gave the
  // permission long ago.
  const [isMissing, setIsMissing] = useState(false)

  // A failed check leaves isMissing as it was. The callback has to keep its identity, as both
  // effects below depend on it: a new one at each render would start a check each time.
  const check = useCallback(() => {
    notificationSettings.check().then(
      (isGiven) => setIsMissing(!isGiven),
      (error) => console.warn('Nobody knows whether notifications are shown:', error),
    )
  }, [])
  useFocusEffect(check)
  // The user may have been in the system's settings.
  useEffect(() => appState.onChange(check), [check])

  // Changes no state here: the banner goes once a later check finds the permission given.
  const open = () => {
    notificationSettings.open().catch((error) => console.warn('The settings do not open:', error))
  }

  // Has to stay below the hooks, which must run in the same order at each render.
  if (isClosed || !isMissing) return null
  return (
    <View style={styles.banner}>
      <Pressable
        role="button"
        aria-label="关闭"
        onPress={() => dispatch(updateDisableNotify(true))}
        style={touchRoom(12)}
      >
        <Image source={close} fadeDuration={0} />
      </Pressable>
      <Text numberOfLines={1} adjustsFontSizeToFit style={styles.text}>
        为避免错过重要通知，请开启系统通知
      </Text>
      <TouchableOpacity role="button" onPress={open} style={styles.button}>
        <Text style={styles.buttonText}>去开启</Text>
      </TouchableOpacity>
    </View>
  )
}

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 40,
    paddingHorizontal: 16,
    backgroundColor: Colors.lightYellow,
  },
  text: { flex: 1, marginHorizontal: 8, fontSize: 14, lineHeight: 20, color: Colors.orange },
  button: { paddingHorizontal: 10, paddingVertical: 4, borderRadius: 12, backgroundColor: Colors.orange },
  buttonText: { fontSize: 12, lineHeight: 16, color: Colors.white },
})
