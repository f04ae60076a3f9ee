import { useNavigation } from '@react-navigation/native'
import { useMemo } from 'react'
import { SectionList, StyleSheet, View } from 'react-native'
import { TextToast } from '@/components/text/TextToast'
import { SuggestionHead, SuggestionText } from '../ZeloSuggestion/SuggestionHead'
import { SuggestionRow } from '../ZeloSuggestion/SuggestionRow'
import { MoreLink } from './MoreLink'
import { ReportSection, type SectionProps } from './ReportSection'
import { groupFindings } from './suggestions/findings'

/** What the assistant has found at the stations in the month. */
export function Suggestion({ data }: SectionProps) {
  const navigation = useNavigation()
  const findings = useMemo(
    () =>
      groupFindings(data?.lumoraRecommendInfo).flatMap(({ title, findings }) =>
        findings.map(({ desc, list }, index) => ({ title, beginsGroup: index === 0, desc, data: list })),
      ),
    [data],
  )
  return (
    <ReportSection title="Zelo建议">
      <SectionList
        sections={findings}
        keyExtractor={(_, index) => String(index)}
        stickySectionHeadersEnabled={false}
        renderSectionHeader={({ section: { title, beginsGroup, desc } }) => (
          <>
            {beginsGroup && (
              <View style={styles.group}>
                <SuggestionHead title={title} />
              </View>
            )}
            <SuggestionText>{desc}</SuggestionText>
          </>
        )}
        renderItem={({ item }) => <SuggestionRow {...item} Value={TextToast} />}
        renderSectionFooter={({ section: { title, desc, data: list } }) => (
          <MoreLink text="查看更多" onPress={() => navigation.navigate('ZeloSuggestion', { title, desc, list })} />
        )}
      />
    </ReportSection>
  )
}

const styles = StyleSheet.create({ group: { marginTop: 12 } })
