import { faultIn } from './tenantForm'

const good = {
  name: '新禾食品有限公司',
  realName: '何新',
  username: 'hexin',
  phone: '13700000001',
  mail: 'he.xin@xinhe.example',
  initPassword: 'abcd1234',
}

test.each([
  [{}, undefined],
  [{ name: '  ' }, '请输入公司名称'],
  [{ name: '司'.repeat(30) }, undefined],
  [{ name: '司'.repeat(31) }, '公司名称最多输入30位'],
  [{ realName: '', phone: '1' }, '请输入代表姓名'],
  [{ phone: '008613700000001' }, undefined],
  [{ phone: '+8613700000001' }, undefined],
  [{ phone: '1370000000' }, '手机号格式不合法'],
  [{ phone: '137 00000001' }, '手机号格式不合法'],
  [{ phone: '1'.repeat(16) }, '手机号最多输入15位'],
  [{ mail: 'he.xin@xinhe' }, '邮箱格式不合法'],
  [{ initPassword: 'abcdefgh' }, '初始密码格式不合法'],
  [{ initPassword: '12345678' }, '初始密码格式不合法'],
  [{ initPassword: 'abc_1234' }, '初始密码格式不合法'],
  [{ initPassword: 'abc1234' }, '初始密码格式不合法'],
])('a company with %j: %s', (change, fault) => {
  expect(faultIn({ ...good, ...change })).toBe(fault)
})
