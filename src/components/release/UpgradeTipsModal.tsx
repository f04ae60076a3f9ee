import { useCallback, useEffect, useState } from 'react'
import { Image, ScrollView, StyleSheet, View } from 'react-native'
import { Button } from '@/components/basic/Button'
import { Pages } from '@/components/basic/Pages'
import { Text } from '@/components/text/Text'
import { openAddress } from '@/platform/openAddress'
import { system } from '@/platform/system'
import { getDeviceInfo } from '@/services/deviceInfo'
import type { ReleaseType, UpgradeTips } from '@/services/endpoints/home.records'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { Colors, Dimension, scaleFont } from '@/theme/index'
import { events } from '@/utils/events'
import { ReleaseWindow } from './release-notes/ReleaseWindow'
import { isDue } from './release-notes/upgradeNote'

interface UpgradeTipsModalProps {
  /** Notes on what the installed version brings, or the notice of a newer one. */
  type: ReleaseType
  /** Fetches again when other screens ask for it. */
  eventListenerEnabled?: boolean
}

/** Tells that the note is out of the way, so that what comes after it at the start can follow. */
const tellNext = (type: ReleaseType) => events.emit(type === 'newver' ? 'onShowUpgradeModal' : 'onShowSurveyModal')

export function UpgradeTipsModal({ type, eventListenerEnabled = false }: UpgradeTipsModalProps) {
  const api = useApi()
  const [, fetchTips] = useRequest(api.appVersion.tips, { parallel: false })
  const [, acknowledge] = useRequest(api.appVersion.addUserUpgradeTips)
  const [note, setNote] = useState<UpgradeTips>()

  const check = useCallback(
    async (asked = false, releaseType: string = type) => {
      try {
        const { data } = await fetchTips({ publishType: 'APP', releaseType })
        const due = data && isDue(type, data, getDeviceInfo().appVersion, asked)
        setNote(due ? data : undefined)
        if (!due) tellNext(type)
      } catch (error) {
        console.log('fetchTips error', error)
      }
    },
    [fetchTips, type],
  )

  useEffect(() => {
    void check()
  }, [check])

  useEffect(() => {
    if (!eventListenerEnabled) return
    const subscriptions = [
      events.on('showNewFeatureModalWithoutCheckUpgradeTips', () => check(true, 'upgrade')),
      events.on('showNewFeatureModal', (releaseType) => check(false, releaseType)),
    ]
    return () => {
      for (const unsubscribe of subscriptions) unsubscribe()
    }
  }, [check, eventListenerEnabled])

  useEffect(() => {
    // The tabs and a page above them may hold the same notice.
    const drop = (releaseType: string, id?: string | number) =>
      releaseType === type && setNote((last) => (last?.id === id ? undefined : last))
    return events.on('releaseNoteClosed', drop)
  }, [type])

  if (!note) return null

  const close = () => {
    events.emit('releaseNoteClosed', type, note.id)
    tellNext(type)
    // Not awaited: if it is lost, the note comes again at the next start.
    acknowledge({ publishType: 'APP', releaseType: type, commonId: note.id ?? '' }).catch((error) =>
      console.log('onSubmit error', error),
    )
  }

  const update = () => {
    const url = system() === 'android' ? note.androidUrl : note.iosUrl
    if (url) openAddress(url).catch((error) => console.log('onSubmit error', error))
  }

  const isNotice = type === 'upgrade'
  const pages = note.releaseNoteDetailInfoList ?? []
  const forced = isNotice && note.forceUpgrade === true
  return (
    <ReleaseWindow forced={forced} onClose={close} style={styles.card}>
      <Pages width={width} marks="bars">
        {(isNotice ? pages.slice(0, 1) : pages).map(({ imgFileUrl, content }) => (
          <View key={imgFileUrl} style={styles.page}>
            <Image accessibilityIgnoresInvertColors source={{ uri: imgFileUrl }} style={styles.picture} />
            <Text style={styles.title}>{note.title}</Text>
            <ScrollView style={styles.text}>
              <Text style={styles.content}>{content}</Text>
            </ScrollView>
          </View>
        ))}
      </Pages>
      <Button type="primary" style={styles.button} onPress={isNotice ? update : note.id ? close : undefined}>
        {isNotice ? '去更新' : '我知道了'}
      </Button>
      {forced && <Text style={styles.forced}>重大版本，为了您的最佳体验，请立即更新APP</Text>}
    </ReleaseWindow>
  )
}

const width = scaleFont(283)

const styles = StyleSheet.create({
  card: { width, alignItems: 'center' },
  page: { flexShrink: 1, paddingBottom: 8 },
  picture: { width, height: scaleFont(252) },
  title: {
    marginTop: 16,
    marginHorizontal: 20,
    fontSize: 17,
    lineHeight: 24,
    fontWeight: 'bold',
    textAlign: 'center',
    color: Colors.txtDark,
  },
  text: { maxHeight: 125, marginTop: 8, marginHorizontal: 20 },
  content: { fontSize: 14, lineHeight: 22, color: Colors.txtLight },
  button: { width: width - 40, height: 44, marginTop: 8, marginBottom: 20, borderRadius: 22 },
  forced: { marginTop: -8, marginBottom: 16, fontSize: Dimension.fontSmall, color: Colors.txtDesc },
})
