import { useNavigation } from '@react-navigation/native'
import { type ReactNode, useState } from 'react'
import { ConfirmModel } from '@/components/dialog/ConfirmModel'
import { Modal } from '@/components/dialog/Modal'
import { useUnderLoading } from '@/components/dialog/useLoadingSign'
import { LONG, useToast } from '@/components/dialog/useToast'
import { FootBar, FootButton } from '@/components/page/FootBar'
import { useLeaving } from '@/hooks/useLeaving'
import { useSend } from '@/hooks/useSend'
import { useWhenInFront } from '@/hooks/useWhenInFront'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { rowsOf } from '../topology/rows'
import { useBuild } from '../useBuild'
import { type Cycle, DataCheckStatus, refreshCycle } from './cycle'
import { faultOf } from './faultOf'
import { StepConfirmText } from './StepConfirmText'

/** The foot of the wizard: only here a step is sent to the platform. */
export function StepBtns() {
  const build = useBuild()
  const { stationId, currStep, dataCheckStatus } = build
  const api = useApi()
  const [, sendStep] = useRequest(api.stationBuildNew.processes)
  const underLoading = useUnderLoading()
  const [, getLatest] = useRequest(api.stationBuildNew.latestStatus)
  const [, requestAudit] = useRequest(api.stationBuild.requestAudit)
  const navigation = useNavigation()
  const toast = useToast()
  const leaving = useLeaving()
  const whenInFront = useWhenInFront()
  const [asking, setAsking] = useState(false)
  // What the user is asked about stays in the window while that fades.
  const [asked, setAsked] = useState<Cycle>(build)
  // One for all buttons: the platform moves on with the first of them.
  const [busy, act] = useSend((action: () => Promise<void>) => action(), LONG)

  async function submit(step: Cycle) {
    try {
      const record = await build.show(
        sendStep({
          stationId,
          // What was committed before is only left, not sent again.
          commitFlag: !step.finishFlag && step.latestStatus !== 0,
          currStatus: step.currStatus,
          ...(currStep === 1 && { content: JSON.stringify({ transformers: rowsOf(step) }) }),
        }),
      )
      if (leaving.aborted) return
      if (record?.allowVisitFlag) {
        if (currStep !== 3) return
        whenInFront(() => navigation.navigate('StationBuild', { stationId, latestStatus: record.latestStatus }))
      } else {
        await build.reload()
        // A finished build has nothing left to submit.
        if (record && record.latestStatus !== 0) toast('流程已变更，请重新提交', LONG)
      }
    } finally {
      setAsking(false)
    }
  }

  /** Others may have changed the step, or a call whose answer was lost: it is judged once more as it is now. */
  async function next() {
    const known = faultOf(build)
    if (known) return toast(known, LONG)
    if (build.finishFlag) return submit(build)

    const record = await build.reload()
    if (!record || leaving.aborted) return
    if (!record.allowVisitFlag) return toast('流程已变更，请重新提交', LONG)
    const step = refreshCycle(build, record)
    // The rows that were committed may be others than the user's.
    if (step.finishFlag) return currStep === 1 ? toast('本步骤已提交，请核对后继续', LONG) : submit(step)
    const fault = faultOf(step)
    if (fault) return toast(fault, LONG)
    if (currStep === 1) return submit(step)
    setAsked(step)
    setAsking(true)
  }

  async function audit() {
    const { data: now } = await underLoading(getLatest({ stationId }))
    // A colleague's check may be under way or done: another one would take away what it finds.
    const isAsShown = !now || refreshCycle(build, now).dataCheckStatus === dataCheckStatus
    if (isAsShown) await underLoading(requestAudit({ id: stationId }))
    await build.loadLatest()
  }

  const backAnd = (button: ReactNode) => (
    <>
      <FootButton disabled={currStep === 0 || busy} onPress={() => act(() => build.visit(currStep - 1))}>
        上一步
      </FootButton>
      {button}
    </>
  )
  const main = (label: string, onPress?: () => void) => (
    <FootButton type="primary" loading={busy} disabled={!onPress} onPress={onPress}>
      {label}
    </FootButton>
  )
  const checkData = () => act(audit)

  /** Before the data are in order, the last step is about their check. */
  const checkButtons = {
    [DataCheckStatus.NotAsked]: main('数据核查', checkData),
    [DataCheckStatus.Checking]: main('数据核查中…'),
    [DataCheckStatus.Failed]: backAnd(main('重新核查', checkData)),
    [DataCheckStatus.Passed]: backAnd(main('完成', () => act(() => submit(build)))),
    [DataCheckStatus.BuildFinished]: null,
    [DataCheckStatus.Unclear]: null,
  }
  const buttons = currStep === 3 ? checkButtons[dataCheckStatus] : backAnd(main('下一步', () => act(next)))

  return (
    <>
      {buttons && <FootBar>{buttons}</FootBar>}
      <Modal visible={asking} onRequestClose={() => setAsking(false)}>
        <ConfirmModel
          title="提示"
          message={<StepConfirmText {...asked} />}
          cancelText="取消"
          goBack={() => setAsking(false)}
          continueText="确定"
          onContinue={() => act(() => submit(asked))}
        />
      </Modal>
    </>
  )
}
