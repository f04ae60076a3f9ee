import { dailyCompensation, effectOf, figure, improvedFactor, isCoefficient, isCount, isPower } from './estimate'

const inverters = (count: string, ratedPower: string, coefficient = '0.9') => ({ count, ratedPower, coefficient })

test.each([
  [inverters('1', '10'), '21.60'],
  [inverters('05', '1', '1.0'), '12.00'],
  [inverters('', '10'), '0.00'],
  [inverters('2', '10', ''), '0.00'],
])('%j compensate %s kVarh a day', (given, compensation) => expect(dailyCompensation(given)).toBe(compensation))

const avoids = '有望可以通过功率因数优化工具，避免罚款'
const lowers = '有望可以通过功率因数优化工具减少罚款'

test.each([
  [900, 700, '21.60', '0.99', avoids],
  // More inverters than needed do no harm.
  [900, 700, '64.80', '1.00', avoids],
  [300, 300, '2.16', '0.78', lowers],
  [0, 700, '21.60', '0', lowers],
  [null, null, '21.60', '0', lowers],
  ['', '', '21.60', '0', lowers],
  [undefined, undefined, '21.60', '--', lowers],
])('%s kWh and %s kVarh with %s a day give %s', (consumed, reactive, compensation, factor, effect) => {
  expect(improvedFactor(consumed, reactive, compensation)).toBe(factor)
  expect(effectOf(factor)).toBe(effect)
})

test('figures have their decimals, and missing ones say so', () => {
  expect([figure(''), figure(null), figure(undefined), figure('x'), figure(0.125), figure(2.5, 0)]).toEqual([
    ...['0.00', '0.00', '--', '--', '0.13', '3'],
  ])
})

test('only numbers that make sense can be typed', () => {
  const texts = ['', '0', '05', '99999', '100000', '1.5', '-1', 'a', '0.', '0.9', '0.95', '1', '1.', '1.0', '1.5']
  const taken = (accepts: (text: string) => boolean) => texts.filter(accepts).join(' ')
  expect(taken(isCount)).toBe(' 0 05 99999 1')
  expect(taken(isPower)).toBe(' 0 05 99999 100000 1')
  expect(taken(isCoefficient)).toBe(' 0 0. 0.9 1 1.0')
})
