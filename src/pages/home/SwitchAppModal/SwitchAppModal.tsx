import { useState } from 'react'
import { Image, type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useDispatch, useSelector } from 'react-redux'
import triangle from '@/assets/img/common/triangle-white.png'
import { Text } from '@/components/text/Text'
import { updateCurrentTavioKestleVersion, updatePermissionList } from '@/store/actions'
import { TavioKestleVersionTopIconMap } from '@/store/productAppIcons'
import { permissionListOf, type TavioKestleVersion, TavioKestleVersionLabelMap } from '@/store/productApps'
import type { StoreState } from '@/store/stores'
import { Colors, touchRoom } from '@/theme'
import { ProductAppSheet } from './ProductAppSheet'

/** Names the product app on a home; whoever has several can change it here. */
export function SwitchAppModal({ style }: { style?: StyleProp<ViewStyle> }) {
  const dispatch = useDispatch()
  const editions = useSelector((state: StoreState) => state.tavioKestleVersion)
  const [open, setOpen] = useState(false)
  const { top } = useSafeAreaInsets()
  if (!editions || editions.all.length < 2) return null
  const { current, all, allPermissions } = editions

  const change = (chosen: TavioKestleVersion) => {
    dispatch(updateCurrentTavioKestleVersion(chosen))
    dispatch(updatePermissionList(allPermissions[permissionListOf[chosen]] ?? []))
    setOpen(false)
  }

  return (
    <>
      <TouchableOpacity
        role="button"
        aria-label={`切换应用，当前${TavioKestleVersionLabelMap[current]}`}
        onPress={() => setOpen(true)}
        style={[styles.trigger, { top: top + 8 }, style]}
      >
        <Image source={TavioKestleVersionTopIconMap[current]} style={styles.icon} />
        <Text style={styles.label}>{TavioKestleVersionLabelMap[current]}</Text>
        <Image source={triangle} style={styles.triangle} />
      </TouchableOpacity>
      <ProductAppSheet visible={open} apps={all} current={current} onClose={() => setOpen(false)} onConfirm={change} />
    </>
  )
}

const styles = StyleSheet.create({
  // Over the head of the home, which leaves room for it.
  trigger: {
    ...touchRoom(10),
    position: 'absolute',
    left: 16,
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'center',
  },
  icon: { width: 18, height: 18 },
  label: { marginHorizontal: 6, fontSize: 14, lineHeight: 20, color: Colors.white },
  triangle: { width: 8, height: 5 },
})
