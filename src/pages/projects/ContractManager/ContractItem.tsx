import { useState } from 'react'
import { Pressable, StyleSheet } from 'react-native'
import { ConfirmModel } from '@/components/dialog/ConfirmModel'
import { Modal } from '@/components/dialog/Modal'
import { useUnderLoading } from '@/components/dialog/useLoadingSign'
import { isGone } from '@/components/list/isGone'
import { SwipeRow } from '@/components/list/SwipeRow'
import { Text } from '@/components/text/Text'
import { useOnce } from '@/hooks/useOnce'
import { useSend } from '@/hooks/useSend'
import type { ContractListItem } from '@/services/endpoints/contracts.records'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { Colors, Dimension, FIGURE_FONT } from '@/theme'
import { isUnanswered } from '@/utils/failures'
import { MISSING } from '@/utils/number'

interface Props {
  contract: ContractListItem
  onPress: (id: ContractListItem['id']) => void
  onDeleted: (id: ContractListItem['id']) => void
}

/** A contract, to be opened or drawn aside and deleted. It asks by itself: a search shows it above its own list. */
export function ContractItem({ contract, onPress, onDeleted }: Props) {
  const { id, stationAliasName, epcTenantName, ownerTenantName, canDelete } = contract
  const [asks, setAsks] = useState(false)
  const close = () => setAsks(false)
  const { constract } = useApi()
  const [, sendDeletion] = useRequest(constract.delete)
  const [, getContracts] = useRequest(constract.list)
  const isDeleted = async () => isGone(id, (await getContracts({ current: 1, size: -1 })).data)
  const deleteOnce = useOnce(isDeleted)
  const underLoading = useUnderLoading()
  const [, remove] = useSend(async () => {
    close()
    try {
      await underLoading(deleteOnce(() => sendDeletion({ id })))
      onDeleted(id)
    } catch (reason) {
      // A colleague may have been quicker.
      if (!isUnanswered(reason)) void isDeleted().then((gone) => gone && onDeleted(id), console.log)
      throw reason
    }
  })
  return (
    <>
      <SwipeRow width={60} canDelete={canDelete === true} onDelete={() => setAsks(true)} style={styles.row}>
        <Pressable role="link" style={styles.card} onPress={() => onPress(id)}>
          <Text numberOfLines={1} style={styles.name}>
            {stationAliasName || MISSING}
          </Text>
          <Text numberOfLines={1} style={styles.company}>{`EPC：${epcTenantName || MISSING}`}</Text>
          <Text numberOfLines={1} style={styles.company}>{`业主名称：${ownerTenantName || MISSING}`}</Text>
        </Pressable>
      </SwipeRow>
      <Modal visible={asks} onRequestClose={close} aria-label="提示">
        <ConfirmModel
          title="提示"
          message="确定删除该合同?"
          cancelText="取消"
          goBack={close}
          continueText="确定"
          onContinue={remove}
        />
      </Modal>
    </>
  )
}

const styles = StyleSheet.create({
  row: { marginTop: 12, marginHorizontal: 16, borderRadius: Dimension.radiusBase },
  card: { gap: 4, padding: 16, backgroundColor: Colors.white },
  name: { marginBottom: 4, fontFamily: FIGURE_FONT, fontSize: 16, lineHeight: 22, color: Colors.txtDark },
  company: { fontSize: 12, lineHeight: 18, color: Colors.txtLight },
})
