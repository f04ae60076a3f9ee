import { act, renderHook } from '@testing-library/react-native'
import { useState } from 'react'
import { clients } from '@/services/clients'
import type { MaintainTask } from '@/services/endpoints/tasks.records'
import { formOf } from '../form/taskForm'
import { useStoredTask } from './useStoredTask'

test('who presses before he sees what others have written has not seen it', async () => {
  const people = { loginUserId: 1, initiateUserId: 1, processUserId: 2 }
  const task: MaintainTask = {
    ...people,
    id: 7,
    taskType: 70,
    taskStatus: 30,
    importanceLevel: 10,
    stationId: 's',
    stationName: '一号系统',
  }
  const { result } = await renderHook(() => {
    const [form, setForm] = useState(() => formOf(task))
    return { form, stored: useStoredTask(form, setForm) }
  })
  const pressed = result.current.stored
  const handedOn = { ...task, processUserId: 3 }
  jest.spyOn(clients['3.0'], 'send').mockResolvedValue({ code: '00000', errorMsg: '', data: handedOn } as never)
  await act(() => pressed.loadAnew())
  expect(result.current.form.processUserId).toBe(3)
  await act(() => expect(pressed.takeChanges(handedOn)).toBe(true))
  expect(result.current.stored.takeChanges(handedOn)).toBe(false)
})
