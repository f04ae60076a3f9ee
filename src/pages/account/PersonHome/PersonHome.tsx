import { useNavigation } from '@react-navigation/native'
import { Image, StyleSheet, View } from 'react-native'
import aboutUs from '@/assets/img/account/aboutUs.png'
import certified from '@/assets/img/account/certifiedIcon.png'
import download from '@/assets/img/account/download.png'
import feedback from '@/assets/img/account/icon-feedback.png'
import project from '@/assets/img/account/icon-project.png'
import portrait from '@/assets/img/account/portrait.png'
import setting from '@/assets/img/account/setting.png'
import { Cell } from '@/components/basic/Cell'
import { CellGroup } from '@/components/basic/CellGroup'
import { LONG, useToast } from '@/components/dialog/useToast'
import { PageContainer } from '@/components/page/PageContainer'
import { Text } from '@/components/text/Text'
import { configAssets } from '@/config/brand'
import { useFlush } from '@/hooks/useFlush'
import { useLoad } from '@/hooks/useLoad'
import { useUpdateEffect } from '@/hooks/useUpdateEffect'
import type { PersonalInfo } from '@/services/endpoints/account.records'
import { useApi } from '@/services/useApi'
import { checkPermission } from '@/store/checkPermission'
import { Colors, Dimension, scaleFont } from '@/theme'
import { useWorkspace } from '@/workspace/useWorkspace'

const testId = (name: string) => `com.lumora.tavioapp:id/${name}`

/** Who is logged in, and the way to everything about the account and the app. */
export default function PersonHome() {
  const { subtitle, showsProjects, feedbackPermission } = useWorkspace().personal
  const navigation = useNavigation()
  const toast = useToast()
  const [{ data }, load] = useLoad(useApi().user.userInfo, {}, (reason) => toast(reason, LONG, 'warning'))
  const known = data !== undefined
  const person: PersonalInfo = data?.data ?? {}
  const mayGiveFeedback = !feedbackPermission || checkPermission(feedbackPermission)

  // After a failure the next visit tries again.
  const visits = useFlush()
  useUpdateEffect(() => {
    if (!known) void load()
  }, [visits])

  return (
    <PageContainer headerShown={false}>
      <Image source={configAssets.personHeaderBackgroundImg} resizeMode="stretch" style={styles.header} />
      <View style={styles.person}>
        <Image source={portrait} style={styles.portrait} />
        <View style={styles.names}>
          <View style={styles.nameRow}>
            <Text numberOfLines={1} style={styles.name}>
              {person.userName}
            </Text>
            {person.userName ? <Image source={certified} style={styles.certified} /> : null}
          </View>
          <Text numberOfLines={1} style={styles.subtitle}>
            {known && subtitle(person.role, person.companyName)}
          </Text>
        </View>
      </View>
      <CellGroup style={styles.cells}>
        {showsProjects && (
          <Cell
            isLink
            showHairline
            prefixIcon={project}
            title="我的项目"
            testID={testId('myProject')}
            onPress={() => navigation.navigate('AssetsFile')}
          />
        )}
        <Cell
          isLink
          showHairline
          prefixIcon={setting}
          title="设置"
          testID={testId('setting')}
          onPress={() => navigation.navigate('SettingPage', { phone: person.loginAccount })}
        />
        <Cell
          isLink
          showHairline
          prefixIcon={aboutUs}
          title="关于我们"
          testID={testId('about')}
          onPress={() => navigation.navigate('AboutUs')}
        />
        <Cell
          isLink
          showHairline={mayGiveFeedback}
          prefixIcon={download}
          title="推荐下载"
          testID={testId('recommended-download')}
          onPress={() => navigation.navigate('RmdedDownload')}
        />
        {mayGiveFeedback && (
          <Cell isLink prefixIcon={feedback} title="反馈建议" onPress={() => navigation.navigate('SuggestionsPage')} />
        )}
      </CellGroup>
    </PageContainer>
  )
}

const styles = StyleSheet.create({
  header: { position: 'absolute', top: 0, width: '100%', height: scaleFont(240) },
  person: { flexDirection: 'row', alignItems: 'center', marginTop: 66, marginHorizontal: 16 },
  portrait: { width: 46, height: 46, borderRadius: 23, borderWidth: 2, borderColor: Colors.white },
  names: { flex: 1, marginLeft: 12 },
  nameRow: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 26 },
  name: { flexShrink: 1, fontSize: 18, lineHeight: 26, fontWeight: 'bold', color: Colors.white },
  certified: { width: 16, height: 16 },
  subtitle: { minHeight: 18, marginTop: 2, fontSize: 12, lineHeight: 18, color: Colors.white, opacity: 0.85 },
  cells: { marginTop: 36, marginHorizontal: 16, borderRadius: Dimension.radiusBase },
})
