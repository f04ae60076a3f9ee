/*
 * Answers the calls for signing in and out and for what the app shows of the signed-in user.
 * Signing in by password or by SMS code ends in the same answer, which opens a session and hands
 * out its token. The handlers for a signed-in user take the account from the call and derive their
 * answers from it, with the prompts of the world deciding on permissions too.
 */
import { groups } from '@/services/endpoints/groups'
import { failure } from '../../http/answers'
import type { Call } from '../../http/call'
import { serve } from '../../http/routes'
import { type Account, PASSWORD, SMS_CODE } from '../../world/people'
import { permissionsOf } from '../../world/permissions'

const { user, auth, tabHome } = groups['3.0']

/** These are called before there is a session. */
const open = { open: true, ignores: ['rememberMe', 'phone', 'token'] }

const userInfo = ({ id, phone, name }: Account) => ({ id, phone, name, tenantId: `T${id}` })

/**
 * Building this answer opens the session, so it must come after the password or the code has been
 * checked.
 */
const login = (call: Call, account: Account) => ({
  token: call.sessions.open(account),
  userInfo: userInfo(account),
  tenantIdentityList: account.identities.map((code) => ({ code })),
  tenantProductList: account.products.map((code) => ({ code })),
})

serve(
  user.version,
  (call) => {
    const account = call.world.people.byPhone(call.text('account'))
    // An unknown account is sent to 2.0 too, because the optional chain then yields undefined,
    // which differs from '3.0'.
    if (account?.workspace !== '3.0') return { version: '2.0' }
    return { version: '3.0', domain: call.hosts.user, supportDomain: call.hosts.user }
  },
  open,
)

serve(
  user.passwordLogin,
  (call) => {
    const account = call.world.people.byPhone(call.text('account'))
    // An unknown account and a wrong password share one failure, so the answer does not tell which
    // of the two it was.
    if (!account || call.text('pwd') !== PASSWORD) throw failure('A0210', '账号或密码错误')
    return login(call, account)
  },
  open,
)

serve(auth.code, () => null, open)

serve(
  auth.legal,
  (call) => {
    if (call.text('code') !== SMS_CODE) throw failure('A0132', '验证码错误，请重新输入')
    const phone = call.text('phone')
    // A phone without an account is registered on the spot, so the right code is enough to sign
    // in.
    return login(call, call.world.people.byPhone(phone) ?? call.world.people.register(phone))
  },
  open,
)

serve(auth.loginStatus, () => null, { ignores: ['token'] })
serve(auth.logout, (call) => call.sessions.close(call.token))
serve(user.current, ({ account }) => ({ ...userInfo(account), clientIp: '127.0.0.1' }))

serve(user.userInfo, ({ account: { name, role, company, phone } }) => ({
  userName: name,
  role,
  companyName: company,
  loginAccount: phone,
}))

serve(user.permissions, ({ account, world }) => {
  const permissions = permissionsOf(account, world.prompts)
  return { assetsManagePermissions: permissions, carePermissions: permissions, powerPermissions: permissions }
})
serve(groups['2.0'].user.permissions, ({ account, world }) => ({ dataList: permissionsOf(account, world.prompts) }))

serve(tabHome.identityInfo, ({ account }) => ({ tenantIdentityList: account.identities.map((code) => ({ code })) }))
serve(user.pUserId, ({ account }) => `S${account.id}`)
// An account without products gets undefined instead of an address.
serve(user.appQLMT, ({ account, site }) => (account.products.length > 0 ? site('/learning') : undefined))
