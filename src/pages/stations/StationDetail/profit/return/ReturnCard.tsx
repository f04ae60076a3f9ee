import { StyleSheet } from 'react-native'
import { Card } from '@/components/basic/Card'
import { HelpModal } from '@/components/dialog/HelpModal'
import { SHORT, useToast } from '@/components/dialog/useToast'
import { LoadFrame } from '@/components/page/LoadFrame'
import { Text } from '@/components/text/Text'
import { useLoad } from '@/hooks/useLoad'
import { useApi } from '@/services/useApi'
import { Colors } from '@/theme'
import { Roi } from './Roi'

const formula =
  '计算公式：当前投资回报时间/预计回本总时间*100%\n预计回本总时间=总成本/日均收益\n数据存在波动情况，仅供参考'

/** How long it takes until a station has earned its costs. */
export function ReturnCard({ stationId }: { stationId: string }) {
  const { profitOverview } = useApi()
  const toast = useToast()
  const [rewards, load] = useLoad(profitOverview.investRewards, { stationId })
  const refresh = async (areSaved: boolean) => {
    if (!(await load()) && areSaved) toast('成本已保存，重新进入页面后更新', SHORT)
  }
  return (
    <Card
      titleMask
      title={
        <>
          <Text role="heading" style={styles.title}>
            投资回报进度
          </Text>
          <HelpModal help={formula} />
        </>
      }
    >
      <LoadFrame request={rewards} onRetry={load}>
        <Roi stationId={stationId} roiData={rewards.data?.data} fetchRoi={refresh} />
      </LoadFrame>
    </Card>
  )
}

const styles = StyleSheet.create({
  title: { fontSize: 14, lineHeight: 20, fontWeight: 'bold', color: Colors.txtDark },
})
