import type { ReactNode } from 'react'
import { Image, type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native'
import inverter from '@/assets/img/device/icon-inverter.png'
import { holdsButtons } from '@/components/basic/holdsButtons'
import { Text } from '@/components/text/Text'
import { TextNumber } from '@/components/text/TextNumber'
import { TextNumberToast } from '@/components/text/TextNumberToast'
import { TextToast } from '@/components/text/TextToast'
import { Colors, scaleFont } from '@/theme'
import { type StationTag, StationTags } from './StationTags'

export interface StationFigure {
  /** With its colon. */
  label: string
  value: string
  unit?: string
}

interface Props {
  title: string
  titleLines?: number
  titleID?: string
  /** Colours the flag in the corner; any other status has none. */
  status?: string | null
  /** In place of the station's picture, such as its place in a ranking. */
  mark?: ReactNode
  /** At the right of the title: weather, a button, the state of building. */
  right?: ReactNode
  tags?: readonly (string | StationTag)[]
  figures?: readonly StationFigure[]
  /** Off: a press on a missing figure opens the station, too. */
  explainsFigures?: boolean
  /** A press on a missing name explains it, too. */
  explainsTitle?: boolean
  /** In place of the figures. */
  warning?: string
  children?: ReactNode
  onPress?: () => void
  /** Something in it can be pressed by itself. */
  hasButtons?: boolean
  style?: StyleProp<ViewStyle>
}

/** A station in a list. All its texts come ready-made, for the lists word them differently. */
export function StationRow({ title, titleLines = 1, titleID, status, mark, right, tags = [], ...rest }: Props) {
  const { figures = [], explainsFigures = true, explainsTitle, warning, children, onPress, hasButtons, style } = rest
  const Title = explainsTitle ? TextToast : Text
  const flag = flags[status ?? '']
  const content = (
    <>
      {flag ? <View role="img" aria-label={flag.label} style={[styles.flag, { backgroundColor: flag.color }]} /> : null}
      <View style={styles.line}>
        <View style={[styles.line, styles.heading]}>
          {mark || <Image source={inverter} fadeDuration={0} style={styles.picture} />}
          <Title testID={titleID} numberOfLines={titleLines} style={styles.title}>
            {title}
          </Title>
        </View>
        {right}
      </View>
      {tags.length > 0 && <StationTags tags={tags} explainsFigures={explainsFigures} />}
      {warning ? (
        <View style={styles.line}>
          <View style={styles.dot} />
          <Text style={styles.warning}>{warning}</Text>
        </View>
      ) : (
        figures.length > 0 && (
          <View style={styles.figures}>
            {figures.map((figure) => (
              <Figure key={figure.label} {...figure} Value={explainsFigures ? TextNumberToast : TextNumber} />
            ))}
          </View>
        )
      )}
      {children}
    </>
  )
  if (!onPress) return <View style={[styles.card, style]}>{content}</View>
  return (
    <TouchableOpacity role="link" {...(hasButtons && holdsButtons)} onPress={onPress} style={[styles.card, style]}>
      {content}
    </TouchableOpacity>
  )
}

const flags: Readonly<Record<string, { label: string; color: string }>> = {
  normal: { label: '正常', color: Colors.normalStatus },
  offline: { label: '离线', color: Colors.offlineStatus },
  abnormal: { label: '异常', color: Colors.abnormalStatus },
}

function Figure({ label, value, unit, Value }: StationFigure & { Value: typeof TextNumberToast | typeof TextNumber }) {
  return (
    <View style={styles.figure}>
      <Text style={styles.small}>{label}</Text>
      <Value style={styles.value}>{value}</Value>
      <Text style={styles.small}>{` ${unit ?? ''}`}</Text>
    </View>
  )
}

const styles = StyleSheet.create({
  card: { gap: 10, padding: 16, borderRadius: 8, backgroundColor: Colors.white, overflow: 'hidden' },
  flag: { position: 'absolute', top: 0, right: 0, width: 12, height: 10, borderBottomLeftRadius: 8 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  heading: { flex: 1 },
  // Beside the first line of the title.
  picture: { alignSelf: 'flex-start', width: scaleFont(16), height: scaleFont(16), marginTop: scaleFont(3) },
  title: { flex: 1, fontSize: 16, lineHeight: 22, fontWeight: 'bold', color: Colors.txtDark },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: Colors.abnormalStatus },
  warning: { flex: 1, fontSize: 12, lineHeight: 18, color: Colors.abnormalStatus },
  figures: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12, rowGap: 4 },
  // Two stand side by side where both have room.
  figure: { flexGrow: 1, minWidth: '45%', flexDirection: 'row', alignItems: 'baseline' },
  small: { fontSize: 12, lineHeight: 18, color: Colors.txtDesc },
  value: { fontSize: 16, lineHeight: 20, fontWeight: 'bold', color: Colors.txtDark },
})
