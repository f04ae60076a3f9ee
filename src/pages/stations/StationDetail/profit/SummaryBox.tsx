import type { ReactNode } from 'react'
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native'
import { HelpModal } from '@/components/dialog/HelpModal'
import { PeriodCursor } from '@/components/station/PeriodCursor'
import { Text } from '@/components/text/Text'
import { Colors } from '@/theme'
import { figureStyles } from './figureStyles'
import type { PeriodKey } from './periods'

interface Props {
  periods: readonly { key: PeriodKey; label: string }[]
  active: PeriodKey
  onChange: (period: PeriodKey) => void
  /** The figures of the active period. */
  children?: ReactNode
}

/** A period is chosen on the left, and its figures stand on the right. */
export const SummaryBox = ({ children, ...cursor }: Props) => (
  <View style={styles.row}>
    <PeriodCursor {...cursor} />
    <View style={styles.box}>{children}</View>
  </View>
)

interface FigureProps {
  label: string
  help?: string
  icon: ImageSourcePropType
  /** The figure with its unit. */
  children: ReactNode
}

/** A line of the box; all share its height. */
export const SummaryLine = ({ label, help, icon, children }: FigureProps) => (
  <View style={styles.line}>
    <View style={styles.figure}>
      <View style={styles.label}>
        <Text style={figureStyles.name}>{label}</Text>
        {help && <HelpModal help={help} />}
      </View>
      {children}
    </View>
    <Image source={icon} fadeDuration={0} />
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginBottom: 16 },
  box: {
    flex: 1,
    height: 152,
    paddingHorizontal: 16,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: Colors.white,
    boxShadow: '0 2px 6px rgba(96, 164, 255, 0.05)',
  },
  line: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    // Above the first line it would lie on the edge of the box.
    marginTop: -StyleSheet.hairlineWidth,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: Colors.borderLight,
  },
  figure: { flex: 1 },
  label: { flexDirection: 'row', alignItems: 'center' },
})
