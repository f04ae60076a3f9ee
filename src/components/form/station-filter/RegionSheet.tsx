import { StyleSheet, View } from 'react-native'
import { TitleModal } from '@/components/dialog/TitleModal'
import type { DistrictOption } from '@/services/endpoints/stations.records'
import { Dimension } from '@/theme/index'
import { FilterButtons } from '../filter/FilterButtons'
import { RegionPicker } from './RegionPicker'
import { useRegions } from './regions'

interface Props {
  title: string
  visible: boolean
  onClose: () => void
  options: readonly DistrictOption[]
  /** The values of the region confirmed before, from the top down. */
  value?: readonly string[]
  /** Gets the chosen regions from the top down: none after "重置". */
  onConfirm: (path: readonly DistrictOption[]) => void
}

/** A sheet to choose a region by its columns. What was pressed stays when the sheet closes. */
export function RegionSheet({ title, visible, onClose, options, value, onConfirm }: Props) {
  const { reset, ...regions } = useRegions(options, value)
  function confirm() {
    onConfirm(regions.path)
    onClose()
  }
  return (
    <TitleModal title={title} visible={visible} onClose={onClose} maskClosable isSafeArea>
      <View style={styles.content}>
        <RegionPicker {...regions} />
      </View>
      <FilterButtons onReset={reset} onConfirm={confirm} />
    </TitleModal>
  )
}

const styles = StyleSheet.create({ content: { height: Dimension.deviceH - 280 } })
