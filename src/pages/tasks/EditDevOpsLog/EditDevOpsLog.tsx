import dayjs from 'dayjs'
import { useState } from 'react'
import { KeyboardAvoidingView, ScrollView, StyleSheet, View } from 'react-native'
import calendar from '@/assets/img/task/calendar.png'
import { ConfirmModel } from '@/components/dialog/ConfirmModel'
import { Modal } from '@/components/dialog/Modal'
import { RadioSelectModal } from '@/components/dialog/RadioSelectModal'
import { LONG, useToast } from '@/components/dialog/useToast'
import { AutoComplete } from '@/components/form/AutoComplete'
import { CalendarRangePicker } from '@/components/form/CalendarRangePicker'
import { CountedTextArea } from '@/components/form/CountedTextArea'
import { LabeledFormItem } from '@/components/form/LabeledFormItem'
import { Radio } from '@/components/form/Radio'
import { PictureTiles, usePictures } from '@/components/media/PictureTiles'
import { FootBar, FootButton } from '@/components/page/FootBar'
import { getDefaultHeaderHeight } from '@/components/page/getDefaultHeaderHeight'
import { PageContainer } from '@/components/page/PageContainer'
import { useEvent } from '@/hooks/useEvent'
import { useGoBack } from '@/hooks/useGoBack'
import { useHardwareBackEffect } from '@/hooks/useHardwareBackEffect'
import { useLoad } from '@/hooks/useLoad'
import { useParams } from '@/hooks/useParams'
import type { HeldFile } from '@/services/uploadFiles'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { Colors } from '@/theme'
import { entriesOf } from '@/utils/entriesOf'
import type { DevOpsLogParams } from '../DevOpsLog/DevOpsLog'
import { PickedField } from '../form/PickedField'
import { deviceTypes, isRoutine } from '../logs/logTypes'
import { DeviceSelectModal } from './DeviceSelectModal'
import type { LogForm } from './logForm'
import { useLogSave } from './useLogSave'

export interface EditDevOpsLogParams extends Partial<LogForm>, DevOpsLogParams {
  type: 'add' | 'edit'
  id?: string | number
  /** The stored pictures, as far as they could be loaded, … */
  images?: readonly HeldFile[]
  /** … and the keys of them all. */
  pictureKeyList?: readonly string[]
}

const PICTURES = 9

const yesOrNo = [
  { label: '是', value: true },
  { label: '否', value: false },
]

const required = (message = '此项必填') => [{ required: true, message }]
const rules = required()

