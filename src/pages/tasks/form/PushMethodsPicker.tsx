import { useMemo, useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { Button } from '@/components/basic/Button'
import { TitleModal } from '@/components/dialog/TitleModal'
import { FilterItems } from '@/components/form/FilterItems'
import { Text } from '@/components/text/Text'
import { Colors } from '@/theme'
import { TaskFormItem } from './TaskFormItem'
import { PushMethodsOptions } from './taskCodes'
import type { SetTaskForm, TaskFormState } from './taskForm'

interface Props {
  resultData: TaskFormState
  setResultData: SetTaskForm
  editable?: boolean
}

/** How the processor hears of the task. Each tap counts at once. */
export function PushMethodsPicker({ resultData, setResultData, editable = true }: Props) {
  const [isOpen, setIsOpen] = useState(false)
  const { initiatePushMethods: methods } = resultData
  const chips = useMemo(
    () => PushMethodsOptions.map((option) => ({ ...option, selected: methods.includes(option.key) })),
    [methods],
  )
  const names = methods.map((method) => PushMethodsOptions.find(({ key }) => key === method)?.value ?? '').join('、')

  return (
    <TaskFormItem label="推送方式" required needArrow={editable}>
      <Pressable
        role="button"
        aria-label={`推送方式 ${names}`}
        disabled={!editable}
        onPress={() => setIsOpen(true)}
        style={styles.field}
      >
        <Text numberOfLines={1} style={[styles.text, !editable && styles.locked]}>
          {names}
        </Text>
      </Pressable>
      <TitleModal visible={isOpen} title="请选择推送方式" isSafeArea maskClosable onClose={() => setIsOpen(false)}>
        <View style={styles.sheet}>
          <FilterItems
            filterArr={chips}
            onPress={(changed) =>
              setResultData((form) => ({
                ...form,
                initiatePushMethods: changed.filter(({ selected }) => selected).map(({ key }) => String(key)),
              }))
            }
          />
          <Button type="primary" style={styles.done} onPress={() => setIsOpen(false)}>
            确定
          </Button>
        </View>
      </TitleModal>
    </TaskFormItem>
  )
}

const styles = StyleSheet.create({
  field: { height: 50, justifyContent: 'center', paddingLeft: 16, paddingRight: 32 },
  text: { fontSize: 14, lineHeight: 20, color: Colors.txtDark },
  locked: { color: Colors.txtDesc },
  sheet: { paddingHorizontal: 16 },
  done: { marginTop: 24, borderRadius: 8 },
})
