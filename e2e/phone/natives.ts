type Members = Record<string, unknown>

const nothing = () => undefined

/** A module of the phone: it has every method that anybody asks for, and answers what is told here. */
const moduleOf = (members: Members = {}, method: () => unknown = nothing) =>
  new Proxy({ getConstants: () => ({}), ...members } as Members, {
    has: () => true,
    get(own, name) {
      if (Object.hasOwn(own, name)) return own[name as string]
      // What these would say of an object is not true of a module.
      if (typeof name === 'symbol' || ['then', 'default', '__esModule'].includes(name)) return undefined
      return /^[A-Z]/.test(name as string) ? EventEmitter : method
    },
  })

const modulesOf = (known: Record<string, unknown>, absent: RegExp, method?: () => unknown) =>
  new Proxy(known, {
    get(own, name) {
      if (typeof name === 'symbol' || name === '__esModule' || absent.test(name)) return undefined
      own[name] ??= moduleOf({}, method)
      return own[name]
    },
  })

const withConstants = (constants: Members, methods: Members = {}) =>
  moduleOf({ ...constants, ...methods, getConstants: () => constants })

const size = { width: 375, height: 812, scale: 3, fontScale: 1 }
const insets = { top: 40, bottom: 20, left: 0, right: 0 }

/** The texts that the app has stored. */
function storage(texts: Map<string, string>) {
  const later = (answer: (...given: unknown[]) => void, ...given: unknown[]) => setImmediate(answer, ...given)
  return moduleOf({
    multiGet: (keys: string[], answer: () => void) =>
      later(
        answer,
        null,
        keys.map((key) => [key, texts.get(key) ?? null]),
      ),
    multiSet: (pairs: [string, string][], answer: () => void) => {
      for (const [key, text] of pairs) texts.set(key, text)
      later(answer, null)
    },
    multiRemove: (keys: string[], answer: () => void) => {
      for (const key of keys) texts.delete(key)
      later(answer, null)
    },
  })
}

export interface Extras {
  pageKey: string
  params: object
}

/** The push service on a phone. One notification may have started the app: it hears of that when it begins push. */
export function createPush(system: 'android' | 'ios', tell: (event: string, data: object) => void, starting?: Extras) {
  let alias = ''
  let kept = starting
  const tap = ({ pageKey, params }: Extras) =>
    tell('NotificationEvent', {
      notificationEventType: 'notificationOpened',
      extras: { pageKey, params: system === 'android' ? JSON.stringify(params) : params },
    })
  const begin = () => {
    if (kept) setImmediate(tap, kept)
    kept = undefined
  }
  const register = (answer: (answer: object) => void) => setImmediate(answer, { registerID: 'phone' })
  const know = (request: { alias?: string }) => {
    alias = request.alias ?? ''
    setImmediate(tell, 'TagAliasEvent', { code: 0, sequence: 0, alias })
  }
  const module = moduleOf({
    init: begin,
    setupWithConfig: begin,
    getRegistrationID: register,
    getRegisterId: register,
    setAlias: know,
    deleteAlias: know,
  })
  return { module, tap, alias: () => alias }
}

/** React Native's own modules and those of its libraries. `statusBar` keeps the styles that the app has given it. */
export const nativeModules = (
  networking: Members,
  push: Members,
  stored: Map<string, string>,
  statusBar: string[],
  dom: Members,
) =>
  modulesOf(
    {
      // The phone is in dark mode, and tells so to an app that is left while it starts.
      Appearance: moduleOf({ getColorScheme: () => 'dark' }),
      DeviceInfo: withConstants({ Dimensions: { window: size, screen: size }, isEdgeToEdge: true }),
      JPushModule: push,
      ImageLoader: moduleOf({ getSize: async () => [100, 100], getSizeWithHeaders: async () => size }),
      NativeDOMCxx: moduleOf(dom),
      NativeMicrotasksCxx: { queueMicrotask },
      Networking: moduleOf(networking),
      PermissionsAndroid: moduleOf({ checkPermission: async () => true }),
      PlatformConstants: withConstants({
        Version: 34,
        osVersion: '18.0',
        interfaceIdiom: 'phone',
        uiMode: 'normal',
        reactNativeVersion: { major: 0, minor: 88, patch: 2 },
      }),
      PlatformLocalStorage: storage(stored),
      RNCAsyncStorage: storage(stored),
      RNCCameraRoll: moduleOf({ getPhotos: async () => ({ edges: [{ node: { image: { uri: 'ph://1' } } }] }) }),
      RNCSafeAreaContext: withConstants({ initialWindowMetrics: { insets, frame: { x: 0, y: 0, ...size } } }),
      RNDeviceInfo: withConstants(
        { appName: 'Tavio', appVersion: '3.6.0', brand: 'phone', bundleId: 'com.lumora.tavioapp.dev', deviceId: '1' },
        { getDeviceNameSync: () => '手机', getUniqueIdSync: () => '1' },
      ),
      StatusBarManager: withConstants({ HEIGHT: insets.top }, { setStyle: (style: string) => statusBar.push(style) }),
    },
    /^(EX|NativeReactDevTools|NativeUnimodule|Expo)/,
  )

class EventEmitter {
  addListener = () => ({ remove: nothing })
  removeListener = nothing
  removeAllListeners = nothing
  listenerCount = () => 0
  emit = nothing
  release = nothing
}

class Response extends EventEmitter {
  status = 200
  _rawHeaders = []
  text = async () => '{}'
}

const granted = async () => ({ status: 'granted', granted: true })

/** The global object of Expo's modules. */
export const expo = () => ({
  EventEmitter,
  NativeModule: class extends EventEmitter {},
  SharedObject: class extends EventEmitter {},
  SharedRef: class extends EventEmitter {},
  getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
  modules: modulesOf(
    {
      ExpoCamera: moduleOf({ getCameraPermissionsAsync: granted, requestCameraPermissionsAsync: granted }),
      ExpoCrypto: moduleOf({ randomUUID: () => crypto.randomUUID() }),
      ExpoFetchModule: {
        NativeRequest: class extends EventEmitter {
          start = async () => {}
          cancel = nothing
        },
        NativeResponse: Response,
      },
      ExpoFontLoader: moduleOf({ getLoadedFonts: () => [] }),
      ExpoVideo: {
        VideoPlayer: class extends EventEmitter {
          play = nothing
        },
      },
      ExponentConstants: { manifest: '{}' },
    },
    /Updates|DevLauncher|DevMenu|NativeModulesProxy|ExpoGo/,
    async () => undefined,
  ),
})

/** The animation library's own engine: nothing moves. */
export const worklets = () =>
  new Proxy({} as Members, {
    get: (_own, name) => (/^(create|make)/.test(String(name)) ? () => ({}) : nothing),
  })
