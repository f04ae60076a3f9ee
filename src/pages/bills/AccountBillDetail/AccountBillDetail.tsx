import { useParams } from '@/hooks/useParams'
import { useWorkspace } from '@/workspace/useWorkspace'
import { StatementPage } from '../statement/StatementPage'
import { FactsCard } from './FactsCard'
import { looks } from './looks'
import { Sides } from './Sides'

export interface AccountBillDetailParams {
  /** Of the statement. */
  id?: string | number
}

const cards = { FactsCard, Sides }

/** What a company owes for the sun's electricity that it used in a month. */
export default function AccountBillDetail() {
  const { id } = useParams<'AccountBillDetail'>()
  const { source, writePeriod, hasActions } = looks[useWorkspace().id]
  return <StatementPage id={id} source={source} writePeriod={writePeriod} hasActions={hasActions} cards={cards} />
}
