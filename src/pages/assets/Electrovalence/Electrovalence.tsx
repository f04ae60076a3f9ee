import { type ComponentType, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Button } from '@/components/basic/Button'
import { Modal } from '@/components/dialog/Modal'
import { lazyPart } from '@/components/page/lazyScreen'
import { PageContainer } from '@/components/page/PageContainer'
import type { PriceTemplateModalProps } from '@/components/price-template/PriceTemplateModal'
import type { PriceTemplateViewProps } from '@/components/price-template/PriceTemplateView'
import { useLang } from '@/hooks/useLang'
import { useParams } from '@/hooks/useParams'
import type { PerWorkspace } from '@/workspace/types'
import { useWorkspace } from '@/workspace/useWorkspace'

type SheetProps = PriceTemplateViewProps & PriceTemplateModalProps

/** `stationId` in "2.0", all others in "3.0". */
export type ElectrovalenceParams = Partial<Omit<SheetProps, 'handleClose'>>

const sheets: PerWorkspace<ComponentType<SheetProps>> = {
  '3.0': lazyPart(() => import('@/components/price-template/PriceTemplateView')),
  '2.0': lazyPart(() => import('@/components/price-template/PriceTemplateModal')),
}

/** To try the sheets with the prices of electricity. */
export default function Electrovalence() {
  const params = useParams<'Electrovalence'>()
  const title = useLang()['electrovalence/template/title']
  const PriceSheet = sheets[useWorkspace().id]
  const [visible, setVisible] = useState(false)
  const close = () => setVisible(false)
  return (
    <PageContainer headerShown={false} barStyle="dark-content">
      <View style={styles.page}>
        <Button onPress={() => setVisible(!visible)}>{title}</Button>
      </View>
      <Modal visible={visible} onRequestClose={close} aria-label={title}>
        <PriceSheet {...params} handleClose={close} />
      </Modal>
    </PageContainer>
  )
}

const styles = StyleSheet.create({ page: { marginTop: 80, paddingHorizontal: 16 } })
