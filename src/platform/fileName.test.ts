import { fileName } from './fileName'

test.each([
  ['发票 2026-03.pdf', '发票 2026-03.pdf'],
  ['../../shared_prefs/a.xml', '_.._shared_prefs_a.xml'],
  ['..\\a.pdf', '_a.pdf'],
  ['/etc/hosts', '_etc_hosts'],
  ['. .hidden', 'hidden'],
  ['a\u0000\n\u0085b.pdf', 'ab.pdf'],
  ['账单\u202efdp.exe', '账单fdp.exe'],
  [`${'光'.repeat(90)}.pdf`, `${'光'.repeat(65)}.pdf`],
  [`a${'🔆'.repeat(90)}`, `a${'🔆'.repeat(49)}`],
  ['三月: 电费?.pdf', '三月_ 电费_.pdf'],
  ['..', '文件'],
  ['', '文件'],
])('a file named %j is saved as %s', (name, saved) => {
  expect(fileName(name)).toBe(saved)
})
