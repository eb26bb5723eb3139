import { Component, startTransition } from 'react'
import { UIManager, type ScrollViewProps } from 'react-native'
// @ts-expect-error The browser build comes without types.
import ScrollViewBase from 'react-native-web/dist/exports/ScrollView/ScrollViewBase'
// @ts-expect-error The same.
import { focusProps } from 'react-native-web/dist/modules/forwardedProps'
// @ts-expect-error The same.
import VirtualizedList from 'react-native-web/dist/vendor/react-native/VirtualizedList'
// @ts-expect-error The same.
import CellRenderer from 'react-native-web/dist/vendor/react-native/VirtualizedList/VirtualizedListCellRenderer'
import { shallowEqual } from 'react-redux'

// A virtualised list keeps the focused row and those around it, however far it is scrolled. It needs this event
// for that, which react-native-web doesn't forward: the row would unmount, and the focus would be lost.
Object.assign(focusProps, { onFocusCapture: true })

type List = Component<{ inverted?: boolean }>

const { setupWebWheelHandler } = VirtualizedList.prototype

Object.assign(VirtualizedList.prototype, {
  // Renders the next rows as a transition, in small pieces: otherwise each row would block scrolling.
  setState(this: List, ...change: Parameters<List['setState']>) {
    startTransition(() => Component.prototype.setState.apply(this, change))
  },
  // Lists listen to the mouse's wheel, for which scrolling has to wait. Only inverted lists need that.
  setupWebWheelHandler(this: List) {
    if (this.props.inverted) setupWebWheelHandler.call(this)
  },
})

type Cell = Component<object, { separatorProps: object }>

// `memo` for rows, as on phones: otherwise a list would also re-render all its other rows.
Object.assign(CellRenderer.prototype, {
  shouldComponentUpdate(this: Cell, props: Cell['props'], { separatorProps }: Cell['state']) {
    // Each render passes a new function here, though it does the same.
    const same = { onCellFocusCapture: null }
    return (
      !shallowEqual({ ...this.props, ...same }, { ...props, ...same }) ||
      !shallowEqual(this.state.separatorProps, separatorProps)
    )
  },
})

type MeasureCallback = (x: number, y: number, width: number, height: number) => void

// Lists measure each row relative to its parent. react-native-web would calculate that from the edges of the
// page, through everything around the list.
Object.assign(UIManager, {
  measure(view: HTMLElement | null, callback: MeasureCallback) {
    setTimeout(() => {
      const parent = view?.parentElement
      if (!view?.isConnected || !parent) return
      // A covered screen has no size in a browser. It keeps its last one, as on phones: otherwise lists and
      // sheets would visibly change their layout each time the user comes back.
      if (!view.getClientRects().length) return
      const { offsetLeft, offsetTop, offsetWidth, offsetHeight, offsetParent } = view
      const [left, top] =
        offsetParent === parent
          ? [parent.scrollLeft - parent.clientLeft, parent.scrollTop - parent.clientTop]
          : [parent.offsetLeft, parent.offsetTop]
      callback(offsetLeft - left, offsetTop - top, offsetWidth, offsetHeight)
    })
  },
})

const { render } = ScrollViewBase

// The last scroll event is delayed. If its screen has been covered by then, it reads every position as 0: a list would
// render its first rows, and be empty where the user comes back to.
ScrollViewBase.render = ({ onScroll, ...props }: ScrollViewProps, ref: unknown) => {
  const report: typeof onScroll = (event) => {
    if (event.nativeEvent.layoutMeasurement.width > 0) onScroll?.(event)
  }
  // By this name, public/index.html prints also what is scrolled out of view.
  return render({ ...props, onScroll: report, dataSet: { scroll: '' } }, ref)
}

// Otherwise a finished entering animation would run again each time its screen becomes visible.
document.addEventListener('animationend', ({ target }) => {
  if (target instanceof HTMLElement) target.style.animationName = ''
})
