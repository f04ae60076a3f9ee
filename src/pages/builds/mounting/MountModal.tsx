import { useRef } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { TitleModal } from '@/components/dialog/TitleModal'
import { SHORT, useToast } from '@/components/dialog/useToast'
import { Form } from '@/components/form/Form'
import { Empty } from '@/components/page/Empty'
import { FootBar, FootButton } from '@/components/page/FootBar'
import { LoadState } from '@/components/page/LoadState'
import { Text } from '@/components/text/Text'
import { useLeaving } from '@/hooks/useLeaving'
import { useLoad } from '@/hooks/useLoad'
import { useSend } from '@/hooks/useSend'
import type { MountCandidates, MountDevice } from '@/services/endpoints/builds.records'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { Colors, Dimension } from '@/theme'
import { isUnanswered } from '@/utils/failures'
import { useBuild } from '../useBuild'
import { DeviceRow } from './DeviceRow'
import { type Change, candidatesIn, idsOf, type MountNode, mountedIn, press, withChange } from './mounts'

interface Props {
  visible: boolean
  draftId?: string | number
  node?: MountNode
  /** What the user has made of the node; it outlasts the window, which closes while another screen is in front. */
  change?: Change
  onChange: (change: Change) => void
  onClose: () => void
}

/** Puts devices on a node and takes them away. */
export const MountModal = ({ visible, node, ...props }: Props) => (
  <TitleModal
    visible={visible}
    title={node?.virtualFlag ? '逆变器挂载' : '电能表挂载'}
    isSafeArea
    modalStyle={styles.sheet}
    onClose={props.onClose}
  >
    {node && <Editor key={node.id} node={node} {...props} />}
  </TitleModal>
)

function Editor({ draftId, node, change, onChange, onClose }: Omit<Props, 'visible'> & { node: MountNode }) {
  const { virtualFlag: takesMany = false, holderId: draftNodeId } = node
  const { stationId, reload, unlessOver, requireOpen } = useBuild()
  const { stationBuild, stationBuildNew } = useApi()
  const toast = useToast()
  const place = { stationId, draftId, draftNodeId }
  const hasPlace = Boolean(draftId && draftNodeId)
  const candidates = takesMany ? stationBuild.getChildren : stationBuildNew.getMounts
  const [{ data, loading, error }, load] = useLoad(candidates, hasPlace ? place : null, (reason) =>
    toast(reason, SHORT),
  )
  const [, getCandidates] = useRequest(candidates)
  const [, update] = useRequest(takesMany ? stationBuild.updateChildren : stationBuildNew.updateMounts)
  const leaving = useLeaving()

  const choiceIn = (answer: MountCandidates, sent?: readonly MountDevice['id'][]) =>
    change ? withChange(answer, change, takesMany, sent) : mountedIn(answer)
  const answer = data?.data ?? {}
  const { main, auxiliary } = candidatesIn(answer)
  const chosen = choiceIn(answer)

  /** It may hang there although the answer was lost. */
  const sent = useRef<readonly MountDevice['id'][]>([])
  const [saving, save] = useSend(async () => {
    await requireOpen()
    const now = (await getCandidates(place)).data ?? {}
    const idList = idsOf(choiceIn(now, sent.current))
    const there = mountedIn(now)
    // Where a colleague has put a meter meanwhile, it is seen before another one takes its place.
    const known = [...idsOf(change?.found ?? there), ...sent.current, ...idList]
    const isTaken = idsOf(there).some((id) => !known.includes(id))
    if (isTaken || idsOf(chosen).some((id) => !idList.includes(id))) {
      const isLoaded = await load()
      if (isLoaded && isTaken) onChange({ found: there, chosen: there })
      throw '挂载已变更，请核对后再确认'
    }
    await update({ ...place, idList }).catch((reason) => {
      if (isUnanswered(reason)) sent.current = idsOf(chosen)
      throw reason
    })
    void reload()
    // By now the user may have opened another node.
    if (!leaving.aborted) onClose()
  })

  const row = (kind: keyof typeof chosen, device: MountDevice, disabled?: boolean) => (
    <DeviceRow
      key={device.id}
      device={device}
      showsType={kind === 'main'}
      chosen={chosen[kind].includes(device.id)}
      disabled={disabled}
      onPress={unlessOver(() =>
        onChange({ found: mountedIn(answer), chosen: press(chosen, kind, device.id, takesMany) }),
      )}
    />
  )

  if (!hasPlace) return <Empty />
  if (!data) return <LoadState request={{ loading, error }} onRetry={load} style={styles.waiting} />
  const hasNoMain = chosen.main.length === 0
  return (
    <Form>
      <ScrollView style={styles.list} contentContainerStyle={styles.rows}>
        {auxiliary.length > 0 && (
          <View style={styles.heading}>
            <Text style={styles.kind}>主表</Text>
            <Text style={styles.rule}>选择主表后，才可选择辅助表，不允许直接选择辅助表</Text>
          </View>
        )}
        {main.map((device) => row('main', device))}
        {auxiliary.length > 0 && (
          <View style={hasNoMain && styles.resting}>
            <View style={styles.heading}>
              <Text style={styles.kind}>辅助表</Text>
            </View>
            {auxiliary.map((device) => row('auxiliary', device, hasNoMain))}
          </View>
        )}
        {main.length + auxiliary.length === 0 && <Empty />}
      </ScrollView>
      <FootBar>
        <FootButton type="primary" loading={saving} onPress={unlessOver(save)}>
          确认
        </FootButton>
      </FootBar>
    </Form>
  )
}

const styles = StyleSheet.create({
  sheet: { maxHeight: Math.min(720, 0.7 * Dimension.deviceH) },
  waiting: { minHeight: 260 },
  list: { flexGrow: 0, flexShrink: 1, minHeight: 80 },
  rows: { paddingHorizontal: 16, paddingBottom: 8 },
  heading: { flexDirection: 'row', alignItems: 'center', minHeight: 40 },
  kind: { marginRight: 12, fontSize: 14, fontWeight: 'bold', color: Colors.txtDark },
  rule: { flex: 1, fontSize: 12, lineHeight: 16, color: Colors.red },
  resting: { opacity: 0.2 },
})
