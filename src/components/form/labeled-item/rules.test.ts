import { type FormRule, failingRule } from './rules'

const required: FormRule = { required: true, message: '此项必填' }
const email: FormRule = { type: 'email', message: '邮箱' }
const digits: FormRule = { pattern: /\d+/g, message: '数字' }
const small: FormRule = { validator: (value) => Number(value) > 9, message: '太大' }

test.each<[unknown, FormRule[], string | undefined]>([
  [undefined, [required], undefined],
  ['', [required, email], '此项必填'],
  [null, [required], '此项必填'],
  [[], [required], '此项必填'],
  [0, [required], undefined],
  ['', [email], '邮箱'],
  ['li.lei@mail.solar.com', [email], undefined],
  ['li@solar.c', [email], '邮箱'],
  ['li@solar', [email], '邮箱'],
  ['甲', [digits], '数字'],
  ['12', [required, digits, small], '太大'],
  ['5', [required, digits, small], undefined],
  ['5', [digits], undefined],
])('%j: case %#', (value, rules, message) => {
  expect(failingRule(value, rules)?.message).toBe(message)
})
