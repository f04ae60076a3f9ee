import { StyleSheet, View } from 'react-native'
import { IconInfoRow, type IconInfoRowProps } from '@/components/basic/IconInfoRow'

/** What a bill or a statement is about, in full however long it is. */
export const Facts = ({ facts }: { facts: readonly Pick<IconInfoRowProps, 'title' | 'content'>[] }) => (
  <View style={styles.facts}>
    {facts.map((fact) => (
      <IconInfoRow
        key={fact.title}
        {...fact}
        numberOfLines={0}
        style={styles.fact}
        titleStyle={styles.line}
        contentStyle={styles.line}
      />
    ))}
  </View>
)

const styles = StyleSheet.create({
  facts: { gap: 6 },
  fact: { alignItems: 'flex-start' },
  line: { lineHeight: 20 },
})
