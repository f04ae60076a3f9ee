import { identityHomeOf } from './identityHome'

test.each([
  [['demo', 'partner'], 'CapitalIndex'],
  [['platformManager'], 'CapitalIndex'],
  [['investorOwner'], 'CapitalIndex'],
  [['bank', 'partner'], 'BankIndex'],
  [['partner', 'bank'], 'BankIndex'],
  [['demo'], 'StationDetail'],
  [[], 'StationDetail'],
] as const)('identities %j are at home in %s', (codes, home) => {
  expect(identityHomeOf(codes.map((code) => ({ code })))).toBe(home)
})
