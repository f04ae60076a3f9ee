import { Image, StyleSheet, View } from 'react-native'
import configuring from '@/assets/img/series-info/icon-config.png'
import done from '@/assets/img/series-info/icon-done.png'
import { ModalWindow } from '@/components/dialog/modal/ModalWindow'
import { Text } from '@/components/text/Text'
import { Colors } from '@/theme'

/** How far the platform is; nothing once the user has seen that it is done. */
export type Progress = 'running' | 'done'

/** Covers the page while the platform finds out which strings are connected. */
export const SmartConfigProgress = ({ progress }: { progress?: Progress }) => (
  <ModalWindow visible={progress !== undefined} aria-label="智能配置">
    <View role="status" style={styles.box}>
      <Image
        source={progress === 'done' ? done : configuring}
        resizeMode="contain"
        fadeDuration={0}
        style={progress === 'done' ? styles.done : styles.running}
      />
      <Text style={styles.text}>{progress === 'done' ? '配置成功' : '正在智能计算与配置中…'}</Text>
    </View>
  </ModalWindow>
)

const styles = StyleSheet.create({
  box: {
    width: 140,
    height: 140,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: '#000000BF',
  },
  running: { width: 450 / 17, height: 30 },
  done: { width: 30, height: 18 },
  text: { fontSize: 15, lineHeight: 21, color: Colors.white, textAlign: 'center' },
})
