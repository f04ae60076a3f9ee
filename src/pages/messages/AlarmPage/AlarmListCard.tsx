import { useState } from 'react'
import { Image, StyleSheet, TouchableOpacity, View } from 'react-native'
import inverter from '@/assets/img/device/icon-inverter.png'
import { AlarmLevelTag } from '@/components/alarm/AlarmLevelTag'
import { IconInfoRow } from '@/components/basic/IconInfoRow'
import { taskOfAlarm } from '@/components/task/editorParams'
import { Text } from '@/components/text/Text'
import { useNavigate } from '@/hooks/useNavigate'
import type { AlarmRecord } from '@/services/endpoints/messages.records'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { checkPermission } from '@/store/checkPermission'
import { Colors } from '@/theme'
import { useWorkspace } from '@/workspace/useWorkspace'
import type { AlarmTab } from './alarmQuery'
import { alarmRules } from './alarmRules'
import { RelieveModal } from './RelieveModal'
import { useRelief } from './useRelief'

interface Props {
  data: AlarmRecord
  activeTab: AlarmTab
  /** The alarm is over. */
  refreshList?: () => void
}

/** An alarm: a press tells more of it. One that is not relieved can be, or become a task. */
export function AlarmListCard({ data, activeTab, refreshList }: Props) {
  const navigate = useNavigate()
  const { facts, hasIcon } = alarmRules[useWorkspace().id]
  return (
    <View style={styles.card}>
      <TouchableOpacity role="link" onPress={() => navigate('AlarmDetail', { alarmId: data.alarmId })}>
        <View style={styles.titleRow}>
          {hasIcon && <Image source={inverter} fadeDuration={0} style={styles.icon} />}
          <Text numberOfLines={2} style={styles.title}>
            {data.stationName}
          </Text>
          <AlarmLevelTag level={data.alarmLevel} />
        </View>
        {facts.map(({ icon, title, value, isRed, lines }) => (
          <IconInfoRow
            key={title}
            source={icon}
            title={title}
            content={value(data)}
            numberOfLines={lines}
            contentStyle={isRed && styles.red}
            style={styles.row}
          />
        ))}
      </TouchableOpacity>
      {activeTab === 'false' && <AlarmButtons data={data} refreshList={refreshList} />}
    </View>
  )
}

function AlarmButtons({ data, refreshList }: Omit<Props, 'activeTab'>) {
  const navigate = useNavigate()
  const { placeOf, permissions } = alarmRules[useWorkspace().id]
  const [asking, setAsking] = useState(false)
  const [, sendRelief] = useRequest(useApi().alarmStatic.relieve)
  const { alarmId, alarmLevel, toDoFlag, stationName, deviceName, title } = data
  const relieve = useRelief([alarmId], ({ length }) => {
    if (length === 0) return
    setAsking(false)
    refreshList?.()
  })
  const mayTransfer = !toDoFlag && (!permissions.todo || checkPermission(permissions.todo))
  return (
    <View style={styles.buttons}>
      {mayTransfer && (
        <TouchableOpacity
          role="button"
          onPress={() => navigate('TodoEditor', taskOfAlarm({ ...placeOf(data), alarmId, level: alarmLevel }))}
          style={[styles.button, { borderColor: Colors.blue }]}
        >
          <Text style={[styles.label, { color: Colors.blue }]}>转为待办</Text>
        </TouchableOpacity>
      )}
      <TouchableOpacity
        role="button"
        onPress={() => setAsking(true)}
        style={[styles.button, { borderColor: Colors.red }]}
      >
        <Text style={[styles.label, styles.red]}>解除告警</Text>
      </TouchableOpacity>
      <RelieveModal
        visible={asking}
        question="是否确定解除告警？"
        subject={[stationName, deviceName, title].filter(Boolean).join(' ')}
        onClose={() => setAsking(false)}
        onRelieve={(remark) => relieve(() => sendRelief({ alarmId, remark }))}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  card: { flex: 1 },
  titleRow: { flexDirection: 'row', alignItems: 'flex-start', gap: 8 },
  icon: { width: 20, height: 20 },
  title: { flex: 1, fontSize: 14, lineHeight: 20, fontWeight: 'bold', color: Colors.txtDark },
  row: { marginTop: 10 },
  red: { color: Colors.red },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', gap: 12, marginTop: 18 },
  button: {
    minWidth: 76,
    height: 29,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 6,
    borderWidth: 1,
    borderRadius: 2,
  },
  label: { fontSize: 14, lineHeight: 20 },
})
