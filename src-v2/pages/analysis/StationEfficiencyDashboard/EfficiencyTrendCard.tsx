import { View } from 'react-native'
import { Card } from '@/components/basic/Card'
import { FullScreenButton } from '@/components/chart/FullScreenButton'
import { useNavigate } from '@/hooks/useNavigate'
import { TrendContent } from '@/pages/analysis/StationEfficiencyTrendAnalysisFullscreen/TrendContent'

/** What the stations gave in the last weeks, and how much that was of what the sun allowed. */
export function EfficiencyTrendCard() {
  const navigate = useNavigate()
  const open = () => navigate('StationEfficiencyTrendAnalysisFullscreen', { isFull: true })
  return (
    <Card titleMask title="发电效率趋势分析" options={[<FullScreenButton key="full" onPress={open} />]}>
      <View style={{ height: 300 }}>
        <TrendContent />
      </View>
    </Card>
  )
}
