import { readdirSync, readFileSync } from 'node:fs'
import { request } from 'node:http'
import { createContext, runInContext } from 'node:vm'
import { startSimulator } from '../../simulator/server'
import { type Account, accounts, missing, PASSWORD } from '../support'
import { createPush, type Extras, expo, nativeModules, worklets } from './natives'
import { createSurface, type PhoneView } from './surface'

export type PhoneSystem = 'android' | 'ios'

type Tell = (event: string, ...data: unknown[]) => void

/** The network of a phone: an emulator's address of the computer leads to the simulated platform. */
function createNetwork(system: PhoneSystem, platform: string, tell: Tell) {
  const underWay = new Set<number>()
  let ids = 0
  const send = (id: number, method: string, url: string, headers: [string, string][], body?: { string?: string }) => {
    underWay.add(id)
    const end = (error: string | null) => {
      underWay.delete(id)
      tell('didCompleteNetworkResponse', [id, error, false])
    }
    const call = request(url.replace(/^http:\/\/(10\.0\.2\.2|localhost):4300/, platform), {
      method,
      headers: Object.fromEntries(headers),
    })
    call.on('error', ({ message }) => end(message))
    call.on('response', (response) => {
      let text = ''
      response.setEncoding('utf8').on('data', (part) => {
        text += part
      })
      response.on('end', () => {
        tell('didReceiveNetworkResponse', [id, response.statusCode, response.headers, url])
        tell('didReceiveNetworkData', [id, text])
        end(null)
      })
    })
    call.end(body?.string)
  }
  interface Query {
    method: string
    url: string
    headers: Record<string, string>
    data: { string?: string }
  }
  const android = (method: string, url: string, id: number, headers: [string, string][], body: { string?: string }) =>
    send(id, method, url, headers, body)
  const ios = ({ method, url, headers, data }: Query, told: (id: number) => void) => {
    ids += 1
    told(ids)
    setImmediate(send, ids, method, url, Object.entries(headers), data)
  }
  return { isBusy: () => underWay.size > 0, module: { sendRequest: system === 'ios' ? ios : android } }
}

/**
 * The app as a phone runs it: its own bundle in an engine that knows no browser, over stand-ins for the phone's native
 * code, with a simulated platform of its own.
 */
