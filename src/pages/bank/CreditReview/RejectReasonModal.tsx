import { useMemo, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { Button } from '@/components/basic/Button'
import { TitleModal } from '@/components/dialog/TitleModal'
import { useOptionsList } from '@/components/form/useOptionsList'
import { Empty } from '@/components/page/Empty'
import { LoadState } from '@/components/page/LoadState'
import { useLoad } from '@/hooks/useLoad'
import type { RejectReason } from '@/services/endpoints/finance.records'
import { useApi } from '@/services/useApi'
import { Dimension } from '@/theme'
import { entriesOf } from '@/utils/entriesOf'

interface Props {
  visible: boolean
  onClose: () => void
  onConfirm: (reason: RejectReason) => void
}

/** Asks why a project gets no loan. */
export function RejectReasonModal({ visible, onClose, onConfirm }: Props) {
  const [{ data, loading, error }, load] = useLoad(useApi().financialBanks.getRejectReason)
  const reasons = useMemo(() => data && entriesOf(data.data?.dataList), [data])
  // It stays while a notification covers the sheet. Each opening begins anew.
  const [chosen, setChosen] = useState(USUAL)
  const [wasVisible, setVisible] = useState(visible)
  if (visible !== wasVisible) {
    setVisible(visible)
    if (visible) setChosen(USUAL)
  }
  return (
    <TitleModal visible={visible} title="请选择未通过原因" isSafeArea onClose={onClose}>
      {!reasons ? (
        <LoadState request={{ loading, error }} onRetry={load} style={styles.waiting} />
      ) : reasons.length === 0 ? (
        <Empty style={styles.waiting} />
      ) : (
        <Reasons reasons={reasons} chosen={chosen} onChange={setChosen} onConfirm={onConfirm} />
      )}
    </TitleModal>
  )
}

/** The reason that is ticked whenever the sheet opens. */
const USUAL = 2

interface ReasonsProps extends Pick<Props, 'onConfirm'> {
  reasons: readonly RejectReason[]
  chosen: number
  onChange: (reason: number) => void
}

function Reasons({ reasons, chosen, onChange, onConfirm }: ReasonsProps) {
  const options = useMemo(
    () => reasons.map(({ reasonValue: value, reasonDesc: label }) => ({ value, label })),
    [reasons],
  )
  const rows = useOptionsList(options, chosen, onChange)
  const reason = reasons.find(({ reasonValue }) => reasonValue === chosen)
  return (
    <>
      <ScrollView style={styles.list}>{rows}</ScrollView>
      <View style={styles.foot}>
        <Button
          type="primary"
          // Nobody is refused for a reason that was not shown.
          disabled={!reason}
          style={styles.button}
          onPress={() => reason && onConfirm(reason)}
        >
          确定
        </Button>
      </View>
    </>
  )
}

const styles = StyleSheet.create({
  waiting: { height: 280 },
  list: { maxHeight: 320 },
  foot: { paddingTop: 12, paddingHorizontal: 16 },
  button: { borderRadius: Dimension.radiusBase },
})
