import type { Dispatch, SetStateAction } from 'react'
import { StyleSheet, View } from 'react-native'
import { TaskImageUploader } from '@/components/task/TaskImageUploader'
import type { HeldFile } from '@/services/uploadFiles'
import { TaskTextRow } from './TaskTextRow'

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
    <TaskTextRow label={label} placeholder="请输入问题描述" value={text} onChange={onTextChange} editable={editable} />
    {editable || files.length > 0 ? (
      <View style={styles.pictures}>
        <TaskImageUploader files={files} setFiles={setFiles} maxLength={20} editable={editable} />
      </View>
    ) : null}
  </>
)

const styles = StyleSheet.create({ pictures: { marginBottom: 16 } })
