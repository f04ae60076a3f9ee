import type { MaintainTask } from '@/services/endpoints/tasks.records'
import type { HeldFile } from '@/services/uploadFiles'
import { storedPictures } from '../form/storedPictures'
import { formOf, newTask, type TaskFormState, withFreshPictures } from '../form/taskForm'
import { lossOf, reportFields, reportText, sentReport } from './dailyReport'
import { recordOf } from './recordOf'

const file = (name: string, from?: 'camera'): HeldFile => ({ uri: `file:///${name}.jpg`, from })
const upload = jest.fn(async (files: readonly HeldFile[]) =>
  files.map(({ uri, from }) => ({ key: uri.slice(8, -4), isAddWatermark: from === 'camera' })),
)
const reference = (key: string, isAddWatermark = false) => ({ key, isAddWatermark })
const sent = (form: Partial<TaskFormState>, hasTypedRecords = true) =>
  recordOf({ ...newTask, ...form }, upload, hasTypedRecords).then((body) => JSON.parse(JSON.stringify(body)))

beforeEach(() => upload.mockClear())

test('a repair is sent with its pictures in their places, and no empty losses', async () => {
  const groups = [
    { id: '1', groupName: '第1组', beforeList: [file('a', 'camera'), file('b')] },
    { id: '2', groupName: '第2组', afterList: [file('c')] },
  ]
  const form: Partial<TaskFormState> = {
    taskType: 10,
    faultRepairContent: { solution: '更换', operationalLostElectricity: '', faultRepairGroupInfos: groups },
  }
  expect(await sent(form)).toEqual({
    faultRepairContent: {
      solution: '更换',
      operationalLostElectricity: null,
      nonOperationalLostElectricity: null,
      faultRepairGroupInfos: [
        { id: '1', groupName: '第1组', beforeList: [reference('a', true), reference('b')] },
        { id: '2', groupName: '第2组', afterList: [reference('c')] },
      ],
    },
  })
  expect(upload).toHaveBeenCalledTimes(1)
  expect(await sent(form, false)).toEqual({ processFiles: [] })
})

test('an inspection becomes a list in the order of its items', async () => {
  const inspectionRecords = { '20': { status: 20, fileList: [file('a')] }, '10': { status: undefined } }
  expect(await sent({ taskType: 30, regularInspectionContent: { evaluation: '良好', inspectionRecords } })).toEqual({
    regularInspectionContent: {
      evaluation: '良好',
      inspectionRecords: [{ type: '10' }, { type: '20', status: 20, fileList: [reference('a')] }],
    },
  })
})

test('what has no record of its own is sent with the pictures of the remark', async () => {
  expect(await sent({ taskType: 20, processFiles: [file('a')] })).toEqual({ processFiles: [reference('a')] })
})

const url = (name: string, signature: number) => ({ url: `https://files.example/${name}.jpg?sign=${signature}` })
const stored = (signature: number): MaintainTask => ({
  id: 7,
  taskType: 30,
  taskStatus: 40,
  importanceLevel: 10,
  stationId: 's',
  stationName: '一号',
  loginUserId: 1,
  regularInspectionContent: { inspectionRecords: [{ type: '10', status: 10, fileList: [url('a', signature)] }] },
  powerStationCleaningContent: { cleaningGroupInfos: [{ groupName: '一' }, { groupName: '二' }] },
})

test('a stored record is found by its items and groups, and its pictures at their new addresses', () => {
  const form = formOf(stored(1))
  const [first, second] = form.powerStationCleaningContent?.cleaningGroupInfos ?? []
  expect(first?.id).not.toBe(second?.id)
  const pictureIn = ({ regularInspectionContent }: TaskFormState) =>
    regularInspectionContent?.inspectionRecords?.['10']?.fileList?.[0]
  expect(pictureIn(form)).toEqual({ uri: url('a', 1).url, name: 'a.jpg', type: 'image/jpg' })
  expect(pictureIn(withFreshPictures(form, stored(2)))).toMatchObject({ uri: url('a', 2).url })
})

test.each([
  ['https://files.example/3f2a?path=/b.png', '3f2a'],
  ['https://files.example/%E5%B1%8B%E9%A1%B6.png', '屋顶.png'],
  ['https://files.example/100%.png', '100%.png'],
])('the stored picture at %s is called %s', (address, name) => {
  expect(storedPictures([{ url: address }])).toMatchObject([{ name }])
})

test('a report tells figures with two decimals, and none of 0', () => {
  const report = { weather: '晴', dailyE: 12.345, monthlyCompletionRate: 0.875, yearlyE: 0, dailyPowerLoss: '' }
  const texts = Object.fromEntries(reportFields.map((field) => [field.key, reportText(report, field)]))
  expect(texts).toMatchObject({
    weather: '晴',
    dailyE: '12.35',
    monthlyCompletionRate: '87.50',
    yearlyE: '--',
    monthlyE: '--',
    dailyPowerLoss: '--',
    workProgress: '--',
  })
  expect(['7', '12.345', '7.', '-7', '1e3', '', null].map(lossOf)).toEqual([7, 12.345, null, null, null, null, null])
  expect(sentReport({ pvReportContent: { dailyPowerLoss: '7', dailyNonMaintenancePowerLoss: '七' } })).toEqual({
    pvReportContent: { dailyPowerLoss: 7, dailyNonMaintenancePowerLoss: null },
  })
})
