import { type ReactNode, useState } from 'react'
import type { ImageStyle, StyleProp } from 'react-native'
import { TitleModal, type TitleModalProps } from '@/components/dialog/TitleModal'
import { FilterForm } from './filter/FilterForm'
import { FilterTrigger } from './filter/FilterTrigger'
import { chipGroups, chosenValues, type FilterGroup, type FilterGroupValue } from './filter/groups'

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
  /** Laid over the style of the filter icon. */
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
  const chosen = chosenValues(chipGroups(filterConfig, defaultValue)).flatMap(({ value }) => value)
  return (
    <>
      <FilterTrigger count={chosen.length} onPress={() => setOpen(true)} imgStyle={imgStyle}>
        {children}
      </FilterTrigger>
      <TitleModal title="筛选" maskClosable visible={open} onClose={close} {...titleModalProps}>
        <FilterForm
          key={JSON.stringify([filterConfig, defaultValue])}
          filterConfig={filterConfig}
          defaultValue={defaultValue}
          footer={footer}
          onConfirm={(choice) => {
            onConfirm?.(choice)
            close()
          }}
        />
      </TitleModal>
    </>
  )
}
