import { StyleSheet, View } from 'react-native'
import { GradientSectionTitle } from '@/components/basic/GradientSectionTitle'
import { LandscapePage } from '@/components/page/LandscapePage'
import { TrendContent } from './TrendContent'

/** The efficiency of the last weeks over the whole screen. */
export default function StationEfficiencyTrendAnalysisFullscreen() {
  return (
    <LandscapePage head={<GradientSectionTitle label="发电效率趋势分析" customStyle={styles.title} />}>
      <View style={styles.chart}>
        <TrendContent />
      </View>
    </LandscapePage>
  )
}

const styles = StyleSheet.create({
  title: { flex: 1 },
  chart: { flex: 1, paddingBottom: 12 },
})
