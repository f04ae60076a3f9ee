import { Image, StyleSheet, View } from 'react-native'
import { SHORT, useToast } from '@/components/dialog/useToast'
import { PageContainer } from '@/components/page/PageContainer'
import { RetryButton } from '@/components/page/RetryButton'
import { Text } from '@/components/text/Text'
import { configAssets } from '@/config/brand'
import { useLoad } from '@/hooks/useLoad'
import { useApi } from '@/services/useApi'
import { Colors } from '@/theme'

const { isTavio } = configAssets

/** Helps a user to recommend the app. */
export default function RmdedDownload() {
  const toast = useToast()
  const [{ data, error }, load] = useLoad(useApi().appVersion.qrCode, { isTavio }, (reason) =>
    toast(reason, SHORT, 'warning'),
  )

  return (
    <PageContainer title="推荐下载" backgroundColor={Colors.white}>
      <View style={styles.page}>
        <View style={[styles.code, styles.place]}>
          {data?.data ? (
            <Image accessibilityLabel="安卓版下载二维码" source={{ uri: data.data }} style={styles.code} />
          ) : null}
          {!data && error !== undefined && <RetryButton onPress={load} />}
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
  place: { alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: 16, lineHeight: 22, color: Colors.txtDark },
  android: { marginTop: 24 },
  apple: { marginTop: 10 },
})