/** Writes a record of some work, or changes one. */
export default function EditDevOpsLog() {
  const params = useParams<'EditDevOpsLog'>()
  const { type, images = [], pictureKeyList = [] } = params
  const isNew = type === 'add'
  const hasDevices = Boolean(params.deviceSimpleInfoList?.length)
  const today = dayjs().format('YYYY-MM-DD')
  const toast = useToast()
  const { saving, saved, save } = useLogSave()
  const pictures = usePictures(images)
  const types = useTypes(hasDevices)
  const [, findStations] = useRequest(useApi().devOpsLog.getSceneMaintainStations)
  const [isChoosingType, setIsChoosingType] = useState(false)
  const [isChoosingDevices, setIsChoosingDevices] = useState(false)
  // Until then nobody is told what he has not come to yet.
  const [isChecked, setIsChecked] = useState(false)
  const [form, setForm] = useState<LogForm>(() => ({
    stationId: params.stationId,
    stationName: params.stationName,
    maintainType: params.maintainType,
    startDate: params.startDate || today,
    endDate: params.endDate || today,
    deviceSimpleInfoList: hasDevices ? params.deviceSimpleInfoList : undefined,
    maintainDesc: params.maintainDesc,
    resolved: params.resolved ?? false,
    resolvedDesc: params.resolvedDesc,
  }))
  const change = (part: Partial<LogForm>) => setForm((last) => ({ ...last, ...part }))
  const shown = (value: unknown) => (isChecked ? (value ?? null) : value)

  const { stationId, stationName, maintainType, startDate, endDate, deviceSimpleInfoList, resolved } = form
  const routine = isRoutine(maintainType)
  const devices = deviceSimpleInfoList?.map(({ name }) => name).join(';')
  const typeName = types.options.find(({ value }) => value === maintainType)?.name

  const chooseDevices = () => {
    if (stationId === undefined) toast('请选择电站', LONG)
    else setIsChoosingDevices(true)
  }

  const { leave, question } = useExit(saved)
  return (
    <PageContainer
      title={`${isNew ? '新增' : '修改'}运维记录`}
      backgroundColor={Colors.white}
      safeAreaShown
      onBack={leave}
    >
      <KeyboardAvoidingView style={styles.page} behavior="padding" keyboardVerticalOffset={getDefaultHeaderHeight()}>
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.form}>
          <LabeledFormItem label="电站" value={shown(stationName)} rules={required('此电站不存在')}>
            <AutoComplete
              label="电站"
              aria-label="电站"
              hideLabel
              inputContentStyle={styles.found}
              hideBottomLine
              hideEmptyPageAddButton
              placeholder="请输入电站名称"
              value={stationName}
              editable={params.stationName ? false : undefined}
              fetch={findStations}
              transform={{ search: (name) => ({ name }), item: (station: FoundStation) => station }}
              onChange={({ id, code, name }) =>
                change({ stationId: id, stationCode: code, stationName: name, deviceSimpleInfoList: undefined })
              }
            />
          </LabeledFormItem>
          <LabeledFormItem label="任务类型" value={shown(maintainType)} rules={rules}>
            <PickedField
              label="任务类型"
              value={typeName}
              placeholder="请选择任务类型"
              locked={!isNew}
              onPress={() => {
                types.reload()
                setIsChoosingType(true)
              }}
            />
          </LabeledFormItem>
          <LabeledFormItem label={routine ? '运维日期' : '发生日期'} value={startDate} rules={rules}>
            {routine ? (
              <CalendarRangePicker
                rangeValue={[startDate, endDate]}
                maxDate={today}
                onConfirm={([first, last]) => change({ startDate: first, endDate: last })}
              >
                <DateField value={`${startDate}~${endDate}`} />
              </CalendarRangePicker>
            ) : (
              <CalendarRangePicker
                singlePicker
                rangeValue={startDate}
                maxDate={today}
                onConfirm={(day) => change({ startDate: day })}
              >
                <DateField value={startDate} />
              </CalendarRangePicker>
            )}
          </LabeledFormItem>
          {!routine && (
            <LabeledFormItem label="设备" value={shown(deviceSimpleInfoList)} rules={rules}>
              <PickedField
                label="设备"
                value={devices}
                placeholder="请选择设备"
                locked={isNew && hasDevices}
                onPress={chooseDevices}
              />
            </LabeledFormItem>
          )}
          <LongText
            label={routine ? '具体描述' : '问题描述'}
            placeholder="请输入问题描述"
            value={form.maintainDesc}
            isChecked={isChecked}
            onChange={(maintainDesc) => change({ maintainDesc })}
          />
          {!routine && (
            <LabeledFormItem label="是否解决" wrapperCol={{ span: 18 }} value={resolved} rules={rules}>
              <View>
                <Radio
                  itemStyle={styles.option}
                  options={yesOrNo}
                  val={resolved}
                  onChange={(isSolved) =>
                    change(isSolved ? { resolved: true } : { resolved: false, endDate: today, resolvedDesc: undefined })
                  }
                />
              </View>
            </LabeledFormItem>
          )}
          {!routine && resolved && (
            <>
              <LabeledFormItem label="解决日期" value={endDate} rules={rules}>
                <CalendarRangePicker
                  singlePicker
                  rangeValue={endDate}
                  maxDate={today}
                  onConfirm={(day) => change({ endDate: day })}
                >
                  <DateField value={endDate} />
                </CalendarRangePicker>
              </LabeledFormItem>
              <LongText
                label="解决详情"
                placeholder="请输入解决详情"
                value={form.resolvedDesc}
                isChecked={isChecked}
                onChange={(resolvedDesc) => change({ resolvedDesc })}
              />
            </>
          )}
          <LabeledFormItem label="图片" wrapperCol={{ span: 24 }} showBottomLine={false}>
            <PictureTiles
              {...pictures}
              // Those that could not be loaded are still there.
              limit={PICTURES - pictureKeyList.length + images.length}
              size={100}
              gap={8}
              removal="preview"
            />
          </LabeledFormItem>
        </ScrollView>
        <FootBar>
          <FootButton
            type="primary"
            loading={saving || pictures.preparing > 0}
            onPress={() => {
              setIsChecked(true)
              void save(form, pictures.files)
            }}
          >
            提交
          </FootButton>
        </FootBar>
      </KeyboardAvoidingView>
      <RadioSelectModal
        visible={isChoosingType}
        title="任务类型"
        options={types.options}
        value={maintainType}
        onChange={(chosen) => change({ maintainType: chosen })}
        onClose={() => setIsChoosingType(false)}
        scrollStyle={styles.types}
      />
      {isChoosingDevices && stationId !== undefined && (
        <DeviceSelectModal
          stationId={stationId}
          devices={deviceSimpleInfoList ?? []}
          onConfirm={(chosen) => {
            change({ deviceSimpleInfoList: chosen })
            setIsChoosingDevices(false)
          }}
          onClose={() => setIsChoosingDevices(false)}
        />
      )}
      {question}
    </PageContainer>
  )
}

