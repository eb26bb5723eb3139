import {
  ANIMATION_SOURCE,
  ANIMATION_STATUS,
  KEYBOARD_STATUS,
  SCROLLABLE_TYPE,
  useBottomSheetInternal,
} from '@gorhom/bottom-sheet'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { Platform, type ViewStyle } from 'react-native'
import type Animated from 'react-native-reanimated'
import {
  scrollTo,
  useAnimatedReaction,
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
  type AnimatedRef,
} from 'react-native-reanimated'
import { scheduleOnRN, scheduleOnUI } from 'react-native-worklets'
import { useShownKeyboard } from 'app/platform/views/keyboard'
import { CLOSED_BOTTOM_SHEET_INDEX } from './bottomSheetStyles'

// Only this file uses the internal state of the sheet package, which is why package.json pins an exact version of it.
// Each hook says what the package lacks, and can be removed once a version has that.

const isBrowser = Platform.OS === 'web'

export type SheetStatus = 'closed' | 'moving' | 'resting'

type SheetReports = {
  onStatusChange: (status: SheetStatus, previous: SheetStatus | null) => void
  /** The sheet can be moved. */
  onReady: () => void
  /** The sheet can't be measured, since its screen is hidden. */
  onHidden: () => void
  /** Like the two above, but not called before the sheet was first measured. */
  onMeasuredChange: (isMeasured: boolean) => void
  /** The snap point has moved, and the sheet is animating to its old position. */
  onSnapPointMoved: () => void
  /** The sheet slides down to its bar, or out of sight if it has none. */
  onLeavingChange: (isLeaving: boolean) => void
  onRaisedChange: (isRaised: boolean) => void
}

/**
 * Reports the state of the sheet around it, and corrects the sheet's position. The package reports only animations
 * that it has finished itself, and loses the position of a sheet whose screen is covered or measured late.
 */
