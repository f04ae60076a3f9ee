import { useEffect, useState } from 'react'
import { Image, Pressable, StyleSheet, View } from 'react-native'
import close from '@/assets/img/media/close.png'
import { Button } from '@/components/basic/Button'
import { Modal } from '@/components/dialog/Modal'
import { PictureCard } from '@/components/release/release-notes/PictureCard'
import { Text } from '@/components/text/Text'
import { useTurn } from '@/hooks/useTurn'
import type { SurveyInfo } from '@/services/endpoints/account.records'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { Colors, scaleFont } from '@/theme'
import { openOutside } from '@/utils/openOutside'
import { useWorkspace } from '@/workspace/useWorkspace'

/** Invites to the questionnaire that runs at present. How often it comes is the platform's decision. */
export function SurveyModal() {
  const [, load] = useRequest(useApi().survey.v1)
  const { boldSurveyTitle } = useWorkspace().tabs
  const [survey, setSurvey] = useState<SurveyInfo>()

  useEffect(() => {
    load().then(
      ({ data }) => setSurvey(data),
      (error) => console.log('No questionnaire:', error),
    )
  }, [load])

  const inTurn = useTurn(survey !== undefined)
  if (!survey) return null
  const { title, content, questionnaireUrl, appWindowPictureUrl } = survey
  return (
    <Modal visible={inTurn}>
      <PictureCard style={styles.window}>
        <Image source={{ uri: appWindowPictureUrl }} style={StyleSheet.absoluteFill} />
        <Pressable
          accessibilityLabel="关闭"
          accessibilityRole="button"
          style={styles.close}
          onPress={() => setSurvey(undefined)}
        >
          <View style={styles.closeDisc}>
            <Image source={close} style={styles.closeIcon} />
          </View>
        </Pressable>
        <Text numberOfLines={1} style={[styles.title, boldSurveyTitle && styles.bold]}>
          {title}
        </Text>
        <Text numberOfLines={1} style={styles.content}>
          {content}
        </Text>
        <Button type="primary" style={styles.button} onPress={() => openOutside(questionnaireUrl)}>
          点击参与
        </Button>
      </PictureCard>
    </Modal>
  )
}

/** The room for a line of text. */
const maxWidth = scaleFont(271)

const styles = StyleSheet.create({
  window: {
    width: scaleFont(311),
    height: scaleFont(327),
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingBottom: 12,
  },
  close: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
  },
  // Visible on any picture that the platform sends.
  closeDisc: {
    width: 24,
    height: 24,
    borderRadius: 12,
    backgroundColor: 'rgba(0,0,0,0.25)',
    alignItems: 'center',
    justifyContent: 'center',
  },
  closeIcon: { width: 12, height: 12, tintColor: Colors.white },
  title: { maxWidth, fontSize: 18, lineHeight: 26, color: Colors.txtDark },
  bold: { fontWeight: 'bold' },
  content: { maxWidth, marginTop: 6, marginBottom: 20, fontSize: 14, lineHeight: 20, color: Colors.txtLight },
  button: { width: scaleFont(255), height: 44, borderRadius: 22 },
})
