import type { IncomingMessage } from 'node:http'
import type { Fault } from '../http/faults'
import { readBody } from '../http/reading'
import { missing } from '../http/routes'
import type { Simulator } from '../server'
import { announcementFor } from '../world/announcement'
import { bulletins } from '../world/bulletins'
import { DAY } from '../world/clock'
import { PASSWORD, SMS_CODE } from '../world/people'
import type { Prompts } from '../world/prompts'
import { escaped, page } from './page'

/** So many of the last calls are shown. */
const SHOWN = 30

/** The switches of the simulator over HTTP. Each answers the state after it. */
export async function control(request: IncomingMessage, simulator: Simulator) {
  const { body } = await readBody(request)
  const { faults, world, push, broker, sessions, requests } = simulator
  switch (`${request.method} ${request.url}`) {
    case 'POST /simulator/faults':
      faults.add(body as Fault)
      break
    case 'DELETE /simulator/faults':
      faults.clear()
      break
    case 'POST /simulator/prompts':
      Object.assign(world.prompts, body as Partial<Prompts>)
      for (const account of world.people.accounts)
        await broker.publish(`vexa/upgrade_announcement/user/${account.id}`, announcementFor(account, world))
      break
    case 'POST /simulator/push': {
      const { alias, ...extras } = body as Parameters<typeof push.tap>[0] & { alias?: string }
      push.tap(extras, alias)
      break
    }
    case 'DELETE /simulator/sessions':
      sessions.endAll()
      break
    case 'DELETE /simulator/audits':
      world.builds.endAudits()
  }
  return {
    faults: faults.list,
    prompts: world.prompts,
    aliases: push.aliases,
    requests: requests.slice(-SHOWN).map(({ method, path, code }) => ({ method, path, code })),
  }
}

const mishaps: [label: string, fault: Fault][] = [
  ['响应缓慢（3 秒）', { delay: 3000 }],
  ['响应超时（12 秒）', { delay: 12_000 }],
  ['系统繁忙', { code: 'B0001', errorMsg: '系统繁忙，请稍后再试' }],
  ['HTTP 500', { status: 500 }],
  ['断开连接', { cut: true }],
  ['处理完成后断开连接', { cut: true, afterWork: true }],
]

const windows: [label: string, prompts: Partial<Prompts>][] = [
  ['发现新版本', { update: 'offered' }],
  ['强制更新', { update: 'forced' }],
  ['版本图片', { releasePictures: true }],
  ['新功能说明', { newFeatures: true }],
  ['升级提示', { upgrade: 'offered' }],
  ['强制升级提示', { upgrade: 'forced' }],
  ['问卷', { survey: true }],
  ['满意度调查', { satisfaction: true }],
  ['新签合同', { contracts: true }],
  ['维护公告', { announcement: true }],
]

const button = (label: string, method: string, path: string, body?: object) =>
  `<button class="small" data-method="${method}" data-path="${path}" data-body="${escaped(JSON.stringify(body ?? null))}">${label}</button>`

/** The simulator's own page: accounts, switches and the last calls. */
export function controlPage({ world, url }: Simulator) {
  const lately = world.clock.now() - 30 * DAY
  const [task] = world.tasks.since(lately)
  const [alarm] = world.alarms.since(world.stations, lately)
  const [warning] = world.warnings.since(world.stations, lately)
  const [bulletin] = bulletins(world.clock)
  /** Of a device (1) or of its whole station (2). */
  const alarmOf = (messageTarget: 1 | 2) => ({
    id: alarm?.id,
    messageTarget,
    occurTime: alarm?.start,
    stationId: alarm?.device.system.station.id,
  })
  const notifications: [label: string, pageKey: string, params: object][] = [
    ['电站告警', 'warningMessage', alarmOf(2)],
    ['设备告警', 'warningMessage', alarmOf(1)],
    ['预警', 'ewMessage', { id: warning?.id }],
    ['待办', 'todoMessage', { id: task?.id }],
    ['系统消息', 'versionMessage', { id: bulletin?.id }],
  ]
  const off = Object.fromEntries(
    Object.entries(world.prompts).map(([name, value]) => [name, typeof value === 'string' ? 'none' : false]),
  )
  return page({
    title: '模拟平台',
    body: `<style>.small{height:32px;padding:0 14px;margin:4px 6px 4px 0;font-size:13px}.off{background:#969799}td{padding:2px 14px 2px 0;font-size:14px}code{font-size:12px;word-break:break-all}</style>
<div class="row"><h1>模拟平台</h1><a href="/">打开应用 ›</a></div><small>${url}</small>
<section><b>账号</b> <small>密码 ${PASSWORD}，短信验证码 ${SMS_CODE}</small><table>${world.people.accounts
      .map(({ phone, workspace, about }) => `<tr><td>${phone}<td>${workspace}<td class="soft">${about}</tr>`)
      .join('')}</table></section>
<section><b>接口异常</b><div>${mishaps.map(([label, fault]) => button(label, 'POST', 'faults', fault)).join('')}${button('恢复正常', 'DELETE', 'faults')}${button('所有会话失效', 'DELETE', 'sessions')}</div></section>
<section><b>启动窗口</b> <small>下次启动时出现</small><div>${windows.map(([label, prompts]) => button(label, 'POST', 'prompts', prompts)).join('')}${button('全部关闭', 'POST', 'prompts', off)}</div></section>
<section><b>点击推送通知</b><div>${notifications.map(([label, pageKey, params]) => button(label, 'POST', 'push', { pageKey, params })).join('')}</div></section>
<section><b>快速建站</b> <small>数据核查需要 30 分钟</small><div>${button('立即完成核查', 'DELETE', 'audits')}</div></section>
<section><b>当前状态</b><p><code id="state"></code></p></section>
<section><b>最近的请求</b> <small>还有 ${missing().length} 个接口没有处理程序</small><div id="requests"></div></section>`,
    script: `
const show = ({ faults, prompts, aliases, requests }) => {
  const on = Object.entries(prompts).filter(([, value]) => value && value !== 'none').map(([name]) => name)
  document.getElementById('state').textContent = JSON.stringify({ 异常: faults, 窗口: on, 推送别名: aliases })
  document.getElementById('requests').replaceChildren(...requests.reverse().map(({ method, path, code }) => {
    const line = document.createElement('div')
    line.innerHTML = '<code></code>'
    line.firstChild.textContent = (code ?? '……') + '  ' + method + '  ' + path
    if (code !== '00000') line.style.color = '#ee0a24'
    return line
  }))
}
const send = async (method, path, body) =>
  show(await (await fetch('/simulator/' + path, { method, body, headers: body ? { 'content-type': 'application/json' } : {} })).json())
addEventListener('click', ({ target: { dataset } }) => {
  if (dataset?.path) send(dataset.method, dataset.path, dataset.body === 'null' ? undefined : dataset.body)
})
send('GET', 'state')
setInterval(() => send('GET', 'state'), 2000)`,
  })
}