export async function openPhone(
  system: PhoneSystem,
  startingNotification?: Extras,
  stored = new Map([['introduced', 'true']]),
) {
  const folder = `dist/phone/_expo/static/js/${system}`
  const code = readFileSync(`${folder}/${readdirSync(folder)[0]}`, 'utf8')
  const simulator = await startSimulator({ port: 0 })
  const errors: string[] = []
  const surface = createSurface(system === 'ios', (problem) => errors.push(problem))
  const callable = new Map<string, () => Record<string, (...given: unknown[]) => void>>()
  const tell: Tell = (event, ...data) =>
    callable
      .get('RCTDeviceEventEmitter')?.()
      .emit?.(event, ...data)
  const network = createNetwork(system, simulator.url, tell)
  const statusBar: string[] = []
  const push = createPush(system, tell, startingNotification)
  const modules = nativeModules(network.module, push.module, stored, statusBar, surface.dom)

  const engine = createContext({
    clearTimeout,
    clearInterval,
    queueMicrotask,
    TextEncoder,
    atob,
    // What the app still waits for ends with the test.
    setTimeout: (work: () => void, ms: number) => setTimeout(work, ms).unref(),
    setInterval: (work: () => void, ms: number) => setInterval(work, ms).unref(),
    requestAnimationFrame: (draw: (now: number) => void) => setTimeout(() => draw(performance.now()), 16),
    cancelAnimationFrame: clearTimeout,
    nativePerformanceNow: () => performance.now(),
    nativeLoggingHook: (text: string, level: number) => level > 2 && errors.push(text.split('\n', 1)[0] ?? ''),
    nativeFabricUIManager: surface.manager,
    nativeModuleProxy: modules,
    __turboModuleProxy: (name: string) => modules[name],
    __workletsModuleProxy: worklets(),
    __reanimatedModuleProxy: worklets(),
    expo: expo(),
    RN$Bridgeless: true,
    RN$registerCallableModule: (name: string, make: () => never) => callable.set(name, make),
    RN$LegacyInterop_UIManager_getConstants: () => ({ RNCMaskedView: { NativeProps: {} } }),
    RN$LegacyInterop_UIManager_getConstantsForViewManager: () => ({ NativeProps: {} }),
  })
  // The phones' engine is older than this one.
  runInContext(missing, engine)
  runInContext(code, engine)
  let rootTag = 1
  const drawScreens = () =>
    callable.get('AppRegistry')?.().runApplication?.('main', { rootTag, initialProps: {}, fabric: true })
  drawScreens()

  const text = (among?: PhoneView[]) =>
    surface
      .views(among)
      .map(({ type, props }) => (type === 'RCTRawText' ? props.text : ''))
      .join('')
  const seek = (id: string) => surface.views().find(({ props }) => props.testID === `com.lumora.tavioapp:id/${id}`)
  const find = (id: string): PhoneView => {
    const view = seek(id)
    if (!view) throw new Error(`There is no ${id} among: ${text()}`)
    return view
  }
  /** Presses what can be pressed in a view, or else the nearest around it. */
  const press = (view: PhoneView) => {
    const pressable = (among?: PhoneView[]) => surface.views(among).filter(({ props }) => props.onClick)
    const target = pressable([view])[0] ?? pressable().findLast((around) => surface.views([around]).includes(view))
    if (!target) throw new Error('Nothing here can be pressed.')
    surface.send(target, 'topClick')
  }
  const named = (name: string): PhoneView => {
    const view = surface
      .views()
      .findLast((view) => view.props.accessibilityLabel === name || (view.type === 'RCTView' && text([view]) === name))
    if (!view) throw new Error(`There is no ${name} among: ${text()}`)
    return view
  }
  /** The screens that lie on one another, the lowest first. */
  const stack = () => surface.views().find(({ type }) => type === 'RNSScreenStack')?.children ?? []
  /** An iPhone asks the screen on top of the stack, or what lies in it, and else takes dark letters. */
  const barOfScreen = () => {
    const asked = surface.views(stack().slice(-1)).findLast(({ props }) => props.statusBarStyle)
    return asked?.props.statusBarStyle ?? 'dark'
  }
  /** Android has a key for it; an iPhone takes the screen on top away and tells so. */
  const back = () => {
    const top = stack().slice(1).at(-1)
    if (system === 'android') tell('hardwareBackPress')
    else if (top) surface.send(top, 'topDismissed', { dismissCount: 1 })
  }
  /** Waits until the platform has answered everything and the app has drawn it. */
  const atRest = async () => {
    for (let quiet = 0; quiet < 6; quiet = network.isBusy() ? 0 : quiet + 1)
      await new Promise((resolve) => setTimeout(resolve, 50))
  }

  return {
    simulator,
    errors,
    text: () => text(),
    /** Whether some area has the given colour. */
    shows: (colour: number) => surface.views().some(({ props }) => Number(props.backgroundColor) >>> 0 === colour),
    /** "dark" or "light", as the user sees it now. */
    statusBar: () => (system === 'ios' ? barOfScreen() : statusBar.at(-1)?.replace('-content', '')),
    press: (id: string) => press(find(id)),
    /** As a finger does it: what scrolls around a view may keep the touch for itself. */
    async touch(name: string) {
      const view = named(name)
      const touch = { identifier: 0, timestamp: performance.now() }
      surface.send(view, 'topTouchStart', { touches: [touch], changedTouches: [touch] })
      surface.send(view, 'topTouchEnd', { touches: [], changedTouches: [touch] })
      await atRest()
    },
    /** Leaves the focus in the field, and the keyboard open. */
    async write(name: string, words: string) {
      const field = named(name)
      surface.send(field, 'topFocus')
      tell('keyboardDidShow', { endCoordinates: { height: 300, screenY: 512 } })
      surface.send(field, 'topChange', { text: words, eventCount: 1 })
      await atRest()
    },
    atRest,
    async login(account: Account) {
      await atRest()
      for (const view of surface.views()) if (view.props.onClick && text([view]) === '同意') press(view)
      await atRest()
      press(find('loginByCodeText'))
      await atRest()
      surface.send(find('phoneInput'), 'topChange', { text: accounts[account], eventCount: 1 })
      surface.send(find('passwordInput'), 'topChange', { text: PASSWORD, eventCount: 1 })
      press(find('checkbox'))
      await atRest()
      press(find('Button'))
      // A busy machine may rest before the login is even sent.
      for (let tries = 0; tries < 20 && seek('phoneInput'); tries++) await atRest()
      await atRest()
    },
    open: (route: string, params: object) => engine.tavio.open(route, params),
    back,
    push,
    /** As when its user swipes the app away: the screens go, but the app still runs. */
    swipeAway: () => engine.RN$stopSurface(rootTag),
    reopen() {
      rootTag += 10
      drawScreens()
    },
    emit: (event: string) => engine.tavio.emit(event),
    close: () => simulator.stop(),
  }
}
