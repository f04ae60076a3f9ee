import { useRef, useState } from 'react'
import { ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native'
import { Empty } from '@/components/page/Empty'
import { LoadingIcon } from '@/components/page/LoadingIcon'
import { Dimension } from '@/theme/index'
import { chosenOffset, leastHeight, listHeight } from './select/listMeasures'
import { OptionsSheet } from './select/OptionsSheet'
import { PickerField, type PickerFieldProps } from './select/PickerField'
import { type PickerOption, useOptionsList } from './useOptionsList'

interface SelectProps<Value> extends Omit<PickerFieldProps, 'label' | 'type'> {
  options?: readonly PickerOption<Value>[]
  /** The owner's: a choice shows only when the owner passes it back. */
  value?: Value
  onChange?: (value: Value) => void
  /** Hears that the sheet opens. */
  onOpen?: () => void
  label?: string
  /** Of the sheet; "请选择" with the label, or the placeholder, by default. */
  title?: string
  /** Draws the owner's own trigger in place of the field. */
  touchRender?: () => React.ReactNode
  /** The options are on their way. */
  loading?: boolean
  /** Stands in the sheet when there are no options. */
  emptyDesc?: string
  /** Of the list of options, which is as high as its rows otherwise; 0 leaves the sheet empty without options. */
  minHeight?: number
}

/** A field that shows one of some options; a press opens a sheet to choose from. */
export function Select<Value>({
  options = [],
  value,
  onChange,
  onOpen,
  label,
  placeholder,
  title = label ? `请选择${label}` : placeholder,
  touchRender,
  loading = false,
  emptyDesc,
  minHeight = leastHeight(Dimension.deviceH),
  ...field
}: SelectProps<Value>) {
  const [open, setOpen] = useState(false)
  const list = useRef<ScrollViewInstance>(null)
  const chosen = options.findIndex((option) => option.value === value)
  const rows = useOptionsList(options, value, (picked) => {
    setOpen(false)
    onChange?.(picked)
  })
  const showChosen = () => list.current?.scrollTo({ y: chosenOffset(chosen, Dimension.deviceH), animated: false })

  return (
    <>
      <PickerField
        {...field}
        label={label}
        placeholder={placeholder}
        value={options[chosen]?.label}
        trigger={touchRender?.()}
        onPress={() => {
          onOpen?.()
          setOpen(true)
        }}
      />
      <OptionsSheet visible={open} title={title} onClose={() => setOpen(false)}>
        {rows.length ? (
          <ScrollView
            ref={list}
            onContentSizeChange={showChosen}
            style={{ height: listHeight(rows.length, Dimension.deviceH, minHeight) }}
          >
            {rows}
          </ScrollView>
        ) : loading ? (
          <View style={[styles.loading, { height: minHeight }]}>
            <LoadingIcon type="lottie" size="large" theme="tint" />
          </View>
        ) : minHeight > 0 ? (
          <Empty desc={emptyDesc || '暂无数据'} style={{ height: minHeight }} />
        ) : null}
      </OptionsSheet>
    </>
  )
}

const styles = StyleSheet.create({ loading: { alignItems: 'center', justifyContent: 'center' } })
