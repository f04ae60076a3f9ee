import { LinearGradient } from 'expo-linear-gradient'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import type { MonthlyReport } from '@/services/endpoints/reports.records'
import { Colors } from '@/theme'

/** What each section of a report gets: nothing before the report has come. */
export interface SectionProps {
  data?: MonthlyReport
}

interface Props {
  title: string
  /** The sheet goes on below, in `SheetPart`s, down to a `SheetEnd`. */
  goesOn?: boolean
  children?: ReactNode
}

/** A part of the letter: a white sheet under its title. */
export const ReportSection = ({ title, goesOn = false, children }: Props) => (
  <View style={styles.section}>
    <View style={[styles.sheet, goesOn && styles.open]}>{children}</View>
    <LinearGradient colors={['#5CB0FF', '#0A75EE']} style={styles.badge}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
    </LinearGradient>
  </View>
)

export const SheetPart = ({ children }: { children: ReactNode }) => <View style={styles.part}>{children}</View>

export const SheetEnd = ({ isEmpty }: { isEmpty: boolean }) => (
  <View style={[styles.part, styles.end, isEmpty && styles.empty]} />
)

export const SubHeading = ({ text }: { text: string }) => (
  <Text role="heading" style={styles.subHeading}>
    {text}
  </Text>
)

/** Says of the figures below it until when, or of what, they tell. */
export const SectionTag = ({ text }: { text: string }) => <Text style={styles.tag}>{text}</Text>

const styles = StyleSheet.create({
  section: { marginTop: 28, marginHorizontal: 16 },
  sheet: {
    minHeight: 60,
    paddingTop: 12,
    paddingHorizontal: 16,
    paddingBottom: 16,
    borderRadius: 12,
    backgroundColor: Colors.white,
  },
  // What follows would cover the badge.
  open: { minHeight: 24, paddingBottom: 0, borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  part: { marginHorizontal: 16, paddingHorizontal: 16, backgroundColor: Colors.white },
  end: { height: 16, borderBottomLeftRadius: 12, borderBottomRightRadius: 12 },
  empty: { height: 48 },
  badge: {
    position: 'absolute',
    top: -15,
    left: 0,
    width: 80,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: Colors.white,
    borderRadius: 8,
    boxShadow: '0 2px 6px rgba(10, 117, 238, 0.3)',
  },
  title: { fontSize: 14, lineHeight: 20, fontWeight: 'bold', color: Colors.white },
  subHeading: {
    marginTop: 20,
    marginBottom: 4,
    fontSize: 16,
    lineHeight: 24,
    fontWeight: 'bold',
    color: Colors.txtDark,
  },
  tag: {
    alignSelf: 'flex-start',
    marginTop: 8,
    paddingHorizontal: 8,
    borderRadius: 4,
    fontSize: 12,
    lineHeight: 20,
    color: Colors.blue,
    backgroundColor: '#E7F2FF',
    overflow: 'hidden',
  },
})
