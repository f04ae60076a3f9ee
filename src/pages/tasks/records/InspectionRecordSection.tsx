import { memo, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { GradientSectionTitle } from '@/components/basic/GradientSectionTitle'
import { Radio } from '@/components/form/Radio'
import { TaskImageUploader } from '@/components/task/TaskImageUploader'
import { useEvent } from '@/hooks/useEvent'
import type { InspectionItemRecord } from '@/services/endpoints/tasks.records'
import type { HeldFile } from '@/services/uploadFiles'
import { TaskFormItem } from '../form/TaskFormItem'
import { TaskTextRow } from '../form/TaskTextRow'
import { changedFiles } from './changedFiles'
import { InspectionTabs } from './InspectionTabs'
import { findingAt, type InspectionItem, inspectionStatuses, itemsOf } from './inspectionItems'
import type { RecordSectionProps } from './ProcessorRecord'

/** What an inspection has found, item by item. */
export function InspectionRecordSection({ value, onChange }: RecordSectionProps) {
  const [selected, select] = useState('10')
  const write = useEvent(onChange)
  const records = value.regularInspectionContent?.inspectionRecords
  return (
    <>
      <GradientSectionTitle label="巡检记录" customStyle={styles.title} />
      <View style={styles.tabs}>
        <InspectionTabs task={value} selected={selected} onSelect={select} />
      </View>
      {itemsOf(value).map((item) => (
        // All are there: the platform expects an entry for each, also for those that nobody has opened.
        <View key={item.key} style={item.key !== selected && styles.hidden}>
          <ItemForm item={item} record={records?.[item.key]} onChange={write} />
        </View>
      ))}
      <GradientSectionTitle label="巡检评估" customStyle={styles.title} />
      <TaskTextRow
        label="巡检评估"
        hidesLabel
        value={value.regularInspectionContent?.evaluation}
        onChange={(evaluation) => onChange(['regularInspectionContent', 'evaluation'], evaluation)}
      />
    </>
  )
}

interface ItemFormProps {
  item: InspectionItem
  record?: InspectionItemRecord<HeldFile>
  onChange: RecordSectionProps['onChange']
}

/** It rests while something else in the form is written. */
const ItemForm = memo(({ item, record, onChange }: ItemFormProps) => {
  const write = (field: keyof InspectionItemRecord) => (next: unknown) =>
    onChange(['regularInspectionContent', 'inspectionRecords', item.key, field], next)
  return (
    <>
      <TaskFormItem label={findingAt(item)}>
        <View style={styles.choice}>
          <Radio
            options={inspectionStatuses}
            val={record?.status}
            onChange={write('status')}
            itemStyle={styles.option}
          />
        </View>
      </TaskFormItem>
      <TaskTextRow label="异常说明" value={record?.description} onChange={write('description')} />
      <View style={styles.pictures}>
        <TaskImageUploader
          files={record?.fileList ?? []}
          setFiles={(files) => write('fileList')(changedFiles(files))}
          maxLength={10}
          showBorder={false}
        />
      </View>
    </>
  )
})

const styles = StyleSheet.create({
  title: { marginTop: 8, marginBottom: 16 },
  tabs: { marginBottom: 16 },
  hidden: { display: 'none' },
  choice: { paddingHorizontal: 16, paddingVertical: 5 },
  option: { marginRight: 32 },
  pictures: { marginTop: -10, marginBottom: 16 },
})
