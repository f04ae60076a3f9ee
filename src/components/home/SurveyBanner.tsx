import { Image, ImageBackground, StyleSheet, TouchableOpacity, View } from 'react-native'
import go from '@/assets/img/home/goSurvey.png'
import { Text } from '@/components/text/Text'
import { useLoad } from '@/hooks/useLoad'
import { useApi } from '@/services/useApi'
import { Colors, touchRoom } from '@/theme/index'
import { openOutside } from '@/utils/openOutside'
import { useWorkspace } from '@/workspace/useWorkspace'

/** Invites to a questionnaire while the platform offers one. */
export function SurveyBanner() {
  const [{ data }] = useLoad(useApi().survey.v1)
  const { surveyBanner } = useWorkspace().home

  const survey = data?.data
  if (!survey) return null
  const { title, content, questionnaireUrl, appBannerPictureUrl } = survey
  return (
    <ImageBackground
      source={{ uri: appBannerPictureUrl }}
      style={[styles.card, surveyBanner]}
      imageStyle={styles.background}
    >
      <View style={styles.heading}>
        <Text style={styles.title}>{title}</Text>
        <TouchableOpacity
          role="link"
          aria-label={title}
          onPress={() => openOutside(questionnaireUrl)}
          style={touchRoom(15)}
        >
          <Image source={go} style={styles.go} />
        </TouchableOpacity>
      </View>
      <Text numberOfLines={2} style={styles.content}>
        {content}
      </Text>
    </ImageBackground>
  )
}

const styles = StyleSheet.create({
  card: {
    paddingLeft: 25,
    paddingVertical: 25,
    borderRadius: 10,
    backgroundColor: Colors.white,
    boxShadow: '0 2px 8px rgba(96, 164, 255, 0.08)',
  },
  background: { borderRadius: 10, resizeMode: 'cover' },
  heading: { flexDirection: 'row', alignItems: 'center' },
  title: { flexShrink: 1, fontSize: 16, lineHeight: 22, fontWeight: '500', color: Colors.blue },
  go: { width: 13, height: 13, marginLeft: 5 },
  content: { width: 220, marginTop: 7, fontSize: 12, lineHeight: 17, color: Colors.txtDark, opacity: 0.6 },
})
