import { productAppsOf } from './productAppsOf'

test.each([
  [[], []],
  [
    ['major_powerconsume', 'basic_care'],
    ['新能源运维管理', '园区能碳监测'],
  ],
  [['basic_assetsmanage', 'major_assetsmanage', 'other'], ['新能源资产管理']],
])('the products %j open the apps %j', (codes, labels) => {
  expect(productAppsOf(codes.map((code) => ({ code }))).map(({ label }) => label)).toEqual(labels)
})
