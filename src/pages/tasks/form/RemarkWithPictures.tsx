import type { Dispatch, SetStateAction } from 'react'
import { StyleSheet, View } from 'react-native'
import { CountedTextArea } from '@/components/form/CountedTextArea'
import { TaskImageUploader } from '@/components/task/TaskImageUploader'
import type { HeldFile } from '@/services/uploadFiles'
import { Colors } from '@/theme'
import { TaskFormItem } from './TaskFormItem'

interface Props {
  label: string
  text?: string
  onTextChange: (text: string) => void
  files: readonly HeldFile[]
  setFiles: Dispatch<SetStateAction<readonly HeldFile[]>>
  editable?: boolean
}

/** What somebody has to say of a task, and shows of it. */
export const RemarkWithPictures = ({ label, text, onTextChange, files, setFiles, editable = true }: Props) => (
  <>
    <TaskFormItem label={label}>
      <CountedTextArea
        aria-label={label}
        placeholder="请输入问题描述"
        maxLength={200}
        value={text ?? ''}
        onChangeText={onTextChange}
        editable={editable}
        containerStyle={[styles.text, editable && styles.open]}
      />
    </TaskFormItem>
    {editable || files.length > 0 ? (
      <View style={styles.pictures}>
        <TaskImageUploader files={files} setFiles={setFiles} maxLength={20} editable={editable} />
      </View>
    ) : null}
  </>
)

const styles = StyleSheet.create({
  text: { marginBottom: 0, paddingHorizontal: 16 },
  open: { backgroundColor: Colors.white },
  pictures: { marginBottom: 16 },
})
