import { useNavigation } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import { TextToast } from '@/components/text/TextToast'
import { SuggestionHead, SuggestionText } from '../ZeloSuggestion/SuggestionHead'
import { SuggestionRow, type ZeloSuggestionItem } from '../ZeloSuggestion/SuggestionRow'
import { MoreLink } from './MoreLink'
import { ReportSection, SheetPart } from './ReportSection'
import type { ListedFinding } from './suggestions/findings'

/** What the assistant has found at the stations in the month; the findings follow below. */
export const Suggestion = () => <ReportSection title="Zelo建议" goesOn />

export const FindingHead = ({ title, beginsGroup, desc }: ListedFinding) => (
  <SheetPart>
    {beginsGroup && (
      <View style={styles.group}>
        <SuggestionHead title={title} />
      </View>
    )}
    <SuggestionText>{desc}</SuggestionText>
  </SheetPart>
)

export const FindingRow = (row: ZeloSuggestionItem) => (
  <SheetPart>
    <SuggestionRow {...row} Value={TextToast} />
  </SheetPart>
)

export function FindingFoot({ title, desc, data: list }: ListedFinding) {
  const navigation = useNavigation()
  return (
    <SheetPart>
      <MoreLink text="查看更多" onPress={() => navigation.navigate('ZeloSuggestion', { title, desc, list })} />
    </SheetPart>
  )
}

const styles = StyleSheet.create({ group: { marginTop: 12 } })
