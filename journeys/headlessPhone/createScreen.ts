import { loadYoga, type Node } from 'yoga-layout/load'
import { applyStyle } from './applyStyle'
import type { Clock } from './clock'
import type { TextMeasure } from './measureText'
import {
  allIn,
  bottomInsetOf,
  renderedProps,
  isField,
  isScroller,
  isText,
  type Box,
  type Fiber,
  type Identity,
  type Props,
  type View,
} from './view'

export type ScreenSize = {
  width: number
  height: number
  /** The safe area insets: what the system's bars cover. */
  insets: { top: number; bottom: number; left: number; right: number }
}

type Options = {
  size: ScreenSize
  clock: Clock
  texts: TextMeasure
  /** Copies a value into the app's JavaScript context. */
  toApp: (value: object) => object
  /** Is called with the commands that the app sends to a view, such as `focus`. */
  onCommand: (view: View, name: string) => void
  /** Phones also send each event to the UI thread. */
  sendToUiThread: (tag: number, name: string, event: object) => void
}

type Callback = (...numbers: number[]) => void

const emptyBox: Box = { x: 0, y: 0, width: 0, height: 0 }

/** The system sets the size of switches. Those of iPhones have been wider since iOS 26. */
const switchSizes: Record<string, Props> = {
  AndroidSwitch: { width: 47, height: 27 },
  RCTSwitch: { width: 65, height: 28 },
}

/** Android's theme adds padding to a text field whose style sets none. */
function fieldPadding(style: Props): Props {
  const isUnset = (...ends: string[]) => ends.every((end) => style[`padding${end}`] == null)
  return {
    ...(isUnset('', 'Horizontal', 'Left', 'Right') && { paddingHorizontal: 4 }),
    ...(isUnset('', 'Vertical', 'Top', 'Bottom') && { paddingTop: 10, paddingBottom: 11 }),
  }
}

/** `Node.DOCUMENT_POSITION_CONTAINED_BY` of browsers. */
const CONTAINED_BY = 16

const noOffset = { x: 0, y: 0 }

/** The translation in a view's transform. */
function translationOf({ transform }: Props) {
  if (!Array.isArray(transform)) return noOffset
  const steps = transform as Record<string, unknown>[]
  const sum = (name: string) =>
    steps.reduce((sum, { [name]: by }) => (typeof by === 'number' ? sum + by : sum), 0)
  return { x: sum('translateX'), y: sum('translateY') }
}

