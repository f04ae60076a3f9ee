import { useState } from 'react'
import { FlatList, Image, StyleSheet, View } from 'react-native'
import inverter from '@/assets/img/device/icon-inverter.png'
import { Button } from '@/components/basic/Button'
import { CloseButton } from '@/components/dialog/modal/CloseButton'
import { ModalWindow } from '@/components/dialog/modal/ModalWindow'
import { Input } from '@/components/form/Input'
import { Text } from '@/components/text/Text'
import { Colors, Dimension } from '@/theme/index'
import type { CommandResult } from './CommandResultBanner'
import { type CommandOrder, commandLabels, useCommand } from './useCommand'

export interface ControlledDevice {
  /** The serial number. */
  code: string
  deviceName: string
}

interface Props {
  /** Empty while the window is closed. */
  order: CommandOrder | ''
  closeModal: () => void
  list: readonly ControlledDevice[]
  /** The devices were chosen among all of a station, whose page then shows what became of the command. */
  isStation?: boolean
  stationId?: string | number
  /** Hears what became of it otherwise. */
  handleMessage?: (result: CommandResult) => void
}

/** Asks for the password that a command to inverters needs, and sends it. What is on its way can't be called back. */
export function ControlCommandModal({ order, closeModal, list, isStation, stationId, handleMessage }: Props) {
  const [typed, setTyped] = useState('')
  const password = typed.trim()
  const close = () => {
    setTyped('')
    closeModal()
  }
  const [sending, send] = useCommand(isStation ? stationId : undefined, handleMessage)
  const confirm = async (command: CommandOrder) => {
    await send(command, password, list)
    close()
  }
  const cancel = sending ? undefined : close

  return (
    <ModalWindow visible={order !== ''} onRequestClose={cancel} aria-label="确认密码">
      {order !== '' && (
        <View style={styles.card}>
          <CloseButton size={14} onPress={cancel} />
          <Text role="heading" style={styles.title}>
            确认密码
          </Text>
          <Text style={styles.line}>
            <Text style={styles.star}>*</Text>
            该操作需要授权，请输入授权密码
          </Text>
          <Input
            type="password"
            aria-label="授权密码"
            placeholder="请输入密码"
            value={typed}
            onChange={setTyped}
            editable={!sending}
            style={styles.field}
            inputContentStyle={styles.fieldContent}
            inputStyle={styles.fieldText}
          />
          <Text style={styles.line}>
            以下发电设备即将执行<Text style={styles.order}>【{commandLabels[order]}】</Text>指令
          </Text>
          <FlatList
            data={list}
            keyExtractor={({ code }) => code}
            renderItem={({ item }) => <DeviceRow {...item} />}
            style={styles.list}
          />
          <View style={styles.buttons}>
            <Button
              size="base"
              bgColor="#EAF3FE"
              style={styles.button}
              textStyle={styles.cancel}
              disabled={sending}
              onPress={cancel}
            >
              取消
            </Button>
            <Button
              type="primary"
              size="base"
              style={styles.button}
              disabled={!password}
              loading={sending}
              onPress={() => confirm(order)}
            >
              确认
            </Button>
          </View>
        </View>
      )}
    </ModalWindow>
  )
}

const DeviceRow = ({ deviceName, code }: ControlledDevice) => (
  <View style={styles.device}>
    <Image source={inverter} style={styles.deviceIcon} />
    <View style={styles.deviceTexts}>
      <Text numberOfLines={1} style={styles.deviceName}>
        {deviceName}
      </Text>
      <Text numberOfLines={1} style={styles.deviceCode}>
        {code}
      </Text>
    </View>
  </View>
)

const styles = StyleSheet.create({
  card: {
    width: Dimension.deviceW - 64,
    maxHeight: Dimension.deviceH - 80,
    // Above a keyboard there is less room.
    flexShrink: 1,
    padding: 16,
    borderRadius: 8,
    backgroundColor: Colors.white,
  },
  title: { marginTop: 8, marginBottom: 16, fontSize: 16, lineHeight: 22, fontWeight: 'bold', textAlign: 'center' },
  line: { fontSize: 14, lineHeight: 20, color: Colors.txtDark },
  star: { color: Colors.red },
  field: {
    minHeight: 40,
    marginTop: 8,
    marginBottom: 16,
    paddingRight: 12,
    borderRadius: 4,
    backgroundColor: '#F7F8FA',
  },
  fieldContent: { paddingLeft: 12, backgroundColor: Colors.transparent },
  fieldText: { height: 40, backgroundColor: Colors.transparent },
  order: { color: Colors.blue },
  list: { flexGrow: 0, flexShrink: 1, minHeight: 70, maxHeight: 300, marginTop: 8 },
  device: { height: 58, flexDirection: 'row', alignItems: 'center', gap: 8 },
  deviceIcon: { width: 24, height: 24 },
  deviceTexts: { flex: 1 },
  deviceName: { fontSize: 14, lineHeight: 20, color: Colors.txtDark },
  deviceCode: { fontSize: 12, lineHeight: 18, color: Colors.txtDesc },
  buttons: { flexDirection: 'row', gap: 12, marginTop: 16 },
  button: { flex: 1, marginBottom: 0, borderWidth: 0, borderRadius: 20 },
  cancel: { color: Colors.blue },
})
