import { Component, startTransition } from 'react'
import { UIManager } from 'react-native'
// @ts-expect-error The browser build comes without types.
import { focusProps } from 'react-native-web/dist/modules/forwardedProps'
// @ts-expect-error The same.
import VirtualizedList from 'react-native-web/dist/vendor/react-native/VirtualizedList'
// @ts-expect-error The same.
import CellRenderer from 'react-native-web/dist/vendor/react-native/VirtualizedList/VirtualizedListCellRenderer'
import { shallowEqual } from 'react-redux'

// A list keeps the row that has the focus, and those around it, however far it is scrolled. It hears of
// the focus by this event only, which the browser build would not hand on: the row went, and the focus too.
Object.assign(focusProps, { onFocusCapture: true })

type List = Component<{ inverted?: boolean }>

const { setupWebWheelHandler } = VirtualizedList.prototype

Object.assign(VirtualizedList.prototype, {
  // A list that is scrolled would draw its next row in one go. This way it does so in small pieces, between
  // which the page moves on.
  setState(this: List, ...change: Parameters<List['setState']>) {
    startTransition(() => Component.prototype.setState.apply(this, change))
  },
  // A list would follow the mouse's wheel by itself, and the page would wait for it. Only one that begins
  // at its end has to.
  setupWebWheelHandler(this: List) {
    if (this.props.inverted) setupWebWheelHandler.call(this)
  },
})

type Cell = Component<object, { separatorProps: object }>

// A list would also draw all its other rows again. On phones a row is compared first.
Object.assign(CellRenderer.prototype, {
  shouldComponentUpdate(this: Cell, props: Cell['props'], { separatorProps }: Cell['state']) {
    // Each drawing hands a row this function anew, though it does the same.
    const same = { onCellFocusCapture: null }
    return (
      !shallowEqual({ ...this.props, ...same }, { ...props, ...same }) ||
      !shallowEqual(this.state.separatorProps, separatorProps)
    )
  },
})

type Report = (x: number, y: number, width: number, height: number) => void

// A list asks for the place of each row in what holds it. The browser build would work that out from the
// edges of the page, through everything around the list.
Object.assign(UIManager, {
  measure(view: HTMLElement | null, report: Report) {
    setTimeout(() => {
      const around = view?.parentElement
      if (!view?.isConnected || !around) return
      // A covered screen has no size in a browser. On phones it keeps its own, and so it does here: lists
      // and sheets would be laid out anew, before one's eyes, each time that somebody comes back.
      if (!view.getClientRects().length) return
      const { offsetLeft, offsetTop, offsetWidth, offsetHeight, offsetParent } = view
      const [left, top] =
        offsetParent === around
          ? [around.scrollLeft - around.clientLeft, around.scrollTop - around.clientTop]
          : [around.offsetLeft, around.offsetTop]
      report(offsetLeft - left, offsetTop - top, offsetWidth, offsetHeight)
    })
  },
})

// An entering that has run would run again each time that its screen comes back into view.
document.addEventListener('animationend', ({ target }) => {
  if (target instanceof HTMLElement) target.style.animationName = ''
})
