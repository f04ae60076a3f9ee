/*
 * Draws one fact as a row: its name in a column of fixed width, its content in the space that is
 * left. The width comes from ledgerLooks by workspace and grows with the font scale, so the
 * contents of successive rows begin at the same edge. A long name is cut to one line, while the
 * colon is a text of its own and stays visible behind it.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { isText } from '@/components/text/isText'
import { Text } from '@/components/text/Text'
import { Colors, scaleFont } from '@/theme'
import { useWorkspace } from '@/workspace/useWorkspace'
import { ledgerLooks } from './ledgerLooks'

interface Props {
  title: string
  /** A text, or an element that is placed as it is. */
  content?: ReactNode
}

/** A fact in the ledger of a station. */
export function LedgerInfoRow({ title, content }: Props) {
  const { titleWidth } = ledgerLooks[useWorkspace().id]
  return (
    <View style={styles.row}>
      <View style={[styles.title, { width: scaleFont(titleWidth) }]}>
        <Text numberOfLines={1} style={styles.titleText}>
          {title}
        </Text>
        <Text style={styles.titleText}>：</Text>
      </View>
      {isText(content) ? <Text style={styles.content}>{content}</Text> : content}
    </View>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    marginHorizontal: 16,
    paddingVertical: 14,
    borderBottomWidth: 1,
    borderBottomColor: '#EDEDED',
  },
  title: { flexDirection: 'row' },
  titleText: { flexShrink: 1, fontSize: 14, lineHeight: 20, color: Colors.txtLight },
  content: { flex: 1, fontSize: 14, lineHeight: 20, color: Colors.txtDark },
})
