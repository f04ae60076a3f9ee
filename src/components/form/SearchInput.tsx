import { type ReactNode, type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react'
import {
  Image,
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextInputInstance,
  type TextInputProps,
  View,
  type ViewStyle,
} from 'react-native'
import clearPicture from '@/assets/img/pickers/clear.png'
import magnifier from '@/assets/img/pickers/search.png'
import { TextInput } from '@/components/text/Text'
import { useFollowingState } from '@/hooks/useFollowingState'
import { Colors, Dimension } from '@/theme/index'
import type { KitLook } from '@/workspace/look'
import { useWorkspace } from '@/workspace/useWorkspace'

type SearchInputLook = KitLook['searchInput']

export type SearchInputHandle = Pick<TextInputInstance, 'blur' | 'clear'>

interface SearchInputProps
  extends Pick<
    TextInputProps,
    'autoFocus' | 'onEndEditing' | 'placeholder' | 'maxLength' | 'editable' | 'pointerEvents'
  > {
  ref?: Ref<SearchInputHandle>
  /** Replaces what the user typed whenever it changes. */
  defaultValue?: string
  /** Called after mounting, too, so that a list loads from the start. */
  onChangeText?: (text: string) => void
  placeholderColor?: string
  type?: 'number'
  /** Stands before the magnifier. */
  prefix?: ReactNode
  /** Beside a text stands a cross that empties the box. */
  clear?: boolean
  onClear?: () => void
  style?: StyleProp<ViewStyle>
  /** For owners with a look of their own. */
  look?: SearchInputLook
  /** False: `onChangeText` is only told of edits. */
  reportsAtMount?: boolean
}

/** A box to search in, or the face of a button that opens a search. */
export function SearchInput({
  ref,
  defaultValue = '',
  onChangeText,
  placeholderColor = Colors.txtHint,
  type,
  prefix,
  clear,
  onClear,
  pointerEvents,
  style,
  look,
  reportsAtMount = true,
  ...field
}: SearchInputProps) {
  const kitLook = useWorkspace().look.searchInput
  const { ownPlaceholderColor, clearReports, textLeft, textSize } = look ?? kitLook
  const [text, setText] = useFollowingState(defaultValue)
  const input = useRef<TextInputInstance>(null)
  const report = useEffectEvent((value: string) => onChangeText?.(value))
  useEffect(() => {
    if (reportsAtMount) report(defaultValue)
  }, [defaultValue, reportsAtMount])

  useImperativeHandle(ref, () => ({ blur: () => input.current?.blur(), clear: () => setText('') }), [setText])

  const change = (next: string) => {
    setText(next)
    onChangeText?.(next)
  }
  const empty = () => {
    onClear?.()
    if (clearReports) change('')
    else setText('')
  }
  return (
    <View style={[styles.bar, style]}>
      {prefix}
      <Image source={magnifier} fadeDuration={0} style={styles.magnifier} />
      <TextInput
        {...field}
        ref={input}
        aria-label={field.placeholder}
        value={text}
        onChangeText={change}
        keyboardType={type === 'number' ? 'numeric' : 'default'}
        returnKeyType="search"
        placeholderTextColor={ownPlaceholderColor ? placeholderColor : Colors.txtHint}
        tabIndex={pointerEvents === 'none' ? -1 : undefined}
        style={[
          styles.field,
          field.editable === false && styles.locked,
          { pointerEvents, marginLeft: textLeft, fontSize: textSize },
        ]}
      />
      {clear && text ? (
        <Pressable role="button" aria-label="清空" style={styles.clear} onPress={empty}>
          <Image source={clearPicture} fadeDuration={0} style={styles.cross} />
        </Pressable>
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  bar: {
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: Dimension.radiusSmall,
    backgroundColor: Colors.bgLight,
  },
  magnifier: { width: 14, height: 14, marginLeft: Dimension.marginBase },
  field: { flex: 1, height: 40, marginRight: 12, paddingVertical: 0, paddingHorizontal: 0, color: Colors.txtDark },
  locked: { color: Colors.txtDesc },
  // Reaches over the margin of the field: the cross alone is too small to hit.
  clear: {
    height: '100%',
    marginLeft: -Dimension.marginBase,
    paddingHorizontal: Dimension.marginBase,
    justifyContent: 'center',
  },
  cross: { width: 14, height: 14 },
})
