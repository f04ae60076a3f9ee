import { useEffect } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { PageContainer } from '@/components/PageContainer'
import { Text } from '@/components/Text'
import { SHORT, useToast } from '@/components/useToast'
import { configAssets } from '@/config/brand'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { Colors } from '@/theme'

const { isTavio } = configAssets

/** Helps a user to recommend the app. */
export default function RmdedDownload() {
  const toast = useToast()
  const [{ data }, loadQrCode] = useRequest(useApi().appVersion.qrCode)

  useEffect(() => {
    loadQrCode({ isTavio }).catch((error) => toast(String(error), SHORT, 'warning'))
  }, [loadQrCode, toast])

  return (
    <PageContainer title="推荐下载" backgroundColor={Colors.white}>
      <View style={styles.page}>
        <View style={styles.code}>
          {data?.data ? (
            <Image accessibilityLabel="安卓版下载二维码" source={{ uri: data.data }} style={styles.code} />
          ) : null}
        </View>
        <Text style={[styles.text, styles.android]}>安卓用户微信扫一扫下载</Text>
        <Text style={[styles.text, styles.apple]}>苹果用户AppStore搜索“{isTavio ? 'Tavio' : 'Orvane'}“下载</Text>
      </View>
    </PageContainer>
  )
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', marginTop: 142 },
  code: { width: 140, height: 140 },
  text: { fontSize: 16, lineHeight: 22, color: Colors.txtDark },
  android: { marginTop: 24 },
  apple: { marginTop: 10 },
})
