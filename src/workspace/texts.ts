import type { PerWorkspace } from './types'

const shared = {
  'login/title': '你好！',
  'home/toLogin': '登录',
  'home/route': '路由跳转',
  'login/home': '跳转首页',
  'login/login': '跳转login',
  back: '返回',
  'assetConstract/hello': '你好,',
  'assetConstract/constractSuccess': '成功交付',
  'assetConstract/viewAssets': '签收资产',
  'login/welcome': '您好，\n欢迎登录Tavio平台',
  'login/welcomeQxr': '您好，\n欢迎登录Orvane',
  'login/phoneNumber': '短信登录',
  'login/tip': '未注册过的手机号验证后将自动注册',
  'login/phonePH': '请输入手机号码',
  'login/privacyTip': '已阅读并同意',
  'login/and': '及',
  'login/platformProtocol': '《平台服务协议》',
  'login/privacyPolicy': '《隐私政策》',
  'login/getCode': '获取验证码',
  'login/loginByPassword': '密码登录',
  'login/codePH': '请输入验证码',
  'login/sendCodeTo': '验证码发送至',
  'login/resend': '重新发送',
  'login/resendWait': 's后可重新获取',
  'login/toLogin': '登录',
  'login/getCodeSuccess': '获取验证码成功!',
  'electrovalence/template/title': '电价说明',
  'electrovalence/template/subtitle1': '分时电价',
  'electrovalence/template/subtitle2': '上网电价',
  'electrovalence/template/critical': '尖',
  'electrovalence/template/peak': '峰',
  'electrovalence/template/flat': '平',
  'electrovalence/template/valley': '谷',
  'electrovalence/template/deep': '深谷',
  'electrovalence/template/tip': '电价模板支持按月配置，如有问题可咨询商务',
  'electrovalence/template/confirm': '确定',
  'login/password': '请输入密码',
  'login/doLogin': '登录',
  'login/loginByCode': '短信登录',
  developing: '功能开发中，敬请期待…',
}

export type Texts = Readonly<typeof shared>

/** The texts of the login, agreement, contract and price template pages. */
export const texts: PerWorkspace<Texts> = {
  '3.0': shared,
  '2.0': { ...shared, 'electrovalence/template/title': '电价模板' },
}
