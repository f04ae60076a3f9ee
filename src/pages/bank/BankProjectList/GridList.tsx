import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { TextNumberToast } from '@/components/text/TextNumberToast'
import { useFlush } from '@/hooks/useFlush'
import { useNavigate } from '@/hooks/useNavigate'
import { useApi } from '@/services/useApi'
import { Colors } from '@/theme'
import { fixed } from '@/utils/convert'
import { isNumber, MISSING } from '@/utils/number'
import { cardStyles, ProjectCard, ProjectState } from './ProjectCard'
import { ProjectList } from './ProjectList'

/** 元 as 万元 */
const inTenThousands = (amount: unknown) => (isNumber(amount) ? fixed(Number(amount) / 10_000) : MISSING)

/** Projects whose stations feed the grid. */
export function GridList() {
  const navigate = useNavigate()
  return (
    <ProjectList
      source={useApi().financialBanks.getGridList}
      title="并网项目"
      refreshTrigger={useFlush()}
      renderProject={({ id, name, stationId, periodId, runningDays, electricityProfit, financingAmount }) => (
        <ProjectCard
          name={name}
          state={<ProjectState color="#19C5B4" label={`已经运行${runningDays ?? MISSING}天`} />}
          onPress={() =>
            navigate('BankProjectDetail', { id, name, stationId, periodId, activeKey: 'productionContent' })
          }
        >
          <View style={styles.rule} />
          <Text style={cardStyles.fact}>发电收益/融资金额：</Text>
          <View style={styles.amounts}>
            <TextNumberToast style={styles.profit}>{inTenThousands(electricityProfit)}</TextNumberToast>
            <Text style={styles.unit}> 万元 </Text>
            <TextNumberToast style={styles.financed}>{`/${inTenThousands(financingAmount)}`}</TextNumberToast>
            <Text style={styles.financed}>万元</Text>
          </View>
        </ProjectCard>
      )}
    />
  )
}

const styles = StyleSheet.create({
  rule: { height: StyleSheet.hairlineWidth, marginVertical: 8, backgroundColor: '#E5E5E5' },
  amounts: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', marginTop: -8 },
  profit: { fontSize: 24, lineHeight: 32, fontWeight: 'bold', color: Colors.txtDark },
  unit: { fontSize: 12, lineHeight: 18, color: Colors.txtDark },
  financed: { fontSize: 14, lineHeight: 20, color: Colors.txtDesc },
})
