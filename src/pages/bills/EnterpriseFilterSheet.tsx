import { useMemo, useState } from 'react'
import { StyleSheet } from 'react-native'
import { TitleModal } from '@/components/dialog/TitleModal'
import { type FilterChip, FilterItems } from '@/components/form/FilterItems'
import { FilterButtons } from '@/components/form/filter/FilterButtons'
import { FilterTrigger } from '@/components/form/filter/FilterTrigger'
import { LoadFrame } from '@/components/page/LoadFrame'
import { useLoad } from '@/hooks/useLoad'
import { useApi } from '@/services/useApi'
import { entriesOf } from '@/utils/entriesOf'

type Id = string | number

interface Props {
  /** By which companies the list is filtered now; none for all. */
  applied: readonly Id[]
  onApply: (companies: Id[]) => void
}

/** Filters bills by the companies that use the energy. What is marked stays when the sheet closes. */
export function EnterpriseFilterSheet({ applied, onApply }: Props) {
  const [request, load] = useLoad(useApi().bills.getEnterpriseList)
  const [open, setOpen] = useState(false)
  const [marked, setMarked] = useState<readonly Id[]>([])
  const companies = request.data?.data?.userBusinessList
  const chips = useMemo(
    () =>
      entriesOf(companies).map(
        ({ tenantId, name }): FilterChip => ({ key: tenantId, value: name ?? '', selected: marked.includes(tenantId) }),
      ),
    [companies, marked],
  )
  const idsIn = (shown: readonly FilterChip[]) => shown.flatMap(({ key, selected }) => (selected ? (key as Id) : []))

  function apply(chosen: Id[]) {
    setMarked(chosen)
    setOpen(false)
    onApply(chosen)
  }
  return (
    <>
      <FilterTrigger count={applied.length} onPress={() => setOpen(true)} />
      <TitleModal title="筛选" visible={open} onClose={() => setOpen(false)} maskClosable isSafeArea>
        <LoadFrame request={request} onRetry={load} style={styles.chips}>
          <FilterItems filterArr={chips} onPress={(changed) => setMarked(idsIn(changed))} />
        </LoadFrame>
        <FilterButtons onReset={() => apply([])} onConfirm={() => apply(idsIn(chips))} />
      </TitleModal>
    </>
  )
}

const styles = StyleSheet.create({ chips: { minHeight: 60, marginLeft: 16, marginBottom: 16 } })
