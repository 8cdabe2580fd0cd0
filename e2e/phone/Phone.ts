import { globSync, readFileSync } from 'node:fs'
import { setTimeout as pause } from 'node:timers/promises'
import { createContext, Script } from 'node:vm'
import type * as Navigation from '../../src/ui/navigation/go.ts'
import type * as Layers from '../../src/ui/layers/layers.ts'
import { Disk } from './Disk.ts'
import { createGlobals, frame } from './nativeSide.ts'
import { refusalsOf } from './refusals.ts'
import { SmsRetriever } from './SmsRetriever.ts'

type Props = Record<string, unknown>

/** A native view as the app asked for it. A changed one is a new record with the old handle. */
interface View {
  tag: number
  kind: string
  props: Props
  handle: object
  children: View[]
}

type Fire = (handle: object, event: string, details: object) => void

interface Call {
  method?: string
  headers?: Record<string, string>
  body?: string | { getParts: () => { fieldName: string; string: string }[] }
}

interface Surroundings {
  /** Hears what the app fails to catch, or reports as an error. */
  complain?: (words: string) => void
  /** That of an earlier phone, to start the app again. */
  disk?: Disk
  /** Where the app's code was loaded from. */
  scriptURL?: string
}

const [bundle] = globSync('build/phones/android/_expo/static/js/android/*.js')
if (!bundle) throw new Error('There is no bundle to run: npm test -- phones phone')
const code = readFileSync(bundle, 'utf8')
const script = new Script(code, { filename: bundle })

/** The number under which the bundle holds the file with this line. */
const fileWith = (line: string) => Number(/^\},(\d+),/m.exec(code.slice(code.indexOf(line)))?.[1])
const [navigationFile, layersFile] = ['function throughTab(', 'function subscribeToLayers('].map(fileWith)

const insets = { top: 24, right: 0, bottom: 48, left: 0 }

const family = (view: View): View[] => [view, ...view.children.flatMap(family)]
const textsOf = (views: View[]) =>
  views.filter(({ kind }) => kind === 'RCTRawText').map(({ props }) => String(props.text))

function requestOf(url: string, { method, headers, body }: Call = {}) {
  if (typeof body !== 'object') return new Request(url, { method, headers, body })
  const form = new FormData()
  for (const part of body.getParts()) form.append(part.fieldName, part.string)
  return new Request(url, { method, headers, body: form })
}

/** Thrown where the app cannot catch it. */
const endTheTest = (words: string) =>
  void setImmediate(() => {
    throw new Error(words)
  })

/**
 * Runs the bundle of a release in Node.js, with an imitation of the phone around it. It draws and animates nothing.
 * What the app fails to catch, or reports as an error, ends the test that is running, unless somebody listens.
 */
export class Phone {
  #views: View[] = []
  #greeted = new WeakSet<object>()
  #sms = new SmsRetriever()
  #fire: Fire = () => undefined
  #modules: Record<string, () => Record<string, (...details: unknown[]) => void>> = {}

  #require: <File>(file?: number) => File
  #calls = 0
  #changes = 0

