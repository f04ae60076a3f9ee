/*
 * Draws the model that systemCard builds, from top to bottom: icon, title and construction state,
 * then tags, lines, columns and the comment. It decides nothing about the kind of system; empty
 * columns or an empty comment simply leave out their block, divider and margin included. The
 * values arrive as finished texts, so formatting and the sign for missing values belong to
 * systemCard.
 */
import { Image, StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { Atomic, Colors } from '@/theme'
import { ConstructionState } from './ConstructionState'
import type { SystemCardModel } from './systemCards'

/** A system of a station, as the ledger knows it. */
export function SystemCard({ icon, title, construction, ...card }: SystemCardModel & { icon?: number }) {
  // The texts serve as React keys below: tags by themselves, lines and columns by their label.
  // They must therefore differ within one card, while two cards may well repeat them.
  const { tags, lines, columns, comment } = card
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <Image source={icon} fadeDuration={0} style={styles.icon} />
        <Text numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        <ConstructionState code={construction} />
      </View>
      <View style={styles.tags}>
        {tags.map((tag) => (
          <Text key={tag} style={styles.tag}>
            {tag}
          </Text>
        ))}
      </View>
      {lines.map(({ label, value }) => (
        <View key={label} style={styles.line}>
          <Text style={styles.lineLabel}>{label}：</Text>
          <Text style={[Atomic.fontFamilyDIN, styles.lineValue]}>{value}</Text>
        </View>
      ))}
      {columns.length > 0 && (
        <View style={styles.columns}>
          {columns.map(({ label, value, unit }) => (
            <View key={label} style={styles.column}>
              <View style={styles.figure}>
                <Text style={[Atomic.fontFamilyDIN, styles.value]}>{value}</Text>
                {unit ? <Text style={styles.label}>{unit}</Text> : null}
              </View>
              <Text style={styles.label}>{label}</Text>
            </View>
          ))}
        </View>
      )}
      {comment ? <Text style={styles.comment}>备注：{comment}</Text> : null}
    </View>
  )
}

/** Icon and gap: whatever belongs to the title begins below it. */
const INDENT = 28

/**
 * INDENT has to follow the head: an icon of 20 and a gap of 8 make 28, so a change to either moves
 * the title away from the tags and lines below it. The tag and the comment are texts with a
 * background and round corners; overflow 'hidden' is what clips that background to the corners on
 * iOS.
 */
const styles = StyleSheet.create({
  card: { padding: 16, borderRadius: 8, backgroundColor: Colors.white },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  icon: { width: 20, height: 20 },
  title: { flex: 1, fontSize: 16, lineHeight: 22, fontWeight: 'bold', color: Colors.txtDark },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginTop: 6, marginLeft: INDENT },
  tag: {
    paddingHorizontal: 6,
    fontSize: 10,
    lineHeight: 18,
    color: Colors.txtLight,
    borderRadius: 2,
    backgroundColor: '#F7F7F7',
    overflow: 'hidden',
  },
  line: { flexDirection: 'row', alignItems: 'center', marginTop: 10, marginLeft: INDENT },
  lineLabel: { fontSize: 12, lineHeight: 18, color: Colors.txtLight },
  lineValue: { fontSize: 14, lineHeight: 18, color: Colors.txtDark },
  columns: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginTop: 12,
    paddingTop: 12,
    borderTopWidth: 0.5,
    borderTopColor: '#E4E4E4',
  },
  column: { flexShrink: 1, alignItems: 'center', gap: 2 },
  figure: { flexDirection: 'row', alignItems: 'baseline', gap: 2 },
  value: { fontSize: 18, lineHeight: 24, color: Colors.txtDark },
  label: { fontSize: 12, lineHeight: 18, color: Colors.txtLight },
  comment: {
    marginTop: 12,
    padding: 8,
    fontSize: 12,
    lineHeight: 18,
    color: Colors.txtLight,
    borderRadius: 4,
    backgroundColor: '#F7F7F7',
    overflow: 'hidden',
  },
})