export function useSheetReports(
  { startIndex, hasBar }: { startIndex: number; hasBar: boolean },
  {
    onStatusChange,
    onReady,
    onHidden,
    onMeasuredChange,
    onSnapPointMoved,
    onLeavingChange,
    onRaisedChange,
  }: SheetReports,
) {
  const {
    animatedAnimationState,
    animatedDetentsState,
    animatedIndex,
    animatedLayoutState,
    animatedPosition,
    animateToPosition,
    stopAnimation,
  } = useBottomSheetInternal()
  const lastStatus = useSharedValue<SheetStatus | null>(null)
  /** The last snap point at which the sheet settled; null before it was measured. */
  const restIndex = useSharedValue<number | null>(null)
  const isHidden = useSharedValue(true)

  useAnimatedReaction(
    () => {
      const { containerHeight, handleHeight } = animatedLayoutState.get()
      // In a browser, a screen that is rendered below another one has no height yet, so that all positions are equal.
      return containerHeight > 0 && handleHeight >= 0 && !!animatedDetentsState.get().detents
    },
    (isReady, wasReady) => {
      // This runs after each measurement, which must not stop an animation.
      if (isReady === wasReady) return
      isHidden.set(!isReady)
      if (!isReady) {
        if (restIndex.get() !== null) scheduleOnRN(onMeasuredChange, false)
        scheduleOnRN(onHidden)
        return
      }
      // The package loses the initial snap point if it measures the handle after the screen, and the current one if
      // it measures a screen that was covered.
      const index = restIndex.get() ?? startIndex
      const start = animatedDetentsState.get().detents?.[index]
      const isNew = restIndex.get() === null
      if (start !== undefined && !isNew) animatedPosition.set(start)
      if (start !== undefined && isNew) {
        // The package takes a sheet that was rendered in a covered screen for lowered, until an animation ends at
        // another position.
        stopAnimation()
        animatedPosition.set(start + 1)
        animateToPosition(start, ANIMATION_SOURCE.MOUNT, 0, { duration: 0 })
      }
      restIndex.set(index)
      scheduleOnRN(onMeasuredChange, true)
      scheduleOnRN(onReady)
    },
  )
  useAnimatedReaction(
    () => ({
      index: animatedIndex.get(),
      position: animatedPosition.get(),
      closedPosition: animatedDetentsState.get().closedDetentPosition,
      openPosition: animatedDetentsState.get().highestDetentPosition,
    }),
    ({ index, position, closedPosition, openPosition }, previous) => {
      // A screen that becomes visible again is measured in steps. Meanwhile a closed sheet seems open.
      if (isHidden.get()) return
      // While its screen is being covered, a sheet that has lost its height seems open, too.
      if (openPosition !== undefined && openPosition === closedPosition) return
      // When the window grows, the package leaves a closed sheet at the old bottom edge, where it would be visible.
      const wasClosed = previous?.closedPosition && previous.position >= previous.closedPosition
      const isRunning = animatedAnimationState.get().status === ANIMATION_STATUS.RUNNING
      if (wasClosed && !isRunning && closedPosition && closedPosition !== previous.closedPosition) {
        animatedPosition.set(closedPosition)
        return
      }
      // Without an animation, a sheet has opened before the reaction below could check its target.
      const hasOpenedInstantly = wasClosed && !isRunning && position !== closedPosition
      if (hasOpenedInstantly && !animatedDetentsState.get().detents?.includes(position)) {
        scheduleOnRN(onSnapPointMoved)
      }
      const moved = Number.isInteger(index) ? 'resting' : 'moving'
      const status = index <= CLOSED_BOTTOM_SHEET_INDEX ? 'closed' : moved
      if (status !== 'moving') restIndex.set(index)
      if (status === lastStatus.get()) return
      scheduleOnRN(onStatusChange, status, lastStatus.get())
      lastStatus.set(status)
    },
  )
  useAnimatedReaction(
    () => {
      const { source, nextPosition } = animatedAnimationState.get()
      return source === ANIMATION_SOURCE.USER ? nextPosition : undefined
    },
    (target, previous) => {
      if (target === undefined || target === previous) return
      // The package reads the position of a snap point, and starts the animation a moment later. If new content has
      // moved the snap point in between, the sheet would stop at the old height, with buttons below the edge.
      const { detents, closedDetentPosition } = animatedDetentsState.get()
      const isStale = target !== closedDetentPosition && !detents?.includes(target)
      if (isStale) scheduleOnRN(onSnapPointMoved)
    },
  )
  useAnimatedReaction(
    () => {
      const { status, nextPosition } = animatedAnimationState.get()
      const { detents, closedDetentPosition } = animatedDetentsState.get()
      const lowest = hasBar ? detents?.[0] : closedDetentPosition
      return status === ANIMATION_STATUS.RUNNING && nextPosition === lowest
    },
    (isNow, was) => {
      if (isNow !== (was ?? false)) scheduleOnRN(onLeavingChange, isNow)
    },
  )
  useAnimatedReaction(
    () => animatedIndex.get() > 0,
    (isRaised, wasRaised) => {
      if (isRaised !== (wasRaised ?? false)) scheduleOnRN(onRaisedChange, isRaised)
    },
  )
}

/**
 * Makes the height of the content a snap point. Returns the setter for it, and a style for the frame of the content:
 * in a browser it scrolls if the content is higher than the window.
 *
 * The package's own view also reports a height that changes while the sheet closes; the package then
 * takes the sheet for open, and a later change makes it jump up again.
 */
export function useContentHeight() {
  const { animatedAnimationState, animatedLayoutState, animatedScrollableState } =
    useBottomSheetInternal()
  const height = useSharedValue<number | null>(null)

  useEffect(() => {
    animatedScrollableState.set((state) => ({
      ...state,
      contentOffsetY: 0,
      type: SCROLLABLE_TYPE.VIEW,
    }))
  }, [animatedScrollableState])

  useAnimatedReaction(
    () => (animatedAnimationState.get().nextIndex === -1 ? null : height.get()),
    (contentHeight) => {
      if (contentHeight === null) return
      animatedLayoutState.modify((state) => {
        'worklet'
        state.contentHeight = contentHeight
        return state
      })
    },
  )

  const scrolling = useAnimatedStyle(() => {
    if (!isBrowser) return {}
    const { containerHeight, handleHeight } = animatedLayoutState.get()
    const availableHeight = containerHeight - handleHeight
    // Only if needed: a frame that scrolls would keep the user from dragging the sheet.
    return containerHeight > 0 && (height.get() ?? 0) > availableHeight
      ? { maxHeight: availableHeight, overflow: 'auto' as ViewStyle['overflow'] }
      : { maxHeight: 'none' as ViewStyle['maxHeight'], overflow: 'visible' }
  })

  return { setHeight: (contentHeight: number) => height.set(contentHeight), scrolling }
}

