import { useNavigation } from '@react-navigation/native'
import type { ReactNode } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { FootBar, FootButton } from '@/components/page/FootBar'
import { PageContainer } from '@/components/page/PageContainer'
import { Text } from '@/components/text/Text'
import { Colors } from '@/theme'

interface Props {
  title: string
  backgroundColor?: string
  /** Stands above the buttons. */
  hint?: string
  /** What the main button says. */
  action: string
  disabled?: boolean
  sending?: boolean
  onPress: () => void
  children?: ReactNode
}

/** A page about one meter, with a way back and one thing to do. */
export function MeterPage({ title, backgroundColor = Colors.white, hint, action, children, ...button }: Props) {
  const navigation = useNavigation()
  const { disabled, sending, onPress } = button
  return (
    <PageContainer title={title} backgroundColor={backgroundColor} safeAreaShown safeAreaBgColor={Colors.white}>
      <ScrollView contentContainerStyle={styles.content} style={sending && styles.resting}>
        {children}
      </ScrollView>
      {hint && <Text style={styles.hint}>{hint}</Text>}
      <FootBar>
        <FootButton onPress={() => navigation.goBack()}>返回</FootButton>
        <FootButton type="primary" disabled={disabled} loading={sending} onPress={onPress}>
          {action}
        </FootButton>
      </FootBar>
    </PageContainer>
  )
}

const styles = StyleSheet.create({
  content: { padding: 16 },
  // What is entered now would be lost. The way back stays open.
  resting: { pointerEvents: 'none' },
  hint: {
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: Colors.borderLight,
    fontSize: 12,
    lineHeight: 18,
    color: Colors.txtDesc,
  },
})
