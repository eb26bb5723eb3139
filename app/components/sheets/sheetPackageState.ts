import { ANIMATION_SOURCE, ANIMATION_STATUS, useBottomSheetInternal } from '@gorhom/bottom-sheet'
import { useAnimatedReaction, useSharedValue, type SharedValue } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { CLOSED_BOTTOM_SHEET_INDEX } from './bottomSheetStyles'

// Only this file reads the private state of the sheet's package, and for its sake package.json names one
// exact version. Nothing changes that state: sheets are moved by the package's public functions and points.
// Each hook says what the package itself lacks, and can go once a version has that.

/** The heights at which a sheet can stand. */
export type SheetPoints = SharedValue<(string | number)[]>

export type SheetPlace = 'closed' | 'moving' | 'resting'

type SheetReports = {
  onPlace: (place: SheetPlace, previous: SheetPlace | null) => void
  /** The sheet can be moved. When it has lost its place, that is told too. */
  onReady: (lostIndex?: number) => void
  /** It can't be measured, since its screen is not drawn. */
  onHidden: () => void
  /** Like the two above, but silent before the sheet was first measured. */
  onMeasuredChange: (isMeasured: boolean) => void
  /** The sheet is on its way to where its point no longer is. */
  onMissed: () => void
  /** The window has grown, and a closed sheet stands where it used to end. */
  onLeftInView: () => void
  /** It slides to its lowest point, or out of sight where that is no bar. */
  onLeavingChange: (isLeaving: boolean) => void
  onRaisedChange: (isRaised: boolean) => void
}

type SheetTraits = {
  startIndex: number
  hasBar: boolean
  /** Of a sheet that is as high as its content. */
  ownPoints?: SheetPoints
}

/** The package wants a point from the start. This one is there until the content has been measured. */
export const UNMEASURED_POINTS: (string | number)[] = [1]

/**
 * Tells where the sheet around it stands, and when it has to be put back there. The package tells only of
 * moves that it has ended itself, and loses the place of a sheet whose screen is covered or measured late.
 */
export function useSheetReports(
  { startIndex, hasBar, ownPoints }: SheetTraits,
  {
    onPlace,
    onReady,
    onHidden,
    onMeasuredChange,
    onMissed,
    onLeftInView,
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
  } = useBottomSheetInternal()
  const lastPlace = useSharedValue<SheetPlace | null>(null)
  /** The last point at which the sheet stood still; null before it was measured. */
  const restIndex = useSharedValue<number | null>(null)
  const isHidden = useSharedValue(true)

  useAnimatedReaction(
    () => {
      const { containerHeight, handleHeight } = animatedLayoutState.get()
      // A browser gives a covered screen no height, in which every place is the same.
      const isDrawn = containerHeight > 0 && handleHeight >= 0
      return isDrawn && ownPoints?.get()[0] !== UNMEASURED_POINTS[0]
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
      // The package forgets the start when it measures the handle after the screen, and may forget where
      // the sheet stood when it measures a screen that was covered.
      const index = restIndex.get() ?? startIndex
      const place = animatedDetentsState.get().detents?.[index]
      const isLost = place !== undefined && place !== animatedPosition.get()
      restIndex.set(index)
      scheduleOnRN(onReady, isLost ? index : undefined)
      scheduleOnRN(onMeasuredChange, true)
    },
  )
  useAnimatedReaction(
    () => ({
      index: animatedIndex.get(),
      position: animatedPosition.get(),
      closedPosition: animatedDetentsState.get().closedDetentPosition,
      openPosition: animatedDetentsState.get().highestDetentPosition,
    }),
    ({ index, closedPosition, openPosition }, previous) => {
      // A screen that comes back is measured piece by piece, and a closed sheet seems open meanwhile.
      if (isHidden.get()) return
      // So does one that has lost its height already, while its screen is being covered.
      if (openPosition !== undefined && openPosition === closedPosition) return
      const wasClosed = previous?.closedPosition && previous.position >= previous.closedPosition
      const isRunning = animatedAnimationState.get().status === ANIMATION_STATUS.RUNNING
      if (wasClosed && !isRunning && closedPosition && closedPosition !== previous.closedPosition) {
        scheduleOnRN(onLeftInView)
        return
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
 * Gives the setter for the height of content, which becomes the sheet's point.
 *
 * The package could measure content itself, but takes a sheet whose content changes while it closes for
 * open, and a later change makes it jump up again.
 */
export function useContentHeight(points: SheetPoints) {
  const { animatedAnimationState, animatedLayoutState } = useBottomSheetInternal()
  const height = useSharedValue(0)

  useAnimatedReaction(
    () => {
      const { containerHeight, handleHeight } = animatedLayoutState.get()
      const isClosing = animatedAnimationState.get().nextIndex === CLOSED_BOTTOM_SHEET_INDEX
      // A browser gives a covered screen, and all that is in it, no height.
      const isMeasured = containerHeight > 0 && handleHeight >= 0 && height.get() > 0
      return isClosing || !isMeasured ? null : height.get() + handleHeight
    },
    (point) => {
      if (point !== null && point !== points.get()[0]) points.set([point])
    },
  )

  return (contentHeight: number) => height.set(contentHeight)
}
