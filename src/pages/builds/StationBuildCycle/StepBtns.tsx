import { useNavigation } from '@react-navigation/native'
import { useState } from 'react'
import { ConfirmModel } from '@/components/dialog/ConfirmModel'
import { Modal } from '@/components/dialog/Modal'
import { underLoading } from '@/components/dialog/useLoading'
import { LONG, useToast } from '@/components/dialog/useToast'
import { FootBar, FootButton } from '@/components/page/FootBar'
import { useSend } from '@/hooks/useSend'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { rowsOf } from '../topology/rows'
import { useBuild } from '../useBuild'
import { DataCheckStatus } from './cycle'
import { faultOf } from './faultOf'
import { StepConfirmText } from './StepConfirmText'

/** The foot of the wizard: only here a step is sent to the platform. */
export function StepBtns() {
  const build = useBuild()
  const { stationId, currStep, currStatus, latestStatus, finishFlag, dataCheckStatus } = build
  const api = useApi()
  const [, sendStep] = useRequest(api.stationBuildNew.processes)
  const [, requestAudit] = useRequest(api.stationBuild.requestAudit)
  const navigation = useNavigation()
  const toast = useToast()
  const [asking, setAsking] = useState(false)
  // One for all buttons: the platform moves on with the first of them.
  const [busy, act] = useSend((action: () => Promise<void>) => action(), LONG)

  async function submit() {
    try {
      const { data } = await underLoading(
        sendStep({
          stationId,
          // What was committed before is only left, not sent again.
          commitFlag: !finishFlag && latestStatus !== 0,
          currStatus,
          ...(currStep === 1 && { content: JSON.stringify({ transformers: rowsOf(build) }) }),
        }),
      )
      if (data?.allowVisitFlag) {
        build.apply(data)
        if (currStep === 3) navigation.navigate('StationBuild', { stationId, latestStatus: data.latestStatus })
      } else {
        await build.reload()
        toast('流程已变更，请重新提交', LONG)
      }
    } finally {
      setAsking(false)
    }
  }

  function next() {
    const fault = faultOf(build)
    if (fault) toast(fault, LONG)
    else if (!finishFlag && (currStep === 0 || currStep === 2)) setAsking(true)
    else void act(submit)
  }

  const audit = () =>
    act(async () => {
      await underLoading(requestAudit({ id: stationId }))
      await build.loadLatest()
    })

  const back = (
    <FootButton disabled={currStep === 0 || busy} onPress={() => act(() => build.visit(currStep - 1))}>
      上一步
    </FootButton>
  )
  const nextButton = (
    <FootButton type="primary" loading={busy} onPress={next}>
      {currStep === 3 ? '完成' : '下一步'}
    </FootButton>
  )
  const auditButton = (label: string) => (
    <FootButton type="primary" loading={busy} onPress={audit}>
      {label}
    </FootButton>
  )

  if (currStep === 3)
    switch (dataCheckStatus) {
      case DataCheckStatus.NotAsked:
        return <FootBar>{auditButton('数据核查')}</FootBar>
      case DataCheckStatus.Checking:
        return (
          <FootBar>
            <FootButton type="primary" disabled>
              数据核查中…
            </FootButton>
          </FootBar>
        )
      case DataCheckStatus.Failed:
        return (
          <FootBar>
            {back}
            {auditButton('重新核查')}
          </FootBar>
        )
      case DataCheckStatus.BuildFinished:
      case DataCheckStatus.Unclear:
        return null
    }
  return (
    <>
      <FootBar>
        {back}
        {nextButton}
      </FootBar>
      <Modal visible={asking} onRequestClose={() => setAsking(false)}>
        <ConfirmModel
          title="提示"
          message={<StepConfirmText />}
          cancelText="取消"
          goBack={() => setAsking(false)}
          continueText="确定"
          onContinue={() => act(submit)}
        />
      </Modal>
    </>
  )
}
