import { useState } from 'react'
import { Image, StyleSheet, TouchableOpacity } from 'react-native'
import Animated from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import checked from '@/assets/img/common/checked.png'
import unchecked from '@/assets/img/common/unchecked.png'
import { Button } from '@/components/basic/Button'
import { Modal } from '@/components/dialog/Modal'
import { CloseButton } from '@/components/dialog/modal/CloseButton'
import { rise } from '@/components/dialog/modal/rise'
import { Text } from '@/components/text/Text'
import { TavioKestleVersionIconMap } from '@/store/productAppIcons'
import type { TavioKestleVersion } from '@/store/productApps'
import type { EditionEntry } from '@/store/state'
import { Colors } from '@/theme'

interface SheetProps {
  apps: readonly EditionEntry[]
  current: TavioKestleVersion
  onClose: () => void
  onConfirm: (chosen: TavioKestleVersion) => void
}

export function ProductAppSheet({ visible, ...sheet }: SheetProps & { visible: boolean }) {
  return (
    <Modal visible={visible} maskClosable onRequestClose={sheet.onClose} style={styles.backdrop} aria-label="切换应用">
      <Sheet {...sheet} />
    </Modal>
  )
}

/** Lives as long as the window is open: a choice that was not confirmed is forgotten. */
function Sheet({ apps, current, onClose, onConfirm }: SheetProps) {
  const [chosen, setChosen] = useState(current)
  const { bottom } = useSafeAreaInsets()
  return (
    <Animated.View entering={rise} style={[styles.sheet, { paddingBottom: bottom + 16 }]}>
      <Text role="heading" style={styles.title}>
        切换应用
      </Text>
      <CloseButton size={14} onPress={onClose} />
      {apps.map(({ value, label }) => {
        const active = value === chosen
        return (
          <TouchableOpacity
            key={value}
            role="radio"
            aria-checked={active}
            activeOpacity={0.7}
            onPress={() => setChosen(value)}
            style={[styles.app, active && styles.active]}
          >
            <Image source={TavioKestleVersionIconMap[value]} style={styles.picture} />
            <Text style={styles.label}>{label}</Text>
            <Image source={active ? checked : unchecked} style={styles.mark} />
          </TouchableOpacity>
        )
      })}
      <Button type="primary" size="base" style={styles.confirm} onPress={() => onConfirm(chosen)}>
        确定
      </Button>
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  backdrop: { justifyContent: 'flex-end' },
  sheet: {
    width: '100%',
    paddingHorizontal: 16,
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
    backgroundColor: Colors.white,
  },
  title: {
    marginVertical: 14,
    fontSize: 16,
    lineHeight: 22,
    fontWeight: 'bold',
    color: Colors.txtDark,
    textAlign: 'center',
  },
  app: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 60,
    marginBottom: 12,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: Colors.borderLight,
    borderRadius: 8,
  },
  active: { borderColor: Colors.blue, backgroundColor: Colors.noticeBgc },
  picture: { width: 44, height: 44 },
  label: { flex: 1, marginHorizontal: 12, fontSize: 14, lineHeight: 20, color: Colors.txtDark },
  mark: { width: 18, height: 18 },
  confirm: { marginTop: 8, marginBottom: 0, borderRadius: 8 },
})
