import { useNavigation } from '@react-navigation/native'
import { useEffect } from 'react'
import { Image, type ImageSourcePropType, StyleSheet, TouchableOpacity } from 'react-native'
import questionnaire from '@/assets/img/capital-index/questionnaire.png'
import questionnaireShort from '@/assets/img/capital-index/questionnaire-short.png'
import { Carousel } from '@/components/basic/Carousel'
import { useUnderLoading } from '@/components/dialog/useLoadingSign'
import { environments } from '@/config/environment'
import { useNavigate } from '@/hooks/useNavigate'
import { usePress } from '@/hooks/useSend'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { checkPermission } from '@/store/checkPermission'
import { Colors } from '@/theme'
import { useWorkspace } from '@/workspace/useWorkspace'
import { CARD, WIDE_CARD } from './sizes'

const forms = {
  short: { size: CARD, survey: questionnaireShort },
  long: { size: WIDE_CARD, survey: questionnaire },
}

/** Leads to what the app can do and, while there is one, to the satisfaction survey. */
export function BannerCard({ type = 'short' }: { type?: keyof typeof forms }) {
  const navigation = useNavigation()
  const navigate = useNavigate()
  const underLoading = useUnderLoading()
  const { addUser } = useApi()
  const [, reportShown] = useRequest(addUser.bannerQuestionnaire)
  useEffect(() => void reportShown().catch((error) => console.log('Not reported:', error)), [reportShown])
  const [, reportClick] = useRequest(addUser.clickQuestionnaire)
  const { size, survey } = forms[type]

  const pictures = `${environments[useWorkspace().id].staticHost}/lib/tavio-app/img/`
  const openTour = () =>
    navigate('ViewPage', { imgList: [1, 2, 3].map((page) => `${pictures}banner_content_${page}_2023_7.png`) })
  const [, openSurvey] = usePress(async () => {
    await underLoading(reportClick()).catch((error) => console.log('Opened questionnaire not counted:', error))
    // Whoever has gone elsewhere meanwhile is left alone.
    if (navigation.isFocused()) navigate('Questionnaire')
  })

  const tour = (
    <Slide
      name="功能介绍"
      picture={{ uri: `${pictures}banner_card_${type}_2023_7.png` }}
      size={size}
      onPress={openTour}
    />
  )
  if (checkPermission('ShowQuestionnaire') !== true) return tour
  return (
    <Carousel {...size} style={styles.slide}>
      {tour}
      <Slide name="满意度调查" picture={survey} size={size} onPress={openSurvey} />
    </Carousel>
  )
}

interface SlideProps {
  name: string
  picture: ImageSourcePropType
  size: typeof CARD
  onPress: () => void
}

const Slide = ({ name, picture, size, onPress }: SlideProps) => (
  <TouchableOpacity role="link" aria-label={name} onPress={onPress} style={[styles.slide, size]}>
    <Image source={picture} resizeMode="stretch" style={size} />
  </TouchableOpacity>
)

const styles = StyleSheet.create({
  slide: { borderRadius: 12, overflow: 'hidden', backgroundColor: Colors.white },
})