/** Mocks the native UI manager: lays out what React renders with Yoga, the layout engine of phones. */
export async function createScreen({
  size,
  clock,
  texts,
  toApp,
  onCommand,
  sendToUiThread,
}: Options) {
  const yoga = await loadYoga()
  const config = yoga.Config.create()
  config.setErrata(yoga.ERRATA_ALL)
  config.setPointScaleFactor(3)
  const blank = yoga.Node.create(config)
  const page = yoga.Node.create(config)

  let views: View[] = []
  /** React Native's own element around all views. React doesn't know it. */
  const documentElement: View = {
    name: 'RootView',
    props: {},
    children: [],
    identity: { tag: 0, fiber: {}, scroll: noOffset },
  }
  let isLayoutScheduled = false
  /** Where the app has moved the screen reader. */
  let readerFocus: Identity | undefined
  let dispatch = (_fiber: Fiber, _type: string, _event: object) => {}

  const send = ({ fiber, tag }: Identity, type: string, details: object = {}) =>
    void clock.start(() => {
      const event = toApp({ target: tag, ...details })
      sendToUiThread(tag, type.replace('top', 'on'), event)
      dispatch(fiber, type, event)
    })

  function scheduleLayout() {
    if (!isLayoutScheduled) clock.start(layOut)
    isLayoutScheduled = true
  }

  function layOut() {
    if (!isLayoutScheduled) return
    isLayoutScheduled = false
    fill(page, views)
    page.setWidth(size.width)
    page.setHeight(size.height)
    page.calculateLayout(size.width, size.height)
    for (const view of views) place(view, 0, 0)
  }

  function fill(node: Node, children: View[]) {
    while (node.getChildCount() > 0) node.removeChild(node.getChild(0))
    children.forEach((child, index) => node.insertChild(nodeOf(child), index))
  }

  /** The Yoga node of a view. Unchanged views keep their layout. */
  function nodeOf(view: View) {
    const { identity } = view
    const before = identity.view
    const node = (identity.node ??= yoga.Node.create(config))
    if (view === before) return node
    identity.view = view
    if (view.props !== before?.props) restyle(view, node)
    if (isText(view) || isField(view)) {
      if (before) node.markDirty()
      else node.setMeasureFunc((...room) => measureText(identity.view ?? view, ...room))
    } else if (view.children !== before?.children) {
      fill(node, view.children)
    }
    return node
  }

  /** Nothing gets higher than the room that is left: then a field scrolls, and any other text is cut. */
  function measureText(view: View, width: number, _: unknown, height: number, mode: number) {
    const size = texts.measure(view, width)
    const isLimited = mode === yoga.MEASURE_MODE_AT_MOST
    return isLimited ? { ...size, height: Math.min(size.height, height) } : size
  }

  function restyle(view: View, node: Node) {
    const style = { ...switchSizes[view.name], ...renderedProps(view) }
    if (view.name === 'RNCSafeAreaView') Object.assign(style, safePadding(style))
    if (view.name === 'AndroidTextInput') Object.assign(style, fieldPadding(style))
    node.copyStyle(blank)
    applyStyle(yoga, node, style)
    if (isScroller(view)) node.setOverflow(yoga.OVERFLOW_SCROLL)
    if (view.name.endsWith('ModalHostView')) {
      applyStyle(yoga, node, { position: 'absolute', width: size.width, height: size.height })
    }
  }

  function safePadding({ edges, ...style }: Props) {
    const modes = edges as Record<string, string>
    const paddings = Object.entries(size.insets).map(([side, inset]) => {
      const along = /left|right/.test(side) ? style.paddingHorizontal : style.paddingVertical
      const name = `padding${side[0].toUpperCase()}${side.slice(1)}`
      const own = Number(style[name] ?? along ?? style.padding ?? 0)
      const room = { additive: own + inset, maximum: Math.max(own, inset) }
      return [name, room[modes[side] as keyof typeof room] ?? own]
    })
    return Object.fromEntries(paddings)
  }

  function place(view: View, x: number, y: number) {
    const { identity, children } = view
    const node = identity.node!
    const before = identity.layout
    const isUnmoved = before && identity.origin?.x === x && identity.origin.y === y
    if (isUnmoved && !node.hasNewLayout()) return
    node.markLayoutSeen()
    identity.origin = { x, y }
    const { left, top, width, height } = node.getComputedLayout()
    const props = renderedProps(view)
    const moved = translationOf(props)
    identity.layout = { x: left, y: top, width, height }
    // A modal has a window of its own, wherever it is in the tree.
    const isWindow = view.name.endsWith('ModalHostView')
    const [startX, startY] = isWindow ? [0, 0] : [x + left, y + top]
    identity.box = { x: startX + moved.x, y: startY + moved.y, width, height }
    const isSame =
      before?.x === left && before.y === top && before.width === width && before.height === height
    if (props.onLayout && !isSame) send(identity, 'topLayout', { layout: identity.layout })
    if (!before) sendInitialEvents(view)
    if (isText(view) || isField(view)) return
    const { box, scroll } = identity
    for (const child of children) place(child, box.x - scroll.x, box.y - scroll.y)
  }

  /** Some native views send an event as soon as they are mounted. */
  function sendInitialEvents({ name, identity }: View) {
    const { insets, width, height } = size
    const frame = { x: 0, y: 0, width, height }
    if (name === 'RNCSafeAreaProvider') send(identity, 'topInsetsChange', { insets, frame })
    if (name.endsWith('ModalHostView')) send(identity, 'topShow')
    if (/MapView$|AIRMap$/.test(name)) send(identity, 'topMapReady')
  }

  /** Lays the screen out again after `size` has changed. */
  function resize() {
    for (const view of allIn(views))
      if (view.name === 'RNCSafeAreaProvider') sendInitialEvents(view)
    scheduleLayout()
  }

  function placeOf({ identity }: View) {
    layOut()
    return { layout: identity.layout ?? emptyBox, box: identity.box ?? emptyBox }
  }

  /** Changes a view's props without React. */
  const overrideProps =
    (kind: 'set' | 'animated') =>
    ({ identity }: View, props: Props) => {
      identity[kind] = { ...identity[kind], ...props }
      if (identity.view && identity.node) restyle(identity.view, identity.node)
      scheduleLayout()
    }

  function scrollTo(view: View, x: number, y: number) {
    layOut()
    const { identity } = view
    // The last child: on iPhones the refresh control comes first.
    const content = identity.view?.children.at(-1)?.identity.box
    const { box } = identity
    if (!content || !box) return
    const within = (value: number, most: number) => Math.max(0, Math.min(value, most))
    const scroll = {
      x: within(x, content.width - box.width),
      y: within(y, content.height + bottomInsetOf(view) - box.height),
    }
    if (scroll.x === identity.scroll.x && scroll.y === identity.scroll.y) return
    identity.scroll = scroll
    overrideProps('set')(view, {})
    const event = {
      contentOffset: identity.scroll,
      contentSize: { width: content.width, height: content.height },
      layoutMeasurement: { width: box.width, height: box.height },
      zoomScale: 1,
    }
    for (const type of ['topScroll', 'topMomentumScrollEnd']) send(identity, type, event)
  }

  function command(view: View, name: string, args: unknown[] = []) {
    if (name === 'scrollTo') scrollTo(view, Number(args[0]), Number(args[1]))
    if (name === 'scrollToEnd') scrollTo(view, Infinity, Infinity)
    if (name === 'focus') send(view.identity, 'topFocus')
    if (name === 'blur') send(view.identity, 'topBlur')
    onCommand(view, name)
  }

  /** The parent of a view in the last rendered tree. */
  function findParent(view: View, among = views, around = documentElement): View | undefined {
    for (const other of among) {
      if (other.identity === view.identity) return around
      const found = findParent(view, other.children, other)
      if (found) return found
    }
  }

  function copy(view: View, props?: Props | null, children = view.children): View {
    if (!props) return { ...view, children }
    const { identity } = view
    if (identity.set) for (const name of Object.keys(props)) delete identity.set[name]
    return { ...view, children, props: { ...view.props, ...props } }
  }

  /** The interface that React Native's renderer expects (`nativeFabricUIManager`). */
  const manager = {
    createNode(tag: number, name: string, _root: number, props: Props | null, fiber: Fiber) {
      const identity: Identity = { tag, fiber, scroll: { x: 0, y: 0 } }
      // react-native-worklets recognises host objects by this key, and passes them on as they are.
      return { name, props: props ?? {}, children: [], identity, REANIMATED_MAGIC_KEY: true }
    },
    cloneNode: (view: View) => copy(view),
    cloneNodeWithNewChildren: (view: View, children: View[] = []) =>
      copy(view, null, [...children]),
    cloneNodeWithNewProps: (view: View, props: Props) => copy(view, props),
    cloneNodeWithNewChildrenAndProps: (view: View, first: View[] | Props, props?: Props) =>
      props ? copy(view, props, [...(first as View[])]) : copy(view, first as Props, []),
    appendChild: (parent: View, child: View) => void parent.children.push(child),
    createChildSet: () => [],
    appendChildToSet: (set: View[], child: View) => void set.push(child),
    linkRootNode(_root: number, handle: Fiber) {
      documentElement.identity.fiber = handle
      return documentElement
    },
    completeRoot(_root: number, set: View[]) {
      views = set
      documentElement.identity.view = { ...documentElement, children: set }
      scheduleLayout()
    },
    registerEventHandler: (handler: typeof dispatch) => void (dispatch = handler),
    configureNextLayoutAnimation: (_: unknown, onEnd?: () => void) => onEnd && clock.start(onEnd),
    dispatchCommand: command,
    setNativeProps: overrideProps('set'),
    sendAccessibilityEvent: ({ identity }: View) => void (readerFocus = identity),
    setIsJSResponder() {},
    measure(view: View, callback: Callback) {
      const { layout, box } = placeOf(view)
      callback(layout.x, layout.y, box.width, box.height, box.x, box.y)
    },
    measureInWindow(view: View, callback: Callback) {
      const { x, y, width, height } = placeOf(view).box
      callback(x, y, width, height)
    },
    measureLayout(view: View, other: View, _fail: Callback, callback: Callback) {
      const [{ x, y, width, height }, from] = [placeOf(view).box, placeOf(other).box]
      callback(x - from.x, y - from.y, width, height)
    },
    getBoundingClientRect(view: View) {
      const { x, y, width, height } = placeOf(view).box
      return [x, y, width, height]
    },
    getParentNode: (view: View) => findParent(view, views)?.identity.fiber,
    getChildNodes: ({ identity }: View) =>
      (identity.view?.children ?? []).map((child) => child.identity.fiber),
    isConnected: (view: View) => Boolean(findParent(view, views)),
    compareDocumentPosition: ({ identity: { view } }: View, other: View) =>
      view && findParent(other, [view]) ? CONTAINED_BY : 0,
    unstable_getCurrentEventPriority: () => 0,
    unstable_DefaultEventPriority: 0,
    unstable_DiscreteEventPriority: 1,
    unstable_ContinuousEventPriority: 2,
    unstable_IdleEventPriority: 3,
  }

  return {
    manager,
    command,
    send,
    findParent,
    resize,
    animate: overrideProps('animated'),
    /** In the form that Reanimated's `measure` returns. */
    measure(view: View) {
      const { layout, box } = placeOf(view)
      return { ...layout, pageX: box.x, pageY: box.y }
    },
    getViews() {
      layOut()
      return views
    },
    getReaderFocus: () => readerFocus,
  }
}

export type Screen = Awaited<ReturnType<typeof createScreen>>
