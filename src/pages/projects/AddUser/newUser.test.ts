import { entryIn, faultIn, fieldsOf, isLongEnough, refusedIn, type UserForm } from './newUser'

const good: UserForm = { phone: '13700000001', name: '何新', username: 'hexin' }

test.each<[number, Partial<UserForm>, object | undefined]>([
  [0, {}, undefined],
  [0, { phone: '12700000001' }, { phone: '请输入正确格式的手机号！' }],
  [0, { phone: '1370000000 ' }, { phone: '请输入正确格式的手机号！' }],
  [0, { name: '' }, undefined],
  [1, {}, undefined],
  [1, { name: '何 新', username: 'he1' }, { name: '请输入中文!' }],
  [1, { username: 'he1' }, { username: '请输入英文！' }],
])('step %i with %j: %j', (step, change, fault) => {
  expect(faultIn({ ...good, ...change }, fieldsOf(step))).toEqual(fault)
})

test.each(['138 0000 0001', '+86 138 0000 0001', '1380000000123'])('a phone takes %j', (text) => {
  expect(entryIn('phone', text, '')).toBe('13800000001')
})

test('a digit too many pushes none out of a phone number', () => {
  expect(entryIn('phone', '138500000001', '13800000001')).toBe('13800000001')
  expect(entryIn('phone', '139 0000 0002', '13800000001')).toBe('13900000002')
})

test('too short a text is not sent', () => {
  expect(isLongEnough({ ...good, phone: '1370000000' }, ['phone'])).toBe(false)
  expect(isLongEnough({ ...good, username: 'h' }, ['name', 'username'])).toBe(false)
  expect(isLongEnough(good, ['phone', 'name', 'username'])).toBe(true)
})

test('the platform refuses fields that the wizard knows', () => {
  const issues = [{ column: 'username', errorMsg: '该用户名已存在' }, { column: 'mail' }, { column: 'phone' }]
  expect(refusedIn(issues)).toEqual({ username: '该用户名已存在', phone: '请更换后重试' })
  expect(refusedIn()).toEqual({})
})
