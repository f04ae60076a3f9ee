import dayjs from 'dayjs'
import { StyleSheet, View } from 'react-native'
import calendar from '@/assets/img/task/calendar.png'
import { GradientSectionTitle } from '@/components/basic/GradientSectionTitle'
import { CalendarRangePicker } from '@/components/form/CalendarRangePicker'
import { Radio } from '@/components/form/Radio'
import type { PowerStationCleaningContent } from '@/services/endpoints/tasks.records'
import { PickedField } from '../form/PickedField'
import { TaskFormItem } from '../form/TaskFormItem'
import { TaskTextRow } from '../form/TaskTextRow'
import { cleaningMethods } from './cleaningMethods'
import { PhotoGroupEditor } from './PhotoGroupEditor'
import type { RecordSectionProps } from './ProcessorRecord'

/** When and how a station was cleaned. */
export function CleaningRecordSection({ value, onChange }: RecordSectionProps) {
  const { powerStationCleaningContent: record = {} } = value
  const { cleaningStartTime = '', cleaningEndTime = '' } = record
  const write = (field: keyof PowerStationCleaningContent) => (next: unknown) =>
    onChange(['powerStationCleaningContent', field], next)
  const writeDays = (cleanTime: [first: string, last: string]) => {
    write('cleaningStartTime')(cleanTime[0])
    write('cleaningEndTime')(cleanTime[1])
    write('cleanTime')(cleanTime)
  }
  return (
    <>
      <GradientSectionTitle label="清洗记录" customStyle={styles.title} />
      <TaskFormItem label="清洗时间">
        <CalendarRangePicker
          rangeValue={[cleaningStartTime, cleaningEndTime]}
          maxDate={dayjs().format('YYYY-MM-DD')}
          onConfirm={writeDays}
        >
          <View style={styles.days}>
            <PickedField
              label="清洗时间"
              value={cleaningStartTime || cleaningEndTime ? `${cleaningStartTime}~${cleaningEndTime}` : ''}
              placeholder="请选择清洗时间"
              icon={calendar}
            />
          </View>
        </CalendarRangePicker>
      </TaskFormItem>
      <TaskFormItem label="清洗方式">
        <View style={styles.choice}>
          <Radio
            options={cleaningMethods}
            val={record.cleaningMethod}
            onChange={write('cleaningMethod')}
            itemStyle={styles.option}
          />
        </View>
      </TaskFormItem>
      <TaskTextRow
        label="清洗进程记录"
        maxLength={300}
        value={record.cleaningProcessRecord}
        onChange={write('cleaningProcessRecord')}
      />
      <TaskTextRow label="问题记录" maxLength={300} value={record.problemRecord} onChange={write('problemRecord')} />
      <TaskFormItem label="清洗照片" contentStyle={styles.photos}>
        <PhotoGroupEditor
          value={record.cleaningGroupInfos}
          onChange={write('cleaningGroupInfos')}
          maxLength={1}
          typeText="清洗"
        />
      </TaskFormItem>
    </>
  )
}

const styles = StyleSheet.create({
  title: { marginTop: 8, marginBottom: 16 },
  days: { paddingHorizontal: 16 },
  choice: { paddingHorizontal: 16, paddingVertical: 5 },
  option: { marginRight: 24 },
  // Their groups have frames of their own, with buttons on them.
  photos: { borderWidth: 0, overflow: 'visible' },
})