/**
 * For phones: `maxHeight` is the height that is left for the content of an open sheet if it is higher than the window,
 * else null. The package then also takes the content for a list. Once the sheet has closed, it is back at its top.
 */
export function useScrolledContent(scroller: AnimatedRef<Animated.ScrollView>) {
  const { animatedIndex, animatedLayoutState, animatedScrollableState } = useBottomSheetInternal()
  const height = useSharedValue(0)
  const [maxHeight, setMaxHeight] = useState<number | null>(null)
  useAnimatedReaction(
    () => {
      const { containerHeight, handleHeight } = animatedLayoutState.get()
      const availableHeight = containerHeight - handleHeight
      const isOpen = animatedIndex.get() > CLOSED_BOTTOM_SHEET_INDEX
      return isOpen && containerHeight > 0 && height.get() > availableHeight
        ? availableHeight
        : null
    },
    (available, previous) => {
      if (available === previous) return
      scheduleOnRN(setMaxHeight, available)
      if (available !== null && previous !== null) return
      const type = available === null ? SCROLLABLE_TYPE.VIEW : SCROLLABLE_TYPE.SCROLLVIEW
      scrollTo(scroller, 0, 0, false)
      animatedScrollableState.set((state) => ({ ...state, contentOffsetY: 0, type }))
    },
  )
  return { maxHeight, setHeight: (contentHeight: number) => height.set(contentHeight) }
}

/**
 * A bottom margin for the frame of a list that is scrolled to its end. At a lower snap point, the package leaves the
 * content as high as at the highest one, so that its last rows are below the screen.
 */
export function useVisibleHeightStyle() {
  const { animatedDetentsState, animatedPosition } = useBottomSheetInternal()
  return useAnimatedStyle(() => {
    const { detents, highestDetentPosition = 0 } = animatedDetentsState.get()
    // The frame keeps its height while the sheet opens and closes.
    const position = Math.min(animatedPosition.get(), detents?.[0] ?? 0)
    return { marginBottom: Math.max(0, position - highestDetentPosition) }
  })
}

/** The scroll offset of the sheet's list. The package handles scroll events itself and doesn't pass them on. */
export function useListOffset() {
  const { animatedScrollableState } = useBottomSheetInternal()
  return useDerivedValue(() => animatedScrollableState.get().contentOffsetY)
}

type SheetState = NonNullable<ReturnType<typeof useBottomSheetInternal>>
type SheetKeyboard = SheetState['animatedKeyboardState']

function setKeyboardTarget(keyboard: SheetKeyboard, field: number) {
  'worklet'
  keyboard.set((state) => ({ ...state, target: field }))
}

function clearKeyboardTarget(keyboard: SheetKeyboard, field: number) {
  'worklet'
  keyboard.set((state) => (state.target === field ? { ...state, target: undefined } : state))
}

function setKeyboardHeight(keyboard: SheetKeyboard, height: number) {
  'worklet'
  keyboard.set((state) => (state.status === KEYBOARD_STATUS.SHOWN ? { ...state, height } : state))
}

/**
 * Makes the sheet leave room for the keyboard of a field, also when the keyboard grows, which Android doesn't report
 * to the package. The package's own field writes to a copy of the UI thread's state, and so can restore the room for
 * a keyboard that has just closed.
 */
export function useSheetKeyboard() {
  const { animatedKeyboardState: keyboard } = useBottomSheetInternal()
  const focusedField = useRef<number>(undefined)
  const untrackField = () => {
    if (focusedField.current !== undefined)
      scheduleOnUI(clearKeyboardTarget, keyboard, focusedField.current)
    focusedField.current = undefined
  }
  useShownKeyboard((height) => scheduleOnUI(setKeyboardHeight, keyboard, height))
  const untrackLast = useEffectEvent(untrackField)
  useEffect(() => () => untrackLast(), [])
  return {
    trackField(field: number) {
      focusedField.current = field
      scheduleOnUI(setKeyboardTarget, keyboard, field)
    },
    untrackField,
  }
}
