import { type ReactNode, useRef, useState } from 'react'
import { Image, type ImageSourcePropType, Pressable, StyleSheet, View, type ViewInstance } from 'react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Button } from '@/components/basic/Button'
import { ModalWindow } from '@/components/dialog/modal/ModalWindow'
import { SHORT, useToast } from '@/components/dialog/useToast'
import { useLastKnown } from '@/hooks/useLastKnown'
import { useSend } from '@/hooks/useSend'
import { system } from '@/platform/system'
import { scaleFont } from '@/theme'
import { downloadBillFile } from './downloadBillFile'
import { SavedFileNotice } from './SavedFileNotice'

interface Props {
  visible: boolean
  /** Link of the file that can be saved, and the name that it gets. */
  file: { uri: string; name: string }
  backImg: ImageSourcePropType
  backgroundColor: string
  onCancel: () => void
  children: ReactNode
}

/** Each answer signs the link anew. What is open keeps its own, or it would load once more. */
export const useShownLink = (latest: string, visible: boolean) => useLastKnown(visible ? undefined : latest) ?? latest

/** Shows an invoice over the whole screen. Only its arrow closes it. */
export const InvoiceWindow = ({ visible, backgroundColor, ...page }: Props) => (
  <ModalWindow visible={visible} style={{ backgroundColor }} aria-label="发票">
    <InvoicePage {...page} />
  </ModalWindow>
)

function InvoicePage({ file, backImg, onCancel, children }: Omit<Props, 'visible' | 'backgroundColor'>) {
  const { top, bottom } = useSafeAreaInsets()
  const toast = useToast()
  const shown = useRef<ViewInstance>(null)
  const [path, setPath] = useState('')
  const [noticed, setNoticed] = useState(false)
  const [saving, save] = useSend(async () => {
    const saved = await downloadBillFile(file.uri, file.name)
    if (!saved) return
    setPath(saved)
    setNoticed(true)
    // Who has closed the window no longer sees the notice.
    if (!shown.current && system() === 'android') toast(`文件保存至${saved}`, SHORT)
  })
  return (
    // A window stands outside the app's own root, and fingers are only followed below one.
    <GestureHandlerRootView style={[styles.page, { paddingTop: top, paddingBottom: bottom + 8 }]}>
      <Pressable role="button" aria-label="返回" style={styles.back} onPress={onCancel}>
        <Image source={backImg} fadeDuration={0} style={styles.arrow} />
      </Pressable>
      <View ref={shown} style={styles.document}>
        {children}
      </View>
      <View style={styles.foot}>
        <Button type="primary" loading={saving} style={styles.button} onPress={save}>
          下载
        </Button>
      </View>
      <SavedFileNotice open={noticed} content={path} closeModal={() => setNoticed(false)} />
    </GestureHandlerRootView>
  )
}

const styles = StyleSheet.create({
  page: { alignSelf: 'stretch', flex: 1 },
  back: { width: 48, height: 44, paddingLeft: 16, justifyContent: 'center' },
  arrow: { width: scaleFont(9), height: scaleFont(18) },
  document: { flex: 1 },
  foot: { paddingTop: 8, paddingHorizontal: 16 },
  button: { marginBottom: 0 },
})
