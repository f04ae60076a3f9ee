import { useNavigation } from '@react-navigation/native'
import { Image, Pressable, StyleSheet, View } from 'react-native'
import pdf from '@/assets/img/media/file-pdf.png'
import trash from '@/assets/img/media/trash-dark.png'
import addPdf from '@/assets/img/project/add-pdf.png'
import { useActionSheet } from '@/components/dialog/useActionSheet'
import { useUnderLoading } from '@/components/dialog/useLoadingSign'
import { LONG, SHORT, useToast } from '@/components/dialog/useToast'
import { FilesPicker } from '@/components/media/FilesPicker'
import { Text } from '@/components/text/Text'
import { downloadFile, openFile } from '@/platform/files'
import type { HeldFile } from '@/services/uploadFiles'
import { Colors, touchRoom } from '@/theme'
import { AddBox } from './AddBox'

interface Props {
  files: readonly HeldFile[]
  onChange: (files: HeldFile[]) => void
  editable: boolean
}

/** Bytes: 20 MB. */
const LARGEST = 20_971_520

/** The PDFs of a document, mostly one. */
export function PdfRows({ files, onChange, editable }: Props) {
  const toast = useToast()
  const open = useOpenPdf()
  const { showActionSheetWithOptions } = useActionSheet()
  const askToRemove = (file: HeldFile) =>
    showActionSheetWithOptions(
      { title: '确定删除吗？', options: ['删除', '取消'], destructiveButtonIndex: 0, cancelButtonIndex: 1 },
      (pressed) => {
        if (pressed === 0) onChange(files.filter((other) => other !== file))
      },
    )

  if (files.length === 0)
    return editable ? (
      <FilesPicker
        buttonNode={<AddBox icon={addPdf} label="立即上传PDF" />}
        onMediaReceived={(picked) => {
          const fitting = picked.filter(({ size }) => size <= LARGEST)
          if (fitting.length < picked.length) toast('文件大小不能超过20M', LONG, 'error')
          onChange(fitting)
        }}
      />
    ) : null
  return files.map((file) => (
    <View key={file.uri} style={styles.row}>
      <Pressable role="button" aria-label={`查看${file.name}`} style={styles.file} onPress={() => open(file)}>
        <Image source={pdf} fadeDuration={0} style={styles.icon} />
        <Text numberOfLines={2} style={styles.name}>
          {file.name}
        </Text>
      </Pressable>
      {editable && (
        <Pressable role="button" aria-label="删除PDF" style={touchRoom(12)} onPress={() => askToRemove(file)}>
          <Image source={trash} fadeDuration={0} style={styles.trash} />
        </Pressable>
      )}
    </View>
  ))
}

/** Shows a PDF in the viewer that the phone has for it, one from the platform after it has been downloaded. */
function useOpenPdf() {
  const navigation = useNavigation()
  const toast = useToast()
  const underLoading = useUnderLoading()
  return async ({ uri, key }: HeldFile) => {
    const open = async () => {
      const path = key ? await downloadFile(uri, 'temporaryfile.pdf') : uri
      if (navigation.isFocused()) await openFile(path)
    }
    try {
      await underLoading(open())
    } catch (error) {
      console.log('The PDF does not open:', error)
      if (navigation.isFocused()) toast('文件无法打开，请稍后重试', SHORT, 'warning')
    }
  }
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: Colors.bgLight,
  },
  file: { flex: 1, minWidth: 0, flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 12 },
  icon: { width: 28, height: 28 },
  name: { flex: 1, minWidth: 0, fontSize: 14, lineHeight: 20, color: Colors.txtDark },
  trash: { width: 18, height: 18 },
})
