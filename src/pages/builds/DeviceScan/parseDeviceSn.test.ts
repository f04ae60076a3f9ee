import { parseDeviceSn } from './parseDeviceSn'

const SN = 'LM110K2024060001'
const link = 'https://label.example/g/i?l=0&code='

test.each([
  [SN, SN],
  [`${SN}LM110KTL-X`, SN],
  [`${link}${SN}`, SN],
  [`${link}${SN}LM110KTL-X`, SN],
  [`${SN}2024`, false],
  [`https://other.example/g/i?l=0&code=${SN}`, false],
  ['', false],
  [undefined, false],
])('of the code %s an inverter has the number %s', (code, sn) => {
  expect(parseDeviceSn(code)).toBe(sn)
})
