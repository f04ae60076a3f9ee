import { useNavigation } from '@react-navigation/native'
import { useMemo } from 'react'
import { StyleSheet, View } from 'react-native'
import { TextToast } from '@/components/text/TextToast'
import { SuggestionHead, SuggestionText } from '../ZeloSuggestion/SuggestionHead'
import { SuggestionRow } from '../ZeloSuggestion/SuggestionRow'
import { MoreLink } from './MoreLink'
import { ReportSection, type SectionProps } from './ReportSection'
import { groupFindings } from './suggestions/findings'

/** What the assistant has found at the stations in the month. */
export function Suggestion({ data }: SectionProps) {
  const navigation = useNavigation()
  const groups = useMemo(() => groupFindings(data?.lumoraRecommendInfo), [data])
  return (
    <ReportSection title="Zelo建议">
      {groups.map(({ title, findings }) => (
        <View key={title} style={styles.group}>
          <SuggestionHead title={title} />
          {findings.map(({ desc, list }) => (
            <View key={desc}>
              <SuggestionText>{desc}</SuggestionText>
              {list.map((row, index) => (
                // biome-ignore lint/suspicious/noArrayIndexKey: two devices of a station may read alike
                <SuggestionRow key={index} {...row} Value={TextToast} />
              ))}
              <MoreLink text="查看更多" onPress={() => navigation.navigate('ZeloSuggestion', { title, desc, list })} />
            </View>
          ))}
        </View>
      ))}
    </ReportSection>
  )
}

const styles = StyleSheet.create({ group: { marginTop: 12 } })
