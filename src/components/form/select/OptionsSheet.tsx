import type { ReactNode } from 'react'
import { Image, Pressable, StyleSheet, View } from 'react-native'
import close from '@/assets/img/components/icon-close.png'
import { Sheet } from '@/components/dialog/modal/Sheet'
import { Text } from '@/components/text/Text'
import { Colors, Dimension } from '@/theme/index'

interface Props {
  visible: boolean
  title?: string
  onClose: () => void
  children: ReactNode
}

const stay = () => {}

/** A titled sheet for a list of options. Only its cross and a choice close it, not the back key. */
export function OptionsSheet({ visible, title, onClose, children }: Props) {
  return (
    <Sheet visible={visible} onClose={stay} style={styles.sheet} label={title}>
      <View style={styles.titleRow}>
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        <Pressable role="button" aria-label="关闭" style={styles.close} onPress={onClose}>
          <Image source={close} fadeDuration={0} style={styles.cross} />
        </Pressable>
      </View>
      <View style={styles.options}>{children}</View>
    </Sheet>
  )
}

const styles = StyleSheet.create({
  sheet: { paddingTop: 16, borderTopLeftRadius: 20, borderTopRightRadius: 20 },
  titleRow: { height: 48, justifyContent: 'center' },
  title: { fontSize: Dimension.fontMedium, fontWeight: 'bold', color: Colors.txtDark, textAlign: 'center' },
  close: { position: 'absolute', top: 0, right: 0, height: 48, paddingTop: 17, paddingRight: 20, paddingLeft: 80 },
  cross: { width: 15, height: 15 },
  options: { paddingTop: 6, paddingBottom: 10 },
})
