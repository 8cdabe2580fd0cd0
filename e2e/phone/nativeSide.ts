export const frame = { x: 0, y: 0, width: 390, height: 844 }
const window = { ...frame, scale: 2, fontScale: 1 }

/** What the app must hear to start and to run as on a phone, by the name it asks for. */
const answers: Record<string, unknown> = {
  'PlatformConstants.getConstants': () => ({ reactNativeVersion: {} }),
  'DeviceInfo.getConstants': () => ({ Dimensions: { window, screen: window } }),
  'IntentAndroid.getInitialURL': async () => null,
  'RNCNetInfo.getCurrentState': async () => ({ type: 'wifi', isConnected: true, isInternetReachable: true }),
  // Else the app takes itself for a guest in Expo's own app.
  ExpoGo: undefined,
  NativeReactNativeFeatureFlagsCxx: new Proxy({}, { get: () => () => false }),
  // React draws in steps, and ends each by this clock: without one it never would.
  'NativePerformanceCxx.now': () => performance.now(),
  'NativeMicrotasksCxx.queueMicrotask': queueMicrotask,
  'NativeDOMCxx.getParentNode': () => null,
  // Nothing is animated, so every animated value is still the one it began with.
  'worklets.synchronizableGetDirty': () => false,
}

type StandIn = Record<string, unknown>

/** Stands for all else on the native side: can be read, called and constructed, however deep, and does nothing. */
function standIn(name = ''): StandIn {
  const silent = function () {
    const nothing = standIn(`${name}()`)
    return name.endsWith('Async') ? Promise.resolve(nothing) : nothing
  }
  return new Proxy(silent as unknown as StandIn, {
    get(own, key) {
      // The app may have put something there itself.
      if (Object.hasOwn(own, key)) return Reflect.get(own, key)
      // Some of it is read as JSON.
      if (key === Symbol.toPrimitive) return () => 'null'
      // With a "then" it would pass for a promise, one that never settles.
      if (typeof key === 'symbol' || key === 'then') return undefined
      const inner = name ? `${name}.${key}` : key
      return inner in answers ? answers[inner] : standIn(inner)
    },
  })
}

const native = standIn()
class Shared {}

/** These modules, and a stand-in for every other. */
const withRest = (modules: object) =>
  new Proxy(native, { get: (_, name) => Reflect.get(modules, name) ?? Reflect.get(native, name) })

/** What a phone's JavaScript engine offers the app, besides the language itself. `modules` are this phone's own. */
export const createGlobals = (views: object, modules: object, complain: (words: string) => void) => ({
  console: { ...console, log: () => undefined, error: (words: unknown) => complain(String(words)) },
  ...{ performance, queueMicrotask, TextEncoder, TextDecoder, atob, btoa },
  ...{ setTimeout, clearTimeout, setInterval, clearInterval, setImmediate },
  requestAnimationFrame: (draw: (time: number) => void) => setTimeout(() => draw(performance.now()), 16),
  cancelAnimationFrame: clearTimeout,
  HermesInternal: { hasPromise: () => true, useEngineQueue: () => true },
  RN$Bridgeless: true,
  RN$LegacyInterop_UIManager_getConstants: () => ({}),
  RN$LegacyInterop_UIManager_getConstantsForViewManager: () => null,
  nativeFabricUIManager: new Proxy(views, { get: (_, name) => Reflect.get(views, name) ?? native.views }),
  nativeModuleProxy: withRest(modules),
  __turboModuleProxy: (name: string) =>
    name === 'ExceptionsManager'
      ? { reportException: ({ message }: Error) => complain(message) }
      : withRest(modules)[name],
  __workletsModuleProxy: native.worklets,
  __reanimatedModuleProxy: native.reanimated,
  expo: {
    ...{
      modules: withRest(modules),
      EventEmitter: Shared,
      SharedObject: Shared,
      SharedRef: Shared,
      NativeModule: Shared,
    },
    getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
  },
})
