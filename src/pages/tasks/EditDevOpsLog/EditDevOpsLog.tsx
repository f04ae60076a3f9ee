import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { ConfirmModel } from '@/components/dialog/ConfirmModel'
import { Modal } from '@/components/dialog/Modal'
import { AutoComplete } from '@/components/form/AutoComplete'
import { LabeledFormItem } from '@/components/form/LabeledFormItem'
import { Radio } from '@/components/form/Radio'
import { PictureTiles, usePictures } from '@/components/media/PictureTiles'
import { AboveKeyboard } from '@/components/page/AboveKeyboard'
import { FootBar, FootButton } from '@/components/page/FootBar'
import { PageContainer } from '@/components/page/PageContainer'
import { useEvent } from '@/hooks/useEvent'
import { useHardwareBackEffect } from '@/hooks/useHardwareBackEffect'
import { useParams } from '@/hooks/useParams'
import type { HeldFile } from '@/services/uploadFiles'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { Colors } from '@/theme'
import type { DevOpsLogParams } from '../DevOpsLog/DevOpsLog'
import { isRoutine } from '../logs/logTypes'
import { DevicesRow } from './DevicesRow'
import type { LogForm } from './logForm'
import { DayRow, DaysRow, RequiredRow, TextRow, today } from './rows'
import { TypeRow } from './TypeRow'
import { useLogSave } from './useLogSave'

export interface EditDevOpsLogParams extends Partial<LogForm>, Pick<DevOpsLogParams, 'from'> {
  type: 'add' | 'edit'
  id?: string | number
  /** The stored pictures, as far as they could be loaded, … */
  images?: readonly HeldFile[]
  /** … and the keys of them all. */
  pictureKeyList?: readonly string[]
}

const PICTURES = 9

/** Writes a record of some work, or changes one. */
export default function EditDevOpsLog() {
  const params = useParams<'EditDevOpsLog'>()
  const { type, images = [], pictureKeyList = [] } = params
  const isNew = type === 'add'
  const givenDevices = params.deviceSimpleInfoList?.length ? params.deviceSimpleInfoList : undefined
  /** They belong to the station with which they came. */
  const givenDevicesOf = (stationId: LogForm['stationId']) =>
    String(stationId) === String(params.stationId) ? givenDevices : undefined

  const [form, setForm] = useState<LogForm>(() => ({
    stationId: params.stationId,
    stationName: params.stationName,
    maintainType: params.maintainType,
    startDate: params.startDate || today(),
    // A stored record without an end is one of a single day.
    endDate: params.endDate || params.startDate || today(),
    deviceSimpleInfoList: givenDevices,
    maintainDesc: params.maintainDesc,
    resolved: params.resolved ?? false,
    resolvedDesc: params.resolvedDesc,
  }))
  const change = (part: Partial<LogForm>) => setForm((last) => ({ ...last, ...part }))
  const [isChecked, setIsChecked] = useState(false)
  const pictures = usePictures(images)
  const { saving, saved, save, leave } = useLogSave()
  const { exit, question } = useExit(saved, leave)

  const { stationId, maintainType, startDate, endDate } = form
  const routine = isRoutine(maintainType)
  return (
    <PageContainer
      title={`${isNew ? '新增' : '修改'}运维记录`}
      backgroundColor={Colors.white}
      safeAreaShown
      onBack={exit}
    >
      <AboveKeyboard>
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.form}>
          <StationRow
            name={form.stationName}
            locked={Boolean(params.stationName)}
            isChecked={isChecked}
            onChange={({ id, code, name }) =>
              change({
                stationId: id,
                stationCode: code,
                stationName: name,
                deviceSimpleInfoList: givenDevicesOf(id),
              })
            }
          />
          <TypeRow
            type={maintainType}
            ofDevices={givenDevices !== undefined}
            locked={!isNew}
            isChecked={isChecked}
            onChange={(chosen) => change({ maintainType: chosen })}
          />
          {routine ? (
            <DaysRow
              label="运维日期"
              days={[startDate, endDate]}
              onChange={([first, last]) => change({ startDate: first, endDate: last })}
            />
          ) : (
            <>
              <DayRow
                label="发生日期"
                day={startDate}
                onChange={(day) => change({ startDate: day, endDate: day > endDate ? today() : endDate })}
              />
              <DevicesRow
                stationId={stationId}
                devices={form.deviceSimpleInfoList}
                locked={isNew && givenDevicesOf(stationId) !== undefined}
                isChecked={isChecked}
                onChange={(chosen) => change({ deviceSimpleInfoList: chosen })}
              />
            </>
          )}
          <TextRow
            label={routine ? '具体描述' : '问题描述'}
            placeholder="请输入问题描述"
            text={form.maintainDesc}
            isChecked={isChecked}
            onChange={(maintainDesc) => change({ maintainDesc })}
          />
          {!routine && <Outcome form={form} isChecked={isChecked} onChange={change} />}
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
            loading={saving}
            disabled={pictures.preparing > 0}
            onPress={() => {
              setIsChecked(true)
              void save(form, pictures.files)
            }}
          >
            提交
          </FootButton>
        </FootBar>
      </AboveKeyboard>
      {question}
    </PageContainer>
  )
}

