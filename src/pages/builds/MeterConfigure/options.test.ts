import { AUXILIARY, MAIN } from '../meter/types'
import { optionsFor } from './options'

test.each<[string, Parameters<typeof optionsFor>, string[]]>([
  ['a new meter', [MAIN, undefined, false], ['主表', '辅助表', '关口表', '并网表', '负载表']],
  ['a new collector', [MAIN, undefined, true], ['主表', '辅助表', '关口表', '并网表']],
  ['the meter of a load', [MAIN, 'LoadMeter', false], ['主表', '关口表', '并网表', '负载表']],
  [
    'an auxiliary meter that once was that of a load',
    [AUXILIARY, 'LoadMeter', false],
    ['主表', '辅助表', '关口表', '并网表', '负载表'],
  ],
])('the choices for %s', (_what, given, expected) => {
  const { attributes, types } = optionsFor(...given)
  expect([...attributes, ...types].map(({ label }) => label)).toEqual(expected)
})
