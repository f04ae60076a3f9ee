import { useMemo, useState } from 'react'
import { PageContainer } from '@/components/page/PageContainer'
import { BillList, newestFirst } from '../BillList'
import { EnterpriseFilterSheet } from '../EnterpriseFilterSheet'

/** Bills that have been paid, here or elsewhere. */
export default function HistoricalBills() {
  const [count, setCount] = useState<number | undefined>(0)
  const [companies, setCompanies] = useState<(string | number)[]>([])
  const query = useMemo(() => ({ statuses: [-10, 0], orderItems: newestFirst, userTenantIds: companies }), [companies])
  return (
    <PageContainer title="历史账单">
      <BillList
        title={`共计${count ?? ''}单`}
        filter={<EnterpriseFilterSheet applied={companies} onApply={setCompanies} />}
        variant="history"
        extraQueryParams={query}
        fetchResponse={({ data }) => setCount(data?.total)}
      />
    </PageContainer>
  )
}