interface FoundStation {
  id: string | number
  code: string
  name: string
}

interface StationRowProps {
  name?: string
  locked: boolean
  isChecked: boolean
  onChange: (station: FoundStation) => void
}

function StationRow({ name, locked, isChecked, onChange }: StationRowProps) {
  const [, findStations] = useRequest(useApi().devOpsLog.getSceneMaintainStations)
  return (
    <RequiredRow label="电站" value={name} isChecked={isChecked} message="此电站不存在">
      <AutoComplete
        label="电站"
        aria-label="电站"
        hideLabel
        inputContentStyle={styles.found}
        hideBottomLine
        hideEmptyPageAddButton
        placeholder="请输入电站名称"
        value={name}
        editable={locked ? false : undefined}
        fetch={findStations}
        transform={{ search: (text) => ({ name: text }), item: (station: FoundStation) => station }}
        onChange={onChange}
      />
    </RequiredRow>
  )
}

const yesOrNo = [
  { label: '是', value: true },
  { label: '否', value: false },
]

interface OutcomeProps {
  form: LogForm
  isChecked: boolean
  onChange: (part: Partial<LogForm>) => void
}

/** Whether what went wrong is solved by now, and if so, when and how. */
const Outcome = ({ form: { resolved, startDate, endDate, resolvedDesc }, isChecked, onChange }: OutcomeProps) => (
  <>
    <RequiredRow label="是否解决" wrapperCol={{ span: 18 }} value={resolved}>
      <View>
        <Radio
          itemStyle={styles.option}
          options={yesOrNo}
          val={resolved}
          onChange={(isSolved) => {
            // The row also reports what it was given, and that is nobody's choice.
            if (isSolved === resolved) return
            // What another type of work has left as its end is no day on which this was solved.
            onChange({ resolved: isSolved === true, endDate: today(), resolvedDesc: undefined })
          }}
        />
      </View>
    </RequiredRow>
    {resolved && (
      <>
        <DayRow label="解决日期" day={endDate} minDate={startDate} onChange={(day) => onChange({ endDate: day })} />
        <TextRow
          label="解决详情"
          placeholder="请输入解决详情"
          text={resolvedDesc}
          isChecked={isChecked}
          onChange={(text) => onChange({ resolvedDesc: text })}
        />
      </>
    )}
  </>
)

/** Who wants to leave is asked first, unless all is saved. */
function useExit(saved: boolean, leave: () => void) {
  const [isAsking, setIsAsking] = useState(false)
  const exit = useEvent(() => {
    if (saved) leave()
    else setIsAsking(true)
    return true
  })
  useHardwareBackEffect(exit)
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
          leave()
        }}
      />
    </Modal>
  )
  return { exit, question }
}

const styles = StyleSheet.create({
  form: { paddingTop: 8, paddingHorizontal: 16, paddingBottom: 30 },
  found: { paddingLeft: 0 },
  option: { marginRight: 24 },
})
