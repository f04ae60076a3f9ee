import { useNavigation } from '@react-navigation/native'
import { Image, Pressable, StyleSheet } from 'react-native'
import trash from '@/assets/img/media/trash-dark.png'
import { useActionSheet } from '@/components/dialog/useActionSheet'
import { PdfDocument } from '@/components/media/PdfDocument'
import { PageContainer } from '@/components/page/PageContainer'
import { useParams } from '@/hooks/useParams'
import { redact } from '@/services/redact'
import { Dimension, scaleFont } from '@/theme'
import { ResultCodeState } from '@/utils/constants'
import { TurnBack } from '../TurnBack'

export interface PdfPreviewParams {
  /** The document's address. */
  pdf: string
  deletable?: boolean
  /** Called when the user deletes the document: here a function, not a code as elsewhere. */
  actionCode?: (resultCode: ResultCodeState, data: never[]) => void
}

export default function PdfPreviewPage() {
  const { pdf, deletable, actionCode }: Partial<PdfPreviewParams> = useParams<'PdfPreviewPage'>()
  const navigation = useNavigation()
  const { showActionSheetWithOptions } = useActionSheet()
  if (!pdf) return <TurnBack message="没有文件" />

  const askToDelete = () =>
    showActionSheetWithOptions(
      { title: '确定删除吗？', options: ['删除', '取消'], destructiveButtonIndex: 0, cancelButtonIndex: 1 },
      (pressed) => {
        if (pressed !== 0) return
        actionCode?.(ResultCodeState.Success, [])
        navigation.goBack()
      },
    )
  const deleteButton = (
    <Pressable role="button" aria-label="删除" style={styles.action} onPress={askToDelete}>
      <Image source={trash} fadeDuration={0} style={styles.icon} />
    </Pressable>
  )
  return (
    <PageContainer title="PDF预览" safeAreaShown headerRight={deletable ? deleteButton : undefined}>
      <PdfDocument
        uri={pdf}
        style={styles.document}
        onLoadComplete={(pages) => console.log('Number of pages: ', pages)}
        onPageChanged={(page, pages) => console.log('Current page: ', page, 'Number of pages: ', pages)}
        onError={(error) => console.log('open pdf error:', error)}
        onPressLink={(link) => console.log('Link pressed: ', redact(link))}
      />
    </PageContainer>
  )
}

const styles = StyleSheet.create({
  document: { flex: 1, width: Dimension.deviceW },
  action: { paddingVertical: scaleFont(8), paddingLeft: scaleFont(8) },
  icon: { width: scaleFont(18), height: scaleFont(18) },
})
