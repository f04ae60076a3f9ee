import { isDue } from './upgradeNote'

const note = { publishStatus: '1', publishType: 'APP', isUpgradeTips: 0, isNewIntroduction: 0 }
const version = (majorVer: number, minorVer: number, patchVer: number) => ({ ...note, majorVer, minorVer, patchVer })

test.each([
  ['newver', version(2, 3, 1), '2.3.1', true],
  ['newver', version(2, 3, 0), '2.3.1', false],
  ['newver', { ...version(2, 3, 1), isNewIntroduction: 1 }, '2.3.1', false],
  ['upgrade', version(2, 10, 0), '2.9.5', true],
  ['upgrade', version(2, 3, 1), '2.3.1', false],
  ['upgrade', { ...version(2, 10, 0), isUpgradeTips: 1 }, '2.9.5', false],
  ['upgrade', { ...version(2, 10, 0), publishStatus: '0' }, '2.9.5', false],
  ['upgrade', { ...version(2, 10, 0), publishType: 'WEB' }, '2.9.5', false],
] as const)('the %s note %j on %s: %s', (type, tips, installed, due) => {
  expect(isDue(type, tips, installed)).toBe(due)
})

test('a user who asks sees a notice that he has closed before', () => {
  expect(isDue('upgrade', { ...version(2, 10, 0), isUpgradeTips: 1 }, '2.9.5', true)).toBe(true)
})
