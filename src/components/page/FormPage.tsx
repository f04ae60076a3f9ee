import type { ReactNode } from 'react'
import { KeyboardAvoidingView, ScrollView, StyleSheet } from 'react-native'
import { Colors } from '@/theme/index'
import { getDefaultHeaderHeight } from './getDefaultHeaderHeight'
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
    <KeyboardAvoidingView style={styles.page} behavior="padding" keyboardVerticalOffset={getDefaultHeaderHeight()}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.form}>
        {children}
      </ScrollView>
      {foot}
    </KeyboardAvoidingView>
  </PageContainer>
)

const styles = StyleSheet.create({
  page: { flex: 1 },
  form: { paddingHorizontal: 16, paddingBottom: 30 },
})
