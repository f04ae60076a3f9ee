import { Pressable, ScrollView, StyleSheet, View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { Text } from '@/components/text/Text'
import type { ActionSheetConfig } from '@/platform/systemActionSheet.types'
import { Colors, Dimension } from '@/theme/index'

/** What differs between the app's sheets and those of the component package. */
export interface ActionSheetLook {
  radius: number
  titleColor: string
  color: string
  destructiveColor: string
  /** "inset": a shorter line, and none under the last option. */
  line: 'full' | 'inset'
}

const appLook: ActionSheetLook = {
  radius: Dimension.radiusBase,
  titleColor: Colors.txtLight,
  color: Colors.txtDark,
  destructiveColor: Colors.red,
  line: 'full',
}

interface Props extends ActionSheetConfig {
  closeModal(): void
  onPress?(index: number): void
  look?: ActionSheetLook
}

export function ActionSheetBody({
  options,
  cancelButtonIndex,
  destructiveButtonIndex,
  title,
  closeModal,
  onPress,
  look = appLook,
}: Props) {
  const row = (index: number, color = look.color) => (
    <Pressable
      role="button"
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
      onPress={() => {
        closeModal()
        if (typeof onPress === 'function') onPress(index)
      }}
    >
      <Text numberOfLines={1} style={[styles.text, { color }]}>
        {options[index]}
      </Text>
    </Pressable>
  )
  return (
    <View style={[styles.sheet, { borderTopLeftRadius: look.radius, borderTopRightRadius: look.radius }]}>
      {title === undefined ? null : (
        <View style={[styles.row, look.line === 'full' && styles.fullLine]}>
          <Text numberOfLines={2} style={[styles.title, { color: look.titleColor }]}>
            {title}
          </Text>
        </View>
      )}
      <ScrollView style={styles.options}>
        {options.map((option, index) =>
          index === cancelButtonIndex ? null : (
            <View key={option} style={look.line === 'full' ? styles.fullLine : styles.ground}>
              {row(index, index === destructiveButtonIndex ? look.destructiveColor : undefined)}
              {look.line === 'inset' && index < options.length - 2 ? <View style={styles.insetLine} /> : null}
            </View>
          ),
        )}
      </ScrollView>
      {cancelButtonIndex === undefined ? null : <View style={styles.cancel}>{row(cancelButtonIndex)}</View>}
      <SafeAreaView edges={['bottom']} style={styles.edge} />
    </View>
  )
}

const styles = StyleSheet.create({
  sheet: { maxHeight: Dimension.deviceH - 100, backgroundColor: Colors.bgLight, overflow: 'hidden' },
  options: { flexGrow: 0, flexShrink: 1 },
  row: {
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: Dimension.paddingMedium,
    backgroundColor: Colors.white,
  },
  pressed: { backgroundColor: Colors.bgDark },
  title: { fontSize: Dimension.fontSmall, textAlign: 'center' },
  text: { fontSize: Dimension.fontMedium },
  fullLine: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: '#F1F1F1' },
  ground: { backgroundColor: Colors.white },
  insetLine: { height: 1, marginHorizontal: '10%', backgroundColor: '#F5F5F5' },
  cancel: { marginTop: 5 },
  edge: { backgroundColor: Colors.white },
})
