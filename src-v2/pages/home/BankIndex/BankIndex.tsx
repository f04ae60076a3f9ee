import { useNavigation } from '@react-navigation/native'
import { useCallback } from 'react'
import { Image, StyleSheet, TouchableOpacity, View } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import background from '@/assets/img/home/bg-overview.png'
import { HomePage } from '@/components/home/HomePage'
import { homeCardStyles } from '@/components/home/homeCardStyles'
import { SurveyInviteModal } from '@/components/home/SurveyInviteModal'
import { useHomeRefresh } from '@/components/home/useHomeRefresh'
import { LoadFrame } from '@/components/page/LoadFrame'
import { PageContainer } from '@/components/page/PageContainer'
import { Text } from '@/components/text/Text'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { updateBankInfo } from '@/store/actions'
import type { StoreState } from '@/store/stores'
import { Colors } from '@/theme'
import { allSettled } from '@/utils/allSettled'
import { BankCreditCard } from './BankCreditCard'
import { BankProjectStages } from './BankProjectStages'
import { StationRunCard } from './StationRunCard'

/** What a bank has lent, how far the projects are, and how the stations run that it paid for. */
export function BankIndex() {
  const navigation = useNavigation()
  const dispatch = useDispatch()
  const { financialBanks, electricity, electrovalence } = useApi()
  const [totals, loadTotals] = useRequest(financialBanks.getBankCount)
  const [stages, loadStages] = useRequest(financialBanks.getPeriodInfo)
  const [energy, loadEnergy] = useRequest(electricity.getElectrityInfo)
  const [running, loadRunning] = useRequest(electrovalence.runInfo)
  const bank = useSelector((state: StoreState) => state.bankInfo)

  const load = useCallback(() => {
    const nameBank = async () => {
      const { data } = await loadTotals()
      if (data) dispatch(updateBankInfo({ ...data.financeBankInfo, logoUrl: data.logoUrl ?? '' }))
    }
    return allSettled([nameBank(), loadStages(), loadEnergy(), loadRunning()])
  }, [loadTotals, loadStages, loadEnergy, loadRunning, dispatch])
  const { refreshing, failed, refresh } = useHomeRefresh(load)

  return (
    <PageContainer headerShown={false}>
      <HomePage background={background} refreshing={refreshing} failed={failed} onRefresh={refresh}>
        <View style={styles.heading}>
          {bank.logoUrl ? <Image source={{ uri: bank.logoUrl }} style={styles.logo} /> : null}
          <Text role="heading" numberOfLines={2} style={styles.name}>
            {bank.name}
          </Text>
        </View>
        <View style={homeCardStyles.column}>
          <LoadFrame
            request={{
              data: totals.data && energy.data,
              loading: totals.loading || energy.loading,
              error: totals.error ?? energy.error,
            }}
            onRetry={refresh}
            style={homeCardStyles.backing}
          >
            <BankCreditCard {...totals.data?.data} {...energy.data?.data} />
          </LoadFrame>
          <LoadFrame request={stages} onRetry={refresh} style={homeCardStyles.backing}>
            <BankProjectStages {...stages.data?.data} />
          </LoadFrame>
          <LoadFrame request={running} onRetry={refresh} style={homeCardStyles.backing}>
            <TouchableOpacity role="link" activeOpacity={0.8} onPress={() => navigation.navigate('OverviewStations')}>
              <StationRunCard {...running.data?.data} />
            </TouchableOpacity>
          </LoadFrame>
        </View>
      </HomePage>
      <SurveyInviteModal />
    </PageContainer>
  )
}

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', minHeight: 44, marginHorizontal: 20, marginBottom: 16 },
  logo: { width: 36, height: 36, marginRight: 10, borderRadius: 18, backgroundColor: Colors.white },
  name: { flex: 1, fontSize: 18, lineHeight: 24, fontWeight: 'bold', color: Colors.white },
})
