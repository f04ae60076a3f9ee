import { useNavigation } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { Cell } from '@/components/basic/Cell'
import { CellGroup } from '@/components/basic/CellGroup'
import { PageContainer } from '@/components/page/PageContainer'
import { UpgradeTipsModal } from '@/components/release/UpgradeTipsModal'
import { Text } from '@/components/text/Text'
import { configAssets } from '@/config/brand'
import { ENV } from '@/config/environment'
import { useLang } from '@/hooks/useLang'
import { getDeviceInfo } from '@/services/deviceInfo'
import type { UserInfo } from '@/services/endpoints/account.records'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { appStorage } from '@/store/appStorage'
import { Colors, Dimension } from '@/theme'
import { compareVersions } from '@/utils/compareVersions'
import { USER_INFO } from '@/utils/constants'
import { events } from '@/utils/events'

const testId = (name: string) => `com.lumora.tavioapp:id/${name}`

export default function AboutUs() {
  const navigation = useNavigation()
  const lang = useLang()
  const { appName, appVersion } = getDeviceInfo()
  const hasNewer = useNewerVersion(appVersion)
  const userId = useUserId()
  const open = (type: 'service' | 'privacy') => () => navigation.navigate('PlatformAgreement', { type })

  return (
    <PageContainer title="关于我们" barStyle="dark-content">
      <View style={styles.app}>
        <Image source={configAssets.aboutMeLogo} style={styles.logo} />
        <Text style={styles.version}>{`${appName} V${appVersion}`}</Text>
      </View>
      <CellGroup style={styles.cells}>
        {hasNewer ? (
          <Cell
            isLink
            title="检查更新"
            flag="new"
            flagStyle={styles.flag}
            testID={testId('service')}
            onPress={() => events.emit('showNewFeatureModalWithoutCheckUpgradeTips')}
          />
        ) : (
          <Cell title="检查更新" value="当前已是最新版本" testID={testId('service')} />
        )}
      </CellGroup>
      <CellGroup style={styles.cells}>
        <Cell
          isLink
          showHairline
          title={lang['login/platformProtocol']}
          testID={testId('service')}
          onPress={open('service')}
        />
        <Cell
          isLink
          showHairline={ENV !== 'prod'}
          title="《隐私政策》"
          testID={testId('privacy')}
          onPress={open('privacy')}
        />
        {ENV !== 'prod' && <Cell title="UserID" value={userId} testID={testId('privacy')} />}
      </CellGroup>
      <UpgradeTipsModal type="upgrade" eventListenerEnabled />
    </PageContainer>
  )
}

function useNewerVersion(installed: string) {
  const [{ data }, loadTips] = useRequest(useApi().appVersion.tips)
  useEffect(() => {
    loadTips({ publishType: 'APP', releaseType: 'upgrade' }).catch((error) => console.log('fetchTips error', error))
  }, [loadTips])
  const { majorVer = 0, minorVer = 0, patchVer = 0 } = data?.data ?? {}
  return compareVersions(majorVer, minorVer, patchVer, installed)
}

function useUserId() {
  const [id, setId] = useState('')
  useEffect(() => {
    appStorage.load<UserInfo>({ key: USER_INFO }).then(
      (user) => setId(user.id),
      (error) => console.log('error', error),
    )
  }, [])
  return id
}

const styles = StyleSheet.create({
  app: { alignItems: 'center', marginTop: 40, marginBottom: 40 },
  logo: { width: 60, height: 60 },
  version: { marginTop: 12, fontSize: 14, lineHeight: 20, color: Colors.txtLight },
  cells: { marginHorizontal: 16, marginBottom: 12, borderRadius: Dimension.radiusBase },
  flag: { backgroundColor: Colors.red },
})
