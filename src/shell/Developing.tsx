import { StyleSheet, View } from 'react-native'
import developing from '@/assets/img/account/developing.png'
import { Image } from '@/components/media/Image'
import { PageContainer } from '@/components/page/PageContainer'
import { Text } from '@/components/text/Text'
import { Colors } from '@/theme'

/** Stands in for a screen that does not exist yet. */
export default function Developing() {
  return (
    <PageContainer title="" backgroundColor={Colors.white}>
      <View style={styles.page}>
        <Image source={developing} style={styles.picture} />
        <Text style={styles.text}>功能建设中</Text>
      </View>
    </PageContainer>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingBottom: 80 },
  picture: { width: 160, height: 120 },
  text: { marginTop: 16, fontSize: 15, color: Colors.txtDesc },
})
