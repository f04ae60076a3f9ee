import { Image, StyleSheet, View } from 'react-native'
import pdf from '@/assets/img/media/file-pdf.png'
import { Button } from '@/components/basic/Button'
import { Sheet } from '@/components/dialog/modal/Sheet'
import { Text } from '@/components/text/Text'
import { system } from '@/platform/system'
import { Colors } from '@/theme'

interface Props {
  open: boolean
  /** The path of the file. */
  content: string
  closeModal: () => void
}

/** Tells where a file went. iOS lets the user choose the folder, so there he knows. */
export const SavedFileNotice = ({ open, content, closeModal }: Props) => (
  <Sheet visible={open} onClose={closeModal} isSafeArea label="文件已保存">
    <View style={styles.notice}>
      {system() === 'ios' ? (
        <>
          <Image source={pdf} fadeDuration={0} style={styles.icon} />
          <Text style={styles.text}>文件保存成功</Text>
        </>
      ) : (
        <Text style={styles.text}>{`文件保存至${content}`}</Text>
      )}
      <Button style={styles.button} onPress={closeModal}>
        取消
      </Button>
    </View>
  </Sheet>
)

const styles = StyleSheet.create({
  notice: { alignItems: 'center', gap: 16, padding: 24, paddingBottom: 8 },
  icon: { width: 40, height: 40 },
  text: { fontSize: 16, lineHeight: 24, color: Colors.txtDark, textAlign: 'center' },
  button: { alignSelf: 'stretch', marginBottom: 0 },
})