interface FoundStation {
  id: string | number
  code: string
  name: string
}

/** The types that a record can have; asked for again with each look at them until they have come. */
function useTypes(isOfDevice: boolean) {
  const toast = useToast()
  const [{ data }, load] = useLoad(useApi().devOpsLog.getSceneMaintainType, {}, (reason) => toast(reason, LONG))
  const options = entriesOf(data?.data?.dataList)
    .map(({ name, value }) => ({ name, value: Number(value) }))
    .filter(({ value }) => !isOfDevice || deviceTypes.includes(value))
  return { options, reload: () => void (data ? undefined : load()) }
}

/** Who wants to leave is asked first, unless all is saved. */
function useExit(saved: boolean) {
  const goBack = useGoBack()
  const [isAsking, setIsAsking] = useState(false)
  const leave = useEvent(() => {
    if (saved) goBack()
    else setIsAsking(true)
    return true
  })
  useHardwareBackEffect(leave)
  const question = (
    <Modal visible={isAsking} aria-label="提示">
      <ConfirmModel
        title="提示"
        message="是否确认退出?"
        cancelText="取消"
        goBack={() => setIsAsking(false)}
        continueText="确定"
        onContinue={() => {
          setIsAsking(false)
          goBack()
        }}
      />
    </Modal>
  )
  return { leave, question }
}

const DateField = ({ value }: { value: string }) => (
  <PickedField label="日期" value={value} placeholder="请选择日期" icon={calendar} />
)

interface LongTextProps {
  label: string
  placeholder: string
  value?: string
  isChecked: boolean
  onChange: (text: string) => void
}

const LongText = ({ label, placeholder, value, isChecked, onChange }: LongTextProps) => (
  <LabeledFormItem label={label} wrapperCol={{ span: 24 }} value={isChecked ? (value ?? '') : value} rules={rules}>
    <CountedTextArea
      aria-label={label}
      placeholder={placeholder}
      maxLength={100}
      value={value}
      onChangeText={onChange}
    />
  </LabeledFormItem>
)

const styles = StyleSheet.create({
  page: { flex: 1 },
  form: { paddingTop: 8, paddingHorizontal: 16, paddingBottom: 30 },
  found: { paddingLeft: 0 },
  option: { marginRight: 24 },
  types: { height: 250 },
})
