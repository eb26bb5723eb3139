import {
  ANIMATION_SOURCE,
  ANIMATION_STATUS,
  KEYBOARD_STATUS,
  SCROLLABLE_TYPE,
  useBottomSheetInternal,
} from '@gorhom/bottom-sheet'
import { useEffect, useEffectEvent, useRef } from 'react'
import { Platform, type ViewStyle } from 'react-native'
import {
  useAnimatedReaction,
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
} from 'react-native-reanimated'
import { scheduleOnRN, scheduleOnUI } from 'react-native-worklets'
import { useShownKeyboard } from 'app/platform/views/keyboard'
import { CLOSED_BOTTOM_SHEET_INDEX } from './bottomSheetStyles'

// Only this file touches the private state of the sheet's package, and for its sake package.json names
// one exact version. Each hook says what the package itself lacks, and can go once a version has that.

const isBrowser = Platform.OS === 'web'

export type SheetPlace = 'closed' | 'moving' | 'resting'

type SheetReports = {
  onPlace: (place: SheetPlace, previous: SheetPlace | null) => void
  /** The sheet can be moved. */
  onReady: () => void
  /** The sheet can't be measured, since its screen is not drawn. */
  onHidden: () => void
  /** Like the two above, but silent before the sheet was first measured. */
  onMeasuredChange: (isMeasured: boolean) => void
  /** The sheet is on its way to where its point no longer is. */
  onMissed: () => void
  /** The sheet slides to its lowest point, or out of sight where that is no bar. */
  onLeavingChange: (isLeaving: boolean) => void
  onRaisedChange: (isRaised: boolean) => void
}

/**
 * Tells where the sheet around it stands, and keeps it there. The package tells only of moves that it
 * has ended itself, and loses the place of a sheet whose screen is covered or measured late.
 */
export function useSheetReports(
  { startIndex, hasBar }: { startIndex: number; hasBar: boolean },
  {
    onPlace,
    onReady,
    onHidden,
    onMeasuredChange,
    onMissed,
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
  const lastPlace = useSharedValue<SheetPlace | null>(null)
  /** The last point at which the sheet stood still; null before it was measured. */
  const restIndex = useSharedValue<number | null>(null)
  const isHidden = useSharedValue(true)

  useAnimatedReaction(
    () => {
      const { containerHeight, handleHeight } = animatedLayoutState.get()
      // In a browser a screen that is drawn below another one has no height yet, and all places are the same.
      return containerHeight > 0 && handleHeight >= 0 && !!animatedDetentsState.get().detents
    },
    (isReady, wasReady) => {
      // Each measurement comes here, and must not stop the sheet on its way.
      if (isReady === wasReady) return
      isHidden.set(!isReady)
      if (!isReady) {
        if (restIndex.get() !== null) scheduleOnRN(onMeasuredChange, false)
        scheduleOnRN(onHidden)
        return
      }
      // The package forgets the start when it measures the handle after the screen, and where the sheet
      // stood when it measures a screen that was covered.
      const index = restIndex.get() ?? startIndex
      const start = animatedDetentsState.get().detents?.[index]
      const isNew = restIndex.get() === null
      if (start !== undefined && !isNew) animatedPosition.set(start)
      if (start !== undefined && isNew) {
        // A sheet drawn in a covered screen counts as lowered there, until a movement ends elsewhere.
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
      // A screen that comes back is measured piece by piece, and a closed sheet seems open meanwhile.
      if (isHidden.get()) return
      // A sheet that has lost its height seems open, too, while its screen is being covered.
      if (openPosition !== undefined && openPosition === closedPosition) return
      // The package leaves a closed sheet where the window used to end; in a higher one it would show.
      const wasClosed = previous?.closedPosition && previous.position >= previous.closedPosition
      const isRunning = animatedAnimationState.get().status === ANIMATION_STATUS.RUNNING
      if (wasClosed && !isRunning && closedPosition && closedPosition !== previous.closedPosition) {
        animatedPosition.set(closedPosition)
        return
      }
      // Without motion a sheet is up before anything below could see where it went.
      const isUpAtOnce = wasClosed && !isRunning && position !== closedPosition
      if (isUpAtOnce && !animatedDetentsState.get().detents?.includes(position)) {
        scheduleOnRN(onMissed)
      }
      const moved = Number.isInteger(index) ? 'resting' : 'moving'
      const place = index <= CLOSED_BOTTOM_SHEET_INDEX ? 'closed' : moved
      if (place !== 'moving') restIndex.set(index)
      if (place === lastPlace.get()) return
      scheduleOnRN(onPlace, place, lastPlace.get())
      lastPlace.set(place)
    },
  )
  useAnimatedReaction(
    () => {
      const { source, nextPosition } = animatedAnimationState.get()
      return source === ANIMATION_SOURCE.USER ? nextPosition : undefined
    },
    (target, previous) => {
      if (target === undefined || target === previous) return
      // The package looks up a point, and goes there a moment later. Where new content has moved the point
      // in between, it would stop at the old height, with buttons below the edge.
      const { detents, closedDetentPosition } = animatedDetentsState.get()
      const isGone = target !== closedDetentPosition && !detents?.includes(target)
      if (isGone) scheduleOnRN(onMissed)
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
 * Makes the height of content one of the sheet's points. Gives the setter for it, and the style by which the
 * frame of higher content than the window scrolls in a browser.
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
    const room = containerHeight - handleHeight
    // A frame that scrolls would keep a finger from dragging the sheet.
    return containerHeight > 0 && (height.get() ?? 0) > room
      ? { maxHeight: room, overflow: 'auto' as ViewStyle['overflow'] }
      : { maxHeight: 'none' as ViewStyle['maxHeight'], overflow: 'visible' }
  })

  return { setHeight: (contentHeight: number) => height.set(contentHeight), scrolling }
}

/** How far the sheet's list is scrolled. The package handles each scroll itself, and hands on none. */
export function useListOffset() {
  const { animatedScrollableState } = useBottomSheetInternal()
  return useDerivedValue(() => animatedScrollableState.get().contentOffsetY)
}

type SheetState = NonNullable<ReturnType<typeof useBottomSheetInternal>>
type KeyboardOfSheet = SheetState['animatedKeyboardState']

function follow(keyboard: KeyboardOfSheet, field: number) {
  'worklet'
  keyboard.set((state) => ({ ...state, target: field }))
}

function leave(keyboard: KeyboardOfSheet, field: number) {
  'worklet'
  keyboard.set((state) => (state.target === field ? { ...state, target: undefined } : state))
}

function resize(keyboard: KeyboardOfSheet, height: number) {
  'worklet'
  keyboard.set((state) => (state.status === KEYBOARD_STATUS.SHOWN ? { ...state, height } : state))
}

/**
 * Has the sheet make room for the keyboard of a field, also for one that grows, of which Android doesn't tell the
 * package. The package's own field changes a copy of what the second thread knows, and so can bring back a keyboard
 * that has just gone.
 */
export function useSheetKeyboard() {
  const { animatedKeyboardState: keyboard } = useBottomSheetInternal()
  const written = useRef<number>(undefined)
  const leaveField = () => {
    if (written.current !== undefined) scheduleOnUI(leave, keyboard, written.current)
    written.current = undefined
  }
  useShownKeyboard((height) => scheduleOnUI(resize, keyboard, height))
  const leaveLast = useEffectEvent(leaveField)
  useEffect(() => () => leaveLast(), [])
  return {
    followField(field: number) {
      written.current = field
      scheduleOnUI(follow, keyboard, field)
    },
    leaveField,
  }
}
