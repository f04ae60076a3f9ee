import { Image, Pressable, StyleSheet, View } from 'react-native'
import close from '@/assets/img/media/close.png'
import { Colors, touchRoom } from '@/theme/index'

/** A round button that hangs under a window on a thin line. */
export function CloseBelow({ onPress }: { onPress(): void }) {
  return (
    <View style={styles.column}>
      <View style={styles.line} />
      <Pressable role="button" aria-label="关闭" style={touchRoom(5)} onPress={onPress}>
        <View style={styles.button}>
          <Image source={close} style={styles.icon} />
        </View>
      </Pressable>
    </View>
  )
}

const styles = StyleSheet.create({
  column: { alignItems: 'center' },
  line: { width: 1, height: 28, backgroundColor: Colors.white },
  button: {
    width: 35,
    height: 35,
    borderRadius: 18,
    borderWidth: 1,
    borderColor: Colors.white,
    alignItems: 'center',
    justifyContent: 'center',
  },
  icon: { width: 16, height: 16, tintColor: Colors.white },
})