  constructor(
    server: { fetch: (request: Request) => Promise<Response> },
    {
      complain = endTheTest,
      disk = new Disk(),
      scriptURL = 'assets://index.android.bundle',
    }: Surroundings = {},
  ) {
    const modules = {
      AvasOtpAutofill: this.#sms.module,
      FileSystem: disk.fileSystem,
      PlatformLocalStorage: disk.storage,
      SourceCode: { getConstants: () => ({ scriptURL }) },
    }
    const world = createContext({
      ...createGlobals(this.#viewManager(complain), modules, complain),
      RN$registerCallableModule: (name: string, module: () => never) => (this.#modules[name] = module),
    })
    world.global = world
    script.runInContext(world)
    this.#require = world.__r
    // Not sooner: while it loads, the app puts a fetch of its own there, which asks the native side.
    world.fetch = (url: string, call?: Call) => {
      this.#calls++
      return server.fetch(requestOf(url, call)).finally(() => this.#calls--)
    }
    this.#call('AppRegistry', 'runApplication', 'main', { rootTag: 1, initialProps: {}, fabric: true })
  }

  texts = () => textsOf(this.#all())

  waitFor = (text: string) => this.#until(`"${text}" to appear`, () => this.texts().includes(text))
  waitUntilGone = (text: string) => this.#until(`"${text}" to go`, () => !this.texts().includes(text))

  offers = (name: string) => Boolean(this.#named(name))
  isWaiting = () =>
    this.#all().some(({ kind, props }) => /ProgressBar/.test(kind) || props.role === 'progressbar')
  isBroken = () => this.texts().join('|').includes('Something went wrong|Retry')
  /** The name of the screen in front. */
  screen = () => this.#require<typeof Navigation>(navigationFile).navigationRef.getCurrentRoute()?.name

  /** Until no call is under way and nothing has been drawn for a moment. */
  async comeToRest() {
    let seen = -1
    await this.#until('the app to come to rest', () => {
      const isStill = this.#calls === 0 && seen === this.#changes
      seen = this.#changes
      return isStill
    })
  }

  /** Closes all that is open, and opens a screen as another screen would. */
  async open(...screen: Parameters<typeof Navigation.go>) {
    const { go, navigationRef } = this.#require<typeof Navigation>(navigationFile)
    const { getLayers, removeLayer } = this.#require<typeof Layers>(layersFile)
    const [root] = navigationRef.getRootState()!.routes
    const first =
      root?.name === 'Auth' ? { name: 'Login' } : { name: 'MainTabRoute', params: { screen: 'More' } }
    navigationRef.dispatch({ type: 'RESET', payload: { routes: [first] }, target: root?.state?.key })
    await this.comeToRest()
    for (const { id } of getLayers()) removeLayer(id)
    go(...screen)
    await this.comeToRest()
  }

  async press(name: string) {
    const { handle, tag } = await this.#find(name)
    const touch = { identifier: 0, target: tag, pageX: 0, pageY: 0, timestamp: Date.now() }
    const event = { ...touch, changedTouches: [touch] }
    this.#fire(handle, 'topTouchStart', { ...event, touches: [touch] })
    this.#fire(handle, 'topTouchEnd', { ...event, touches: [] })
  }

  async type(name: string, text: string) {
    const { handle, tag } = await this.#find(name)
    this.#fire(handle, 'topChange', { text, eventCount: 1, target: tag })
  }

  /** A text message for the app arrives, once the app waits for one. */
  async receiveSms(text: string) {
    await this.#until('the app to listen for a text message', () => this.#sms.isListening)
    this.#sms.receive(`${text}\n${SmsRetriever.hash}`)
  }

  pressBackKey = () => this.#call('RCTDeviceEventEmitter', 'emit', 'hardwareBackPress')

  #call(module: string, name: string, ...details: unknown[]) {
    this.#modules[module]!()[name]!(...details)
  }

  #all = () => this.#views.flatMap(family)

  /** By the name that a screen reader says. What lies on top comes last. */
  #named = (name: string) =>
    this.#all().findLast(
      (view) =>
        view.props.accessibilityLabel === name ||
        (view.props.accessible && textsOf(family(view)).join('') === name),
    )

  #find = (name: string) => this.#until(`"${name}" to appear`, () => this.#named(name))

  async #until<T>(event: string, look: () => T | false | undefined): Promise<T> {
    const end = Date.now() + 30_000
    while (Date.now() < end) {
      const found = look()
      if (found) return found
      await pause(20)
    }
    throw new Error(`Waited in vain for ${event}. There is: ${this.texts().join(' | ')}`)
  }

  /** Tells new views their size, as a phone does: some draw their content only then. */
  #greet() {
    for (const { kind, props, handle } of this.#all()) {
      if (this.#greeted.has(handle)) continue
      this.#greeted.add(handle)
      if (kind === 'RNCSafeAreaProvider') this.#fire(handle, 'topInsetsChange', { frame, insets })
      if (kind === 'RNCWebView')
        this.#fire(handle, 'topLoadingFinish', { url: (props.newSource as Props)?.uri })
      if (props.onLayout) this.#fire(handle, 'topLayout', { layout: frame })
    }
  }

  /** React never changes a view: it asks for a copy with the change, and in the end hands over the whole screen. */
  #viewManager(complain: (words: string) => void) {
    /** React Native's own views only: a library's may mean something else by the same name. */
    function checked(kind: string, props: Props) {
      if (kind.startsWith('RCT')) for (const refusal of refusalsOf(props)) complain(refusal)
      return props
    }
    const changed = (view: View, children: View[], props?: Props): View => ({
      ...view,
      children,
      props: { ...view.props, ...checked(view.kind, props ?? {}) },
    })
    return {
      createNode: (tag: number, kind: string, _root: number, props: Props | null, handle: object): View => ({
        tag,
        kind,
        props: checked(kind, props ?? {}),
        handle,
        children: [],
      }),
      cloneNode: (view: View) => changed(view, view.children),
      cloneNodeWithNewProps: (view: View, props: Props) => changed(view, view.children, props),
      cloneNodeWithNewChildren: (view: View, children: View[] = []) => changed(view, children),
      cloneNodeWithNewChildrenAndProps: (view: View, props: Props) => changed(view, [], props),
      createChildSet: () => [],
      appendChild: (parent: View, child: View) => parent.children.push(child),
      appendChildToSet: (views: View[], child: View) => views.push(child),
      completeRoot: (_root: number, views: View[]) => {
        this.#views = views
        this.#changes++
        setImmediate(() => this.#greet())
      },
      registerEventHandler: (fire: Fire) => (this.#fire = fire),
    }
  }
}
