import type { ReactNode } from 'react'
import { KeyboardAvoidingView, ScrollView, StyleSheet } from 'react-native'
import { getDefaultHeaderHeight } from '@/components/page/getDefaultHeaderHeight'
import { PageContainer } from '@/components/page/PageContainer'
import { Colors } from '@/theme'

interface Props {
  title: string
  /** Stays in sight below the fields. */
  foot: ReactNode
  children: ReactNode
}

/** A page with fields to fill in, which stay above the keyboard. */
export const FormPage = ({ title, foot, children }: Props) => (
  <PageContainer title={title} backgroundColor={Colors.white} safeAreaShown>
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
  form: { paddingHorizontal: 16, paddingBottom: 40 },
})
