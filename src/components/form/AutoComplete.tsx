import { useRoute } from '@react-navigation/native'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { getParamName } from '@/components/page/getParamName'
import { useNavigate } from '@/hooks/useNavigate'
import { useUpdateEffect } from '@/hooks/useUpdateEffect'
import { Colors } from '@/theme/index'
import { PickerField, type PickerFieldProps } from './select/PickerField'

/** How the search page finds what the field offers. */
export interface AutoCompleteSource<Item, Row> {
  fetch?: (params: Record<string, unknown>) => Promise<{ data?: unknown }>
  /** Sent with every search. */
  params?: Record<string, unknown>
  transform?: {
    /** What is sent for a text; by default the `params` with the text as `query`. */
    search?(text: string, params: Record<string, unknown>): object
    /** The rows in an answer; by default `dataList` in its data. */
    list?(answer: { data?: unknown }): readonly Row[] | undefined
    /** What a row is handed back as; by default its `value`, or itself. */
    item?(row: Row): Item
  }
  /** Says nothing when nothing is found. */
  disableAdd?: boolean
  /** Offers no new entry when nothing is found. */
  hideEmptyPageAddButton?: boolean
}

export interface AutoCompleteProps<Item, Row = Item>
  extends AutoCompleteSource<Item, Row>,
    Omit<PickerFieldProps, 'label'> {
  label?: string
  hideLabel?: boolean
  /** The owner's: a picked row shows only when the owner passes its text. */
  value?: string
  onChange?: (item: Item) => void
  hideBottomLine?: boolean
}

/** A field whose value is searched for on a page of its own. */
export function AutoComplete<Item, Row = Item>(props: AutoCompleteProps<Item, Row>) {
  const { fetch, params, transform, disableAdd, hideEmptyPageAddButton, ...own } = props
  const { label, hideLabel, onChange, hideBottomLine, ...field } = own
  const navigate = useNavigate()
  const [componentName] = useState(getParamName)
  const picked = (useRoute().params as Record<string, unknown> | undefined)?.[componentName]
  useUpdateEffect(() => onChange?.(picked as Item), [picked])
  return (
    <View>
      <PickerField
        {...field}
        label={hideLabel ? '' : label}
        onPress={() => navigate('AutoCompletePage', { componentName, title: label, props })}
      />
      {hideBottomLine ? null : <View style={styles.line} />}
    </View>
  )
}

const styles = StyleSheet.create({
  // A border: what lies below would cover so thin a box.
  line: { position: 'absolute', bottom: 0, width: '100%', borderTopWidth: 0.5, borderTopColor: Colors.borderDark },
})
