import { formOf, gapsIn, holds, inputOf, messagesIn, withChange } from './form'

const provinces = [
  { value: '320000', label: '江苏省', children: [{ value: '320500', label: '苏州市' }] },
  { value: '440000', label: '广东省' },
]
const whole = formOf({
  ...{ id: 7, projectName: '厂房', roofArea: 1200.5, roofType: 2, adcode: 320500, yearUseE: 300 },
  ...{ priceMode: 2, sellingPrice: 0.7512, priceDiscount: 85, subsidy: null, fixedPrice: '' },
})
const messageOf = (change: object) => Object.values(messagesIn(withChange(whole, change), provinces, true))[0]

const EMPTY = '此项不能为空'
const TWO = '请输入不超过两位小数的数字'
const FOUR = '请输入不超过四位小数的数字'

test.each<[object, string | undefined]>([
  [{}, undefined],
  [{ roofArea: undefined }, undefined],
  [{ roofArea: '' }, EMPTY],
  [{ projectName: '  ' }, EMPTY],
  ...['0', '12', '0.5', '.5', '12.34'].map((roofArea): [object, undefined] => [{ roofArea }, undefined]),
  ...['012', '5.', '-1', '1.234', '.', '1,000', '1e3'].map((roofArea): [object, string] => [{ roofArea }, TWO]),
  [{ pricePerWatt: '3.1234' }, undefined],
  [{ pricePerWatt: '3.12345' }, FOUR],
  [{ loanRatio: '100' }, undefined],
  [{ loanRatio: '100.01' }, '贷款比例不得超过100%'],
  [{ priceDiscount: '120' }, '电价折扣不得超过100%'],
  [{ priceDiscount: '120', priceMode: 1 }, undefined],
  [{ roofType: null }, EMPTY],
  [{ adcode: ['320000'] }, EMPTY],
  [{ adcode: ['320000', '320999'] }, EMPTY],
  [{ subsidy: '' }, undefined],
  [{ otherCost: 'x' }, TWO],
])('after %j the form says %s', (change, message) => {
  expect(messageOf(change)).toBe(message)
})

test('a new form says what is missing only when it is sent', () => {
  const form = formOf()
  expect(messagesIn(form, [], false)).toEqual({})
  const missing = ['projectName', 'roofArea', 'roofType', 'adcode', 'yearUseE', 'priceMode']
  expect(Object.keys(messagesIn(withChange(form, gapsIn(form)), [], false))).toEqual(missing)
})

test('costs that the user has not seen are not held against him', () => {
  const form = withChange(whole, { yearOpCost: '1.23456' })
  expect(messagesIn(form, provinces, false)).toEqual({})
  expect(messagesIn(form, provinces, true)).toEqual({ yearOpCost: FOUR })
})

test('the platform gets the city and the prices of the chosen mode', () => {
  const stored = { id: '7', projectName: '厂房', roofArea: '1200.5', roofType: 2, adcode: '320500', yearUseE: '300' }
  const roof = { ...stored, pricePerWatt: '3.5', loanRatio: '80' }
  expect(inputOf(whole)).toEqual({ ...roof, priceMode: 2, sellingPrice: '0.7512', priceDiscount: '85' })

  const fixed = withChange(whole, { priceMode: 1 })
  expect(inputOf(fixed)).toEqual({ ...roof, priceMode: 1, fixedPrice: '0.6' })
  expect(withChange(fixed, { priceMode: 2 })).toMatchObject({ sellingPrice: '0.7512', priceDiscount: undefined })
})

test('a stored project is known again by what was sent, but no other of its name', () => {
  const sent = inputOf({ ...whole, id: undefined, projectName: '厂房 ', roofArea: '1200.50' })
  const stored = { id: 7, projectName: '厂房', roofArea: 1200.5, roofType: 2, pricePerWatt: 3.5, loanRatio: 80 }
  const prices = { priceMode: 2, sellingPrice: 0.7512, priceDiscount: 85 }
  const kept = { ...stored, ...prices, adcode: 320500, yearUseE: 300 }
  expect(holds(kept, sent)).toBe(true)
  expect(holds({ ...kept, roofArea: 1300 }, sent)).toBe(false)
  expect(holds({ ...kept, yearUseE: null }, sent)).toBe(false)
})
