import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { Button } from '@/components/basic/Button'
import { Modal } from '@/components/dialog/Modal'
import { CloseButton } from '@/components/dialog/modal/CloseButton'
import { SHORT, useToast } from '@/components/dialog/useToast'
import { Input } from '@/components/form/Input'
import { Select } from '@/components/form/Select'
import { Text } from '@/components/text/Text'
import type { EnteredDevice } from '@/services/endpoints/tasks.records'
import { Colors, Dimension } from '@/theme'
import { useWorkspace } from '@/workspace/useWorkspace'
import { enterableTypes } from './deviceTypes'
import { newId } from './newId'
import { TaskFormItem } from './TaskFormItem'

const fields = [
  { key: 'deviceName', placeholder: '设备名称' },
  { key: 'manufacturerName', placeholder: '品牌' },
  { key: 'modelName', placeholder: '型号' },
  { key: 'deviceCode', placeholder: 'SN号' },
] as const

/** For a device that the platform does not know: its type first, then what stands on it. */
export function ManualDeviceAdder({ onAdd }: { onAdd: (device: EnteredDevice) => void }) {
  const toast = useToast()
  const { entersStorages } = useWorkspace().tasks
  const [isOpen, setIsOpen] = useState(false)
  // Outlives the dialog, so that nothing is typed twice.
  const [draft, setDraft] = useState<Partial<EnteredDevice>>({})

  const save = () => {
    const { deviceName, deviceType } = draft
    if (!deviceName || !deviceType) return toast('请输入设备名称', SHORT)
    onAdd({ ...draft, deviceName, deviceType, deviceId: newId() })
    setIsOpen(false)
    setDraft({})
  }

  return (
    <>
      <Select
        label="设备"
        options={entersStorages ? enterableTypes.all : enterableTypes.withoutStorages}
        onChange={(deviceType) => {
          setDraft({ ...draft, deviceType })
          setIsOpen(true)
        }}
        touchRender={() => (
          <View style={styles.add}>
            <Text style={styles.addText}>+ 新增</Text>
          </View>
        )}
      />
      <Modal visible={isOpen} style={styles.window} aria-label="请输入设备信息">
        <View style={styles.above} />
        <View style={styles.card}>
          <Text role="heading" style={styles.title}>
            请输入设备信息
          </Text>
          <CloseButton size={15} onPress={() => setIsOpen(false)} />
          <ScrollView keyboardShouldPersistTaps="handled" style={styles.fields}>
            {fields.map(({ key, placeholder }) => (
              <TaskFormItem key={key}>
                <Input
                  aria-label={placeholder}
                  placeholder={placeholder}
                  maxLength={50}
                  value={draft[key]}
                  onChange={(text) => setDraft((last) => ({ ...last, [key]: text }))}
                />
              </TaskFormItem>
            ))}
          </ScrollView>
          <View style={styles.buttons}>
            <Button
              type="primary"
              size="base"
              bgColor="#0A75EE19"
              textStyle={styles.cancel}
              style={styles.button}
              onPress={() => setIsOpen(false)}
            >
              取消
            </Button>
            <Button type="primary" size="base" style={styles.button} onPress={save}>
              保存
            </Button>
          </View>
        </View>
      </Modal>
    </>
  )
}

const styles = StyleSheet.create({
  add: {
    height: 40,
    marginTop: 8,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: Colors.blue,
    borderRadius: Dimension.radiusSmall,
  },
  addText: { fontSize: 14, lineHeight: 20, color: Colors.blue },
  window: { justifyContent: 'flex-start' },
  // Above a keyboard there is less room: first this gives way, then the fields scroll.
  above: { height: 100, minHeight: Dimension.statusBarHeight, flexShrink: 100 },
  card: {
    width: 311 * Dimension.widthRate,
    flexShrink: 1,
    padding: 16,
    borderRadius: Dimension.radiusBase,
    backgroundColor: Colors.white,
  },
  title: {
    marginBottom: 20,
    fontSize: 16,
    lineHeight: 22,
    fontWeight: 'bold',
    color: Colors.txtDark,
    textAlign: 'center',
  },
  fields: { flexGrow: 0, flexShrink: 1 },
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flex: 1, borderRadius: 8 },
  cancel: { color: Colors.blue },
})
