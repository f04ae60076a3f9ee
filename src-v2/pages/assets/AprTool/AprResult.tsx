import { Image, type ImageSourcePropType, ScrollView, StyleSheet, View } from 'react-native'
import days from '@/assets/img/apr-tool/days.png'
import payback from '@/assets/img/apr-tool/payback-time.png'
import yearly from '@/assets/img/apr-tool/year-yield.png'
import { FootBar, FootButton } from '@/components/page/FootBar'
import { AdjustText } from '@/components/text/AdjustText'
import { Text } from '@/components/text/Text'
import type { AprYieldResult } from '@/services/endpoints/assets.records'
import { Atomic } from '@/theme'
import { getNumber, withDecimals } from '@/utils/number'

/** What the platform has calculated. */
export const AprResult = ({ result, onClose }: { result: AprYieldResult; onClose: () => void }) => (
  <>
    <ScrollView contentContainerStyle={styles.rows}>
      <AprStatRow picture={days} label="已投产" value={result.productDayCount} unit="天" />
      <AprStatRow picture={yearly} label="换算年利率" value={result.yearYield} unit="%" stands />
      <AprStatRow picture={payback} label="预计回本时间" value={result.expectedBackYearCount} unit="年" />
    </ScrollView>
    <FootBar>
      <FootButton type="primary" onPress={onClose}>
        我知道了
      </FootButton>
    </FootBar>
  </>
)

interface AprStatRowProps {
  picture: ImageSourcePropType
  label: string
  value?: number | null
  unit: string
  /** The figure that the user has asked for stands out. */
  stands?: boolean
}

const AprStatRow = ({ picture, label, value, unit, stands }: AprStatRowProps) => (
  <View style={[styles.row, stands && styles.pink]}>
    <Image source={picture} fadeDuration={0} />
    <Text style={[styles.label, stands && styles.red]}>{label}</Text>
    <View style={styles.figure}>
      <AdjustText initFontSize={24} style={[Atomic.fontFamilyDIN, styles.value, stands && styles.red]}>
        {withDecimals(getNumber(value), 1)}
      </AdjustText>
      <Text style={[unit === '%' ? styles.value : styles.unit, stands && styles.red]}>{unit}</Text>
    </View>
  </View>
)

const styles = StyleSheet.create({
  rows: { gap: 12, paddingHorizontal: 16, paddingBottom: 16 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    height: 77,
    paddingHorizontal: 16,
    borderRadius: 8,
    backgroundColor: '#EAF4FF',
  },
  pink: { backgroundColor: '#FFF1F0' },
  label: { minWidth: 112, fontSize: 16, lineHeight: 22, fontWeight: 'bold', color: '#002958' },
  figure: { flexShrink: 1, flexDirection: 'row', alignItems: 'baseline', gap: 4 },
  value: { flexShrink: 1, fontSize: 24, lineHeight: 32, fontWeight: 'bold', color: '#002958' },
  unit: { fontSize: 12, lineHeight: 18, color: '#002958' },
  red: { color: '#A73A45' },
})
