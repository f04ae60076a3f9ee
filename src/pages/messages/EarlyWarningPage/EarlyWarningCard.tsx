import { Image, StyleSheet, TouchableOpacity, View } from 'react-native'
import time from '@/assets/img/alarm/time.png'
import inverter from '@/assets/img/device/icon-inverter.png'
import { IconInfoRow } from '@/components/basic/IconInfoRow'
import { StatusTag } from '@/components/text/StatusTag'
import { Text } from '@/components/text/Text'
import { useNavigate } from '@/hooks/useNavigate'
import type { EarlyWarningRecord } from '@/services/endpoints/messages.records'
import { alarmListCardTagMap } from '@/utils/codes/alarm'
import { cardStyles } from '../cardStyles'

const grave = alarmListCardTagMap[0]

/** A station that makes too little of its sun; a press tells more. */
export function EarlyWarningCard({ data }: { data: EarlyWarningRecord }) {
  const navigate = useNavigate()
  const { warningId, stationName, warningTypeName, occurTime } = data
  return (
    <TouchableOpacity
      role="link"
      onPress={() => navigate('EarlyWarningDetail', { alarmId: warningId })}
      style={cardStyles.card}
    >
      <View style={cardStyles.heading}>
        <Image source={inverter} fadeDuration={0} style={styles.icon} />
        <Text numberOfLines={1} style={cardStyles.title}>
          {stationName}
        </Text>
        <StatusTag
          text={warningTypeName}
          color={grave?.textColor}
          backgroundColor={grave?.bgColor}
          borderColor="transparent"
          containStyle={styles.tag}
        />
      </View>
      <IconInfoRow source={time} title="发生时间：" content={occurTime} style={styles.fact} />
    </TouchableOpacity>
  )
}

const styles = StyleSheet.create({
  icon: { width: 20, height: 20, marginTop: 2, marginRight: 8 },
  tag: { flexShrink: 0, maxWidth: 140, marginLeft: 8 },
  fact: { marginTop: 12 },
})
