import type { ComponentType } from 'react'
import { Image, StyleSheet, type TextProps, View } from 'react-native'
import station from '@/assets/img/reports/station.png'
import { Text } from '@/components/text/Text'
import { Colors } from '@/theme'

export interface ZeloSuggestionItem {
  /** The station, with its device where only that one is concerned. */
  name: string
  value: string
}

interface Props extends ZeloSuggestionItem {
  /** Draws the texts; `TextToast` explains missing figures. */
  Value?: ComponentType<TextProps>
}

/** What was found at a station. */
export const SuggestionRow = ({ name, value, Value = Text }: Props) => (
  <View style={styles.row}>
    <View style={styles.heading}>
      <Image source={station} fadeDuration={0} />
      <Value numberOfLines={1} style={styles.name}>
        {name}
      </Value>
    </View>
    <Value style={styles.value}>{value}</Value>
  </View>
)

const styles = StyleSheet.create({
  row: { alignItems: 'flex-start', paddingVertical: 8 },
  heading: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flexShrink: 1, fontSize: 14, lineHeight: 20, color: Colors.txtDark },
  value: { marginTop: 2, marginLeft: 20, fontSize: 14, lineHeight: 20, fontWeight: 'bold', color: Colors.blue },
})
