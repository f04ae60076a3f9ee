import { Image, Pressable, ScrollView, StyleSheet, View } from 'react-native'
import pdf from '@/assets/img/media/file-pdf.png'
import { isPdf, useFileViewer } from '@/components/media/useFileViewer'
import { Text } from '@/components/text/Text'
import type { FinanceParam } from '@/services/endpoints/finance.records'
import { Colors, Dimension } from '@/theme'
import { CREDIT_DOCUMENT_LABELS } from '@/utils/codes/finance'
import { ReviewCardTitle } from '../ReviewCardTitle'
import { documentGroups } from './review'

interface Props {
  params: readonly FinanceParam[]
}

/** What the company has handed in about itself. */
export function CreditDocuments({ params }: Props) {
  const [viewer, show] = useFileViewer()
  return (
    <ScrollView contentContainerStyle={styles.page}>
      {documentGroups(params).map(
        ({ title, documents }) =>
          documents.length > 0 && (
            <View key={title} style={styles.group}>
              <ReviewCardTitle title={title} />
              <View style={styles.tiles}>
                {documents.map(({ code, files }) => (
                  <DocumentTile
                    key={code}
                    label={CREDIT_DOCUMENT_LABELS[code]}
                    files={files}
                    onPress={() => show(files)}
                  />
                ))}
              </View>
            </View>
          ),
      )}
      {viewer}
    </ScrollView>
  )
}

interface DocumentTileProps {
  label: string
  files: readonly string[]
  onPress: () => void
}

/** The documents of one kind, shown by the first. */
function DocumentTile({ label, files, onPress }: DocumentTileProps) {
  const [first = ''] = files
  return (
    <Pressable role="button" aria-label={label} onPress={onPress} style={styles.tile}>
      <View style={styles.frame}>
        {isPdf(first) ? (
          <Image source={pdf} fadeDuration={0} />
        ) : (
          <>
            <Image source={{ uri: first }} resizeMode="contain" resizeMethod="resize" style={styles.thumbnail} />
            <View style={styles.veil} />
          </>
        )}
        {files.length > 1 && (
          <Text style={[styles.count, isPdf(first) && styles.countBelow]}>{`附件（${files.length}）`}</Text>
        )}
      </View>
      <Text style={styles.label}>{label}</Text>
    </Pressable>
  )
}

const THUMBNAIL = { width: 118, height: 70 }

const styles = StyleSheet.create({
  page: { gap: 20, paddingTop: 4, paddingBottom: 24, paddingHorizontal: 16 },
  group: { gap: 12 },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  // Two to a row
  tile: {
    flexBasis: '45%',
    flexGrow: 1,
    maxWidth: (Dimension.deviceW - 44) / 2,
    alignItems: 'center',
    gap: 8,
    padding: 12,
    borderRadius: Dimension.radiusBase,
    backgroundColor: Colors.bgLight,
  },
  frame: {
    ...THUMBNAIL,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    backgroundColor: Colors.white,
    overflow: 'hidden',
  },
  thumbnail: { position: 'absolute', ...THUMBNAIL },
  veil: { ...StyleSheet.absoluteFill, backgroundColor: Colors.black, opacity: 0.4 },
  count: { fontSize: 14, lineHeight: 20, fontWeight: 'bold', color: Colors.txtWhite },
  countBelow: { color: Colors.txtLight },
  label: { fontSize: 12, lineHeight: 17, color: Colors.txtDark, textAlign: 'center' },
})
