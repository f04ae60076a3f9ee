import { StyleSheet, View } from 'react-native'
import picture from '@/assets/img/meter-configure/meter-input-empty.png'
import { Image } from '@/components/media/Image'
import { Text } from '@/components/text/Text'
import { Colors } from '@/theme'

interface Props {
  title?: string
  text: string
}

/** Stands where the app will tell or do more about a meter one day. */
export const Preparing = ({ title, text }: Props) => (
  <View style={styles.place}>
    <Image source={picture} style={styles.picture} />
    {title && <Text style={styles.title}>{title}</Text>}
    <Text style={styles.text}>{text}</Text>
  </View>
)

const styles = StyleSheet.create({
  place: { alignItems: 'center', paddingVertical: 16 },
  picture: { width: 160, height: 120 },
  title: { marginTop: 12, fontSize: 16, lineHeight: 24, fontWeight: 'bold', color: Colors.txtDark },
  text: {
    marginTop: 8,
    marginHorizontal: 16,
    fontSize: 14,
    lineHeight: 22,
    textAlign: 'center',
    color: Colors.txtDesc,
  },
})
