import { FlatList, StyleSheet } from 'react-native'
import { PageContainer } from '@/components/page/PageContainer'
import { useParams } from '@/hooks/useParams'
import { Colors } from '@/theme'
import { entriesOf } from '@/utils/entriesOf'
import { SuggestionHead, SuggestionText } from './SuggestionHead'
import { SuggestionRow, type ZeloSuggestionItem } from './SuggestionRow'

export interface ZeloSuggestionParams {
  /** What the finding is about. */
  title?: string
  desc?: string
  list?: readonly ZeloSuggestionItem[]
}

/** One finding of the assistant, with all stations that it concerns. */
export default function ZeloSuggestion() {
  const { title, desc, list } = useParams<'ZeloSuggestion'>()
  return (
    <PageContainer title="Zelo建议" safeAreaShown barStyle="dark-content" backgroundColor={Colors.white}>
      <FlatList
        data={entriesOf(list)}
        keyExtractor={(_, index) => String(index)}
        contentContainerStyle={styles.page}
        ListHeaderComponent={
          <>
            <SuggestionHead title={title} />
            <SuggestionText>{desc}</SuggestionText>
          </>
        }
        renderItem={({ item }) => <SuggestionRow {...item} />}
      />
    </PageContainer>
  )
}

const styles = StyleSheet.create({ page: { padding: 16 } })
