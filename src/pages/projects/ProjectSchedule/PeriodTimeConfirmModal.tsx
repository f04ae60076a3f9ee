import { Image, ScrollView, StyleSheet, View } from 'react-native'
import construction from '@/assets/img/project/build_blue.png'
import gridConnected from '@/assets/img/project/combined_blue.png'
import declare from '@/assets/img/project/declare_blue.png'
import deliver from '@/assets/img/project/delivery_blue.png'
import { Button } from '@/components/basic/Button'
import { Modal } from '@/components/dialog/Modal'
import { CloseButton } from '@/components/dialog/modal/CloseButton'
import { Text } from '@/components/text/Text'
import type { PeriodTime } from '@/services/endpoints/schedule.records'
import { Colors, Dimension } from '@/theme'
import { MISSING } from '@/utils/number'
import type { TimeType } from './useTimesPublication'

interface Props {
  visible: boolean
  timeList: readonly PeriodTime[]
  /** Stands before each date. */
  timeTitle: string
  timeType: TimeType
  publishing: boolean
  goBack: () => void
  onOk: () => void
}

const pictures = [declare, construction, gridConnected, deliver]

/** Shows the dates once more before they are published. */
export const PeriodTimeConfirmModal = ({ visible, timeList, timeTitle, timeType, publishing, goBack, onOk }: Props) => (
  <Modal visible={visible} onRequestClose={goBack}>
    <View style={styles.card}>
      <Text role="heading" style={styles.title}>
        项目完成时间
      </Text>
      <CloseButton size={15} top={6} onPress={goBack} />
      <ScrollView style={styles.list} contentContainerStyle={styles.periods}>
        {timeList.map(({ id, name, [timeType]: time }, index) => (
          <View key={id} style={styles.period}>
            <Image source={pictures[index]} fadeDuration={0} style={styles.picture} />
            <View style={styles.texts}>
              <Text style={styles.name}>{name}</Text>
              <Text style={styles.time}>{`${timeTitle}：${time || MISSING}`}</Text>
            </View>
          </View>
        ))}
      </ScrollView>
      <Button type="primary" size="base" style={styles.button} loading={publishing} onPress={onOk}>
        确认发布
      </Button>
    </View>
  </Modal>
)

const styles = StyleSheet.create({
  card: {
    width: Dimension.deviceW - 64,
    maxHeight: Dimension.deviceH - 100,
    padding: 20,
    borderRadius: 12,
    backgroundColor: Colors.white,
  },
  title: { fontSize: 16, lineHeight: 24, fontWeight: '600', color: Colors.txtDark, textAlign: 'center' },
  list: { flexGrow: 0, flexShrink: 1, marginVertical: 20 },
  periods: { gap: 20 },
  period: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  picture: { width: 40, height: 40 },
  texts: { flex: 1 },
  name: { fontSize: 16, lineHeight: 22, color: Colors.blue },
  button: { marginBottom: 0, borderRadius: Dimension.radiusBase },
  time: { marginTop: 2, fontSize: 14, lineHeight: 20, color: Colors.txtLight },
})
