import type { MaintainTask } from '@/services/endpoints/tasks.records'
import { devicesChosen, formOf, type TaskFormState } from '../form/taskForm'
import { picturesIn } from '../records/contents'
import { isChanged, type Known, renewed } from './changes'

const ME = 2
const OTHER = 3

/** Somebody else has asked the viewer for it. */
const task: MaintainTask = {
  id: 7,
  taskType: 10,
  taskStatus: 30,
  importanceLevel: 30,
  detailedSource: 10,
  stationId: 's',
  stationName: '一号系统',
  loginUserId: ME,
  initiateUserId: 1,
  initiateRemark: '请带备件',
  initiateFiles: [{ url: 'https://files.example/a.jpg?sign=1' }],
  processUserId: ME,
  deviceInfoList: [{ deviceId: 'a' }, { deviceId: 'b' }],
}
const opened = formOf(task)
const handingOn: TaskFormState = { ...opened, processUserId: OTHER }

test.each<[string, boolean, Partial<MaintainTask>, Partial<TaskFormState>?, TaskFormState[]?]>([
  ['is as it was', false, {}],
  ['has become overdue', false, { taskStatus: 10 }],
  [
    'is told in other words',
    false,
    {
      importanceLevel: '30' as never,
      processUserId: String(ME),
      processRemark: '',
      plannedCompletionTimeType: null as never,
      maintainTaskDeviceInfos: null as never,
      deviceInfoList: [{ deviceId: 'b' }, { deviceId: 'a' }],
      initiateFiles: [{ url: 'https://files.example/a.jpg?sign=2' }],
    },
  ],
  ['was received elsewhere', true, { taskStatus: 40 }],
  ['was handed on', true, { processUserId: OTHER }],
  ['has another remark', true, { initiateRemark: '先断电！' }],
  ['has another importance', true, { importanceLevel: 40 }],
  ['has pictures of who did it before', true, { processFiles: [{ url: 'https://files.example/b.jpg' }] }],
  ['has a record of who did it before', true, { faultRepairContent: { solution: '已更换风扇' } }],
  ['has other objects', true, { deviceInfoList: [{ deviceId: 'a' }] }],
  ['is written by the viewer alone', false, {}, { importanceLevel: 40, processRemark: '已处理' }],
  ['was handed on by this form', false, { processUserId: OTHER }, handingOn, [handingOn]],
  [
    'was handed on by it while it was worked on',
    false,
    { processUserId: OTHER, taskStatus: 10 },
    handingOn,
    [handingOn],
  ],
  ['was changed by it, and by others, too', true, { processUserId: OTHER, initiateRemark: '' }, handingOn, [handingOn]],
])('a task that %s: changed by others %s', (_, expected, change, written = {}, sent = []) => {
  const now = formOf({ ...task, ...change })
  expect(isChanged(now, { ...opened, ...written }, [opened, ...sent])).toBe(expected)
})

test('a form that is loaded anew keeps what its user has written, but takes no task back', () => {
  const working = formOf({ ...task, taskStatus: 40 })
  const picture = { uri: 'file:///new.jpg' }
  const form = { ...working, processRemark: '已处理', processFiles: [picture], importanceLevel: 10 }
  const change = { taskStatus: 40, importanceLevel: 40, initiateRemark: '先断电！' }
  const next = renewed(form, [working], formOf({ ...task, ...change }))
  expect(next).toMatchObject({ ...change, processRemark: '已处理', processFiles: [picture], importanceLevel: 10 })
  expect(next).not.toHaveProperty('keepsRecord')
  const withPicture = formOf({ ...task, processFiles: [{ url: 'https://files.example/b.jpg' }] })
  expect(renewed(form, [working], withPicture).processFiles).toEqual([...withPicture.processFiles, picture])

  const mine = { ...form, processUserId: 4, ...devicesChosen('s', ['b']) }
  const handedOn = renewed(mine, [working], formOf({ ...task, processUserId: OTHER }))
  expect(handedOn).toMatchObject({ processUserId: OTHER, taskStatus: 30, ...devicesChosen('s', ['b']) })
  expect(renewed(form, [working], formOf({ ...task, taskStatus: 50 }))).toMatchObject({
    taskStatus: 50,
    processRemark: '已处理',
    keepsRecord: true,
  })
})

test('what two have written into the same record stays together, without the empty groups of a form', () => {
  const group = (name: string) => ({ id: name, afterList: [{ uri: `https://files.example/${name}.jpg` }] })
  const after = (...faultRepairGroupInfos: object[]) => {
    const mine = { solution: '已紧固', faultDescription: '异响', faultRepairGroupInfos }
    const theirs = { solution: '已更换', lossRemarks: '无', faultRepairGroupInfos: [group('theirs')] }
    const [form, now] = [mine, theirs].map((faultRepairContent) => ({ ...opened, faultRepairContent }))
    return form && now && renewed(form, [opened], now).faultRepairContent
  }
  const texts = { solution: '已更换\n已紧固', faultDescription: '异响', lossRemarks: '无' }
  expect(after({ id: 'empty', groupName: '第1组' })).toEqual({ ...texts, faultRepairGroupInfos: [group('theirs')] })
  expect(after(group('mine'))).toEqual({ ...texts, faultRepairGroupInfos: [group('theirs'), group('mine')] })
})

test('pictures that two have added to the same record stay together, each once', () => {
  const pictures = (...names: string[]) => names.map((name) => ({ uri: `https://files.example/${name}.jpg` }))
  const holding = (...groups: string[][]) => ({
    ...opened,
    faultRepairContent: { faultRepairGroupInfos: groups.map((names) => ({ afterList: pictures(...names) })) },
  })
  const before = holding(['a', 'b'])
  const after = (form: TaskFormState, known: Known, now: TaskFormState) =>
    picturesIn(renewed(form, known, now)).map(({ uri }) => uri.slice(-5, -4))
  expect(after(holding(['a', 'b', 'c']), [before], holding(['a', 'b'], ['d']))).toEqual(['a', 'b', 'd', 'c'])
  expect(after(holding(['a', 'b'], ['c']), [holding([])], holding(['d']))).toEqual(['d', 'a', 'b', 'c'])
})

test('what a form has sent itself is not there twice, though the answer was lost', () => {
  const sent = { ...opened, processRemark: '已拆下风扇' }
  const form = { ...sent, processRemark: '已拆下风扇，待换新' }
  expect(renewed(form, [opened, sent], { ...sent }).processRemark).toBe(form.processRemark)
})

test('pictures that their user has added elsewhere and here stay together, and none is there twice', () => {
  const added = { uri: 'file:///new.jpg' }
  const form = { ...opened, initiateFiles: [...opened.initiateFiles, added] }
  const picturesAfter = (known: Known, ...names: string[]) => {
    const initiateFiles = names.map((name) => ({ url: `https://files.example/${name}.jpg?sign=2` }))
    return renewed(form, known, formOf({ ...task, initiateFiles })).initiateFiles.map(({ uri }) => uri.slice(-14))
  }
  expect(picturesAfter([opened], 'b', 'c')).toEqual(['e/b.jpg?sign=2', 'e/c.jpg?sign=2', 'ile:///new.jpg'])
  // What was sent has arrived, though its answer was lost.
  expect(picturesAfter([opened, form], 'b', 'new')).toHaveLength(2)
})
