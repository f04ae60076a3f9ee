import { Image, StyleSheet, TouchableOpacity, View } from 'react-native'
import question from '@/assets/img/common/question.png'
import { Triangle } from '@/components/basic/Triangle'
import { Text } from '@/components/text/Text'
import { Colors } from '@/theme'
import { useBriefly } from './useBriefly'

const GROUND = 'rgba(0, 0, 0, 0.7)'

/** Says which stations are new. */
export function NewGridHelp() {
  const [visible, show] = useBriefly()
  return (
    <View>
      <TouchableOpacity role="button" aria-label="说明" onPress={show} style={styles.button}>
        <Image source={question} fadeDuration={0} style={styles.mark} />
      </TouchableOpacity>
      {visible && (
        <View style={styles.tip}>
          <View style={styles.arrow}>
            <Triangle color={GROUND} height={5} />
          </View>
          <View style={styles.bubble}>
            <Text style={styles.text}>近三个月新并网的电站</Text>
          </View>
        </View>
      )}
    </View>
  )
}

/** From the left edge of the tip to the middle of the mark. The tip ends before the card beside its own. */
const REACH = 78

const styles = StyleSheet.create({
  button: { alignItems: 'center', justifyContent: 'center', width: 23, height: 23, marginVertical: -2 },
  mark: { width: 12, height: 12 },
  tip: { position: 'absolute', top: 20, left: 12 - REACH, pointerEvents: 'none' },
  arrow: { marginLeft: REACH - 5 },
  bubble: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 175,
    height: 40,
    borderRadius: 6,
    backgroundColor: GROUND,
  },
  text: { fontSize: 14, lineHeight: 20, color: Colors.white },
})
