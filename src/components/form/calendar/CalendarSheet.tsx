import type { ReactNode } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { Button } from '@/components/basic/Button'
import { TitleModal } from '@/components/dialog/TitleModal'
import { Text } from '@/components/text/Text'
import { Dimension } from '@/theme/index'

interface Props {
  trigger: ReactNode
  visible: boolean
  onShow: (visible: boolean) => void
  /** The chosen ends, shown under the calendar; left out where one date is chosen. */
  range?: readonly [first: string, last: string]
  confirmDisabled?: boolean
  onConfirm: () => void
  /** The calendar: it fills `CALENDAR_HEIGHT`. */
  children: ReactNode
}

/** A trigger, and the high sheet with a calendar that it shows. */
export function CalendarSheet({ trigger, visible, onShow, range, confirmDisabled, onConfirm, children }: Props) {
  return (
    <>
      <Pressable role="button" onPress={() => onShow(!visible)}>
        {trigger}
      </Pressable>
      <TitleModal visible={visible} title="日期选择" onClose={() => onShow(false)} modalStyle={styles.sheet}>
        <View style={styles.calendar}>{children}</View>
        <View style={styles.footer}>
          {range && (
            <View style={styles.range}>
              <Text style={styles.date}>{`开始：${range[0]}`}</Text>
              <Text style={styles.date}>{`结束：${range[1]}`}</Text>
            </View>
          )}
          <Button type="primary" disabled={confirmDisabled} style={styles.confirm} onPress={onConfirm}>
            确认
          </Button>
        </View>
      </TitleModal>
    </>
  )
}

const height = Dimension.deviceH * 0.85

export const CALENDAR_HEIGHT = height - 200

const styles = StyleSheet.create({
  // Grows by the room that a phone needs at its lower edge.
  sheet: { minHeight: height, maxHeight: Dimension.deviceH },
  calendar: { height: CALENDAR_HEIGHT },
  footer: { height: 120, justifyContent: 'center', paddingHorizontal: 16 },
  range: { flexDirection: 'row', justifyContent: 'space-between', marginBottom: 12 },
  date: { fontSize: 14, color: '#333' },
  confirm: { marginBottom: 0, borderRadius: Dimension.radiusBase },
})
