import { type ReactNode, useState } from 'react'
import { Image, type ImageStyle, Pressable, type StyleProp, StyleSheet } from 'react-native'
import filter from '@/assets/img/components/filter-img.png'
import { TitleModal, type TitleModalProps } from '@/components/dialog/TitleModal'
import { touchRoom } from '@/theme/index'
import { FilterForm } from './filter/FilterForm'
import type { FilterGroup, FilterGroupValue } from './filter/groups'

interface Props {
  filterConfig?: readonly FilterGroup[]
  /** Chosen when the dialog opens: as a rule what was confirmed last. */
  defaultValue?: readonly FilterGroupValue[]
  onConfirm?(chosen: FilterGroupValue[]): void
  titleModalProps?: Partial<TitleModalProps>
  /** Replaces the two buttons. */
  footer?: ReactNode
  /** What opens the dialog, instead of the filter icon. */
  children?: ReactNode
  imgStyle?: StyleProp<ImageStyle>
}

/** A filter icon that opens a dialog of options to filter a list by. */
export function GeneralFilterModal({
  filterConfig = [],
  defaultValue = [],
  onConfirm,
  titleModalProps,
  footer,
  children,
  imgStyle,
}: Props) {
  const [open, setOpen] = useState(false)
  const close = () => setOpen(false)
  return (
    <>
      <Pressable role="button" aria-label="筛选" style={children ? null : touchRoom(14)} onPress={() => setOpen(true)}>
        {children ?? <Image source={filter} style={[styles.icon, imgStyle]} />}
      </Pressable>
      <TitleModal title="筛选" maskClosable visible={open} onClose={close} {...titleModalProps}>
        <FilterForm
          key={JSON.stringify([filterConfig, defaultValue])}
          filterConfig={filterConfig}
          defaultValue={defaultValue}
          footer={footer}
          onConfirm={(chosen) => {
            onConfirm?.(chosen)
            close()
          }}
        />
      </TitleModal>
    </>
  )
}

const styles = StyleSheet.create({ icon: { width: 16, height: 16 } })
