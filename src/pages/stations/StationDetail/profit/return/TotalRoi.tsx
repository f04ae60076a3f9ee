import { StyleSheet, View } from 'react-native'
import { looks } from '@/components/revenue/roi/looks'
import { TotalBox } from '@/components/revenue/roi/TotalBox'
import type { InvestRewardsSummary } from '@/services/endpoints/profit.records'
import { unitConvertIncome } from '@/utils/convert'
import { isPaidBack, yearsOf } from './payback'

/** How long a station takes to earn its costs, or what it has earned beyond them. */
export function TotalRoi({ roiData = {} }: { roiData?: InvestRewardsSummary }) {
  const { estimatedPaybackDays, remainingPaybackDays, netIncome } = roiData
  const total = yearsOf(estimatedPaybackDays)
  const { value, unit } = unitConvertIncome(netIncome)
  return (
    <View style={styles.row}>
      {isPaidBack(roiData) ? (
        <>
          <TotalBox label="已回本" figure={total} look={looks.dusk} />
          <TotalBox
            label="已增收"
            help="项目运营期累计所获取的总收益扣除各项成本支出后的剩余金额"
            figure={[String(value), unit]}
            look={looks.dusk}
          />
        </>
      ) : (
        <>
          <TotalBox label="预计回本总时间" figure={total} look={looks.dusk} />
          <TotalBox label="剩余回本时间" figure={yearsOf(remainingPaybackDays)} look={looks.dusk} />
        </>
      )}
    </View>
  )
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 5 } })
