import type { ReactNode } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { Colors } from '@/theme/index'
import { AboveKeyboard } from './AboveKeyboard'
import { PageContainer } from './PageContainer'

interface Props {
  title: string
  /** Stays in sight above the fields. */
  head?: ReactNode
  /** Stays in sight below them: a `FootBar`. */
  foot?: ReactNode
  children: ReactNode
}

/** A page with fields to fill in, which stay above the keyboard. */
export const FormPage = ({ title, head, foot, children }: Props) => (
  <PageContainer title={title} backgroundColor={Colors.white} safeAreaShown>
    {head}
    <AboveKeyboard>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.form}>
        {children}
      </ScrollView>
      {foot}
    </AboveKeyboard>
  </PageContainer>
)

const styles = StyleSheet.create({
  form: { paddingHorizontal: 16, paddingBottom: 30 },
})
