import { Image, StyleSheet, View, type ViewProps } from 'react-native'
import checkedCircle from '@/assets/img/project/checked_circle.png'
import circle from '@/assets/img/project/circle.png'
import handover from '@/assets/img/project/handover.png'
import handoverLight from '@/assets/img/project/handover-light.png'
import milestone from '@/assets/img/project/milestone.png'
import milestoneLight from '@/assets/img/project/milestone-light.png'
import { Text } from '@/components/text/Text'
import type { MilestoneItem } from '@/services/endpoints/projects.records'
import { Colors } from '@/theme'

const DELIVERY = '成功交付'

interface Props extends Pick<ViewProps, 'onLayout'> {
  matter: MilestoneItem
  /** The last matter of the project is done. */
  isOver: boolean
}

/** Stands on the line of the project: large for a milestone, in words for the delivery that is still to come. */
export function MatterMark({ matter: { name, subMatterTime, isMilepost }, isOver, onLayout }: Props) {
  if (!subMatterTime && name === DELIVERY)
    return (
      <View onLayout={onLayout} style={styles.delivery}>
        <Image source={isOver ? handover : handoverLight} style={styles.handover} />
        <Text style={[styles.deliveryText, isOver && styles.over]}>{DELIVERY}</Text>
      </View>
    )
  const [large, small] = subMatterTime ? [milestone, checkedCircle] : [milestoneLight, circle]
  return (
    <View onLayout={onLayout} style={styles.mark}>
      <Image source={isMilepost ? large : small} fadeDuration={0} />
    </View>
  )
}

const styles = StyleSheet.create({
  mark: { marginTop: 10 },
  // Below the box beside it, into whose half the words reach.
  delivery: {
    width: 110,
    marginTop: 58,
    marginHorizontal: -40,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
  },
  handover: { width: 15, height: 15 },
  deliveryText: { fontSize: 16, fontWeight: '600', color: Colors.opacityBlue },
  over: { color: Colors.primary },
})
