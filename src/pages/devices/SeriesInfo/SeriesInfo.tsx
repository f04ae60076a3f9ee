import { useMemo, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { SHORT, useToast } from '@/components/dialog/useToast'
import { Empty } from '@/components/page/Empty'
import { LoadState } from '@/components/page/LoadState'
import { PageContainer } from '@/components/page/PageContainer'
import { Text } from '@/components/text/Text'
import { useFresh } from '@/hooks/useFresh'
import { useLoad } from '@/hooks/useLoad'
import { useParams } from '@/hooks/useParams'
import { useReturnCount } from '@/hooks/useReturnCount'
import { usePress, useSend } from '@/hooks/useSend'
import { useUpdateEffect } from '@/hooks/useUpdateEffect'
import { series } from '@/services/endpoints/devices'
import { useRequest } from '@/services/useRequest'
import { Colors } from '@/theme'
import { entriesOf } from '@/utils/entriesOf'
import { isNumber, MISSING } from '@/utils/number'
import { ConfigLogModal } from './ConfigLogModal'
import { configurationOf, type Draft, draftOf, lackOf, mpptsOf, propose, switchAll, switchOne, totalOf } from './draft'
import { MpptCard } from './MpptCard'
import { SaveSeriesModal } from './SaveSeriesModal'
import { SeriesBatchBar } from './SeriesBatchBar'
import { SeriesCountPanel } from './SeriesCountPanel'
import { SeriesFooterBar } from './SeriesFooterBar'
import { type Progress, SmartConfigProgress } from './SmartConfigProgress'

export interface SeriesInfoParams {
  inverterId?: string | number
  deviceName?: string
  deviceCode?: string
  /** The same as the inverter's id. */
  thingId?: string | number
}

/** So long the user sees that the platform is done. */
const DONE_MS = 500

/** The PV strings of an inverter: how they do, and which of them are connected. */
export default function SeriesInfo() {
  const { inverterId, deviceName, deviceCode } = useParams<'SeriesInfo'>()
  const toast = useToast()
  const [strings, load] = useLoad(series.data, inverterId ? { inverterId } : null)
  /** What was saved could not be read again: what stood there before is no longer true. */
  const [outdated, setOutdated] = useState(false)
  const data = outdated ? undefined : strings.data?.data
  const reload = async () => setOutdated(!(await load()))

  /** Only while the user configures. */
  const [draft, setDraft] = useState<Draft>()
  useUpdateEffect(() => void (data && !draft && load()), [useReturnCount()])
  const [confirms, setConfirms] = useState(false)
  const [progress, setProgress] = useState<Progress>()

  const [, read] = useRequest(series.data)
  const [, edit] = useFresh(
    async () => (await read({ inverterId })).data,
    (now) => setDraft(draftOf(now)),
  )
  const [, askProposal] = useRequest(series.smartConfigurations)
  const [, findConnected] = usePress(async (current: Draft) => {
    setProgress('running')
    try {
      const { data: answer } = await askProposal({ inverterId, seriesCount: totalOf(current) })
      const proposal = entriesOf(answer?.smartConfigureSeriesInfos)
      if (proposal.length === 0) throw new Error('No string was proposed')
      setDraft(propose(current, proposal))
      setProgress('done')
      await new Promise((resolve) => setTimeout(resolve, DONE_MS))
    } finally {
      setProgress(undefined)
    }
  })

  const [, configure] = useRequest(series.configurations)
  const [saving, save] = useSend(async (current: Draft) => {
    try {
      await configure({ inverterId, mpptInfoList: configurationOf(current) })
      await reload()
      setDraft(undefined)
    } catch (reason) {
      // Perhaps only the answer was lost: who gives up then sees what is connected.
      void load()
      throw reason
    } finally {
      setConfirms(false)
    }
  })

  const startProposal = (current: Draft) => {
    const lack = isNumber(current.mpptCount) ? lackOf(current) : 'MPPT数量只能输入数字'
    if (lack) toast(lack, SHORT)
    else void findConnected(current)
  }
  const startSave = (current: Draft) => {
    const lack = lackOf(current)
    if (lack) toast(lack, SHORT)
    else setConfirms(true)
  }

  const log = useMemo(
    () => (
      <ConfigLogModal inverterId={inverterId}>
        <Text style={styles.log}>配置记录</Text>
      </ConfigLogModal>
    ),
    [inverterId],
  )
  const mppts = mpptsOf(data)
  return (
    <PageContainer
      title="组串信息"
      headerRight={log}
      safeAreaShown
      safeAreaBgColor={Colors.white}
      backgroundColor={Colors.bgLight}
    >
      <View style={styles.device}>
        <Text numberOfLines={2} style={styles.name}>
          {deviceName || MISSING}
        </Text>
        <Text style={styles.code}>序列号：{deviceCode || MISSING}</Text>
      </View>
      <SeriesCountPanel data={data} draft={draft} onChange={setDraft} />
      {draft && (
        <SeriesBatchBar
          onPressOpenAll={() => setDraft(switchAll(draft, true))}
          onPressCloseAll={() => setDraft(switchAll(draft, false))}
          onPressSmartConfig={() => startProposal(draft)}
        />
      )}
      {data || !inverterId ? (
        <ScrollView contentContainerStyle={styles.mppts} keyboardShouldPersistTaps="handled">
          {draft
            ? draft.mppts.map((mppt) => (
                <MpptCard
                  key={mppt.mpptNo}
                  data={mppt}
                  onSwitch={(number, on) => setDraft(switchOne(draft, { mpptNo: mppt.mpptNo, number }, on))}
                />
              ))
            : mppts.map((mppt) => <MpptCard key={mppt.mpptNo} data={mppt} />)}
          {!draft && mppts.length === 0 && <Empty style={styles.empty} />}
        </ScrollView>
      ) : (
        <LoadState request={strings} onRetry={reload} />
      )}
      {data && (
        <SeriesFooterBar
          isEdit={draft !== undefined}
          onPressEdit={edit}
          onPressCancel={() => {
            setDraft(undefined)
            // Others may have switched some since the page was opened.
            void load()
          }}
          onPressSave={() => draft && startSave(draft)}
        />
      )}
      <SaveSeriesModal
        visible={confirms}
        loading={saving}
        hide={() => saving || setConfirms(false)}
        onConfirm={() => draft && save(draft)}
      />
      <SmartConfigProgress progress={progress} />
    </PageContainer>
  )
}

const styles = StyleSheet.create({
  log: { paddingVertical: 10, fontSize: 14, lineHeight: 20, color: Colors.txtLight },
  device: { padding: 16, backgroundColor: Colors.white },
  name: { fontSize: 18, lineHeight: 25, fontWeight: 'bold', color: Colors.txtDark },
  code: { marginTop: 4, fontSize: 14, lineHeight: 20, color: Colors.txtLight },
  mppts: { flexGrow: 1, paddingBottom: 16 },
  empty: { flexGrow: 1, backgroundColor: 'transparent' },
})
