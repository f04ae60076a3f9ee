import { useNavigation } from '@react-navigation/native'
import { useState } from 'react'
import { SHORT, useToast } from '@/components/dialog/useToast'
import { useOnce } from '@/hooks/useOnce'
import { usePress, useSend } from '@/hooks/useSend'
import { useWhenInFront } from '@/hooks/useWhenInFront'
import { system } from '@/platform/system'
import type { SettlementDetail, StatementFacts } from '@/services/endpoints/statements.records'
import type { StorageSettlementDetail } from '@/services/endpoints/storageStatement.records'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { isUnanswered } from '@/utils/failures'
import { downloadBillFile } from './downloadBillFile'

type Statement = Partial<SettlementDetail & StorageSettlementDetail>

/** Grows with each confirmation, to the last. A statement that is calculated anew goes back. */
const stageOf = ({ approvalStatus, showApproval }: StatementFacts) =>
  approvalStatus ?? (showApproval === true ? 0 : Number.POSITIVE_INFINITY)

/** What is due, as it is shown: for the sun's electricity, for its system where that is billed, too, or for a storage. */
function amountsOf({ totalAmount, downTotalAmount, displayData }: Statement): string {
  const ofStorage = displayData?.storageDisplayData?.stationSummary?.summaryProfitInfo?.investorProfit
  return [totalAmount, downTotalAmount, ofStorage].map((amount) => Number(amount ?? 0).toFixed(2)).join()
}

/** What a user can do with the statement that he sees. `reload` asks for it anew and answers whether it came. */
export function useStatement(id: string | number, shown: StatementFacts, reload: () => Promise<boolean>) {
  const { billsV2 } = useApi()
  const navigation = useNavigation()
  const whenInFront = useWhenInFront()
  const toast = useToast()
  const [, approve] = useRequest(billsV2.approval)
  const [, getStatement] = useRequest(billsV2.show)
  const [, getFile] = useRequest(billsV2.file)
  const approveOnce = useOnce(async () => {
    const { data } = await getStatement({ id })
    return data && stageOf(data) > stageOf(shown)
  })

  // What is shown is older than the user's confirmation. Pressed then, the button asks for the statement alone.
  const [outdated, setOutdated] = useState(false)
  const refresh = async () => {
    if (await reload()) setOutdated(false)
  }
  const [confirming, confirm] = useSend(async () => {
    if (!outdated) {
      try {
        await approveOnce(async () => {
          // Nobody confirms amounts or a stage that he hasn't seen.
          const now = await getStatement({ id }).then(({ data }) => data, console.log)
          if (now && (amountsOf(now) !== amountsOf(shown) || stageOf(now) > stageOf(shown)))
            throw '结算单已更新，请核对后再确认'
          return approve({ id })
        })
      } catch (reason) {
        // What the platform refuses is no longer as it is shown.
        if (!isUnanswered(reason)) void reload()
        throw reason
      }
      setOutdated(true)
      toast('确认无误成功', SHORT, 'success')
      // A notification may have opened meanwhile.
      if (!navigation.isFocused()) return whenInFront(refresh)
    }
    await refresh()
  })

  const [saving, save] = usePress(async () => {
    const { data } = await getFile({ id })
    const path = await downloadBillFile(data?.pdfUrl ?? '', data?.pdfName || '结算单.pdf')
    if (path && system() === 'android') toast(`文件保存至${path}`, SHORT)
  })
  return { confirming, confirm, saving, save }
}
