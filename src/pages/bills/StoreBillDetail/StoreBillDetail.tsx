import { useParams } from '@/hooks/useParams'
import { groups } from '@/services/endpoints/groups'
import { StatementPage } from '../statement/StatementPage'
import { ChargingCard } from './ChargingCard'
import { DischargeCard } from './DischargeCard'
import { FactsCard } from './FactsCard'
import { MeterCards } from './MeterCards'

export interface StoreBillDetailParams {
  /** Of the statement. */
  id?: string | number
}

const cards = { FactsCard, DischargeCard, ChargingCard, MeterCards }

/** What a storage earned in a month, and how much of it the site owes to the investor. */
export default function StoreBillDetail() {
  const { id } = useParams<'StoreBillDetail'>()
  return <StatementPage id={id} source={groups['3.0'].billsV2.show} cards={cards} />
}
