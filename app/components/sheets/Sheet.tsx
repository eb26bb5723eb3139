import PackageSheet, {
  type BottomSheetBackgroundProps,
  type BottomSheetProps,
} from '@gorhom/bottom-sheet'
import { NavigationContext } from '@react-navigation/native'
import { useContext, useEffect, useEffectEvent, useState } from 'react'
import { Platform, StyleSheet, View } from 'react-native'
import { useStableCallback } from 'app/basics/useStableCallback'
import { PressShield } from 'app/components/layout/PressShield'
import { useReducedMotion } from 'app/platform/device/reducedMotion'
import { handleBackButton } from 'app/platform/views/backButton'
import { expandOnScroll } from 'app/platform/views/expandOnScroll'
import { SheetContentMarker, SheetFocusScope } from 'app/platform/views/focusScope'
import { useIsScreenCovered } from 'app/platform/views/useIsScreenCovered'
import { colorTokens } from 'app/theme/colorTokens'
import { CloseAppSheetsSubject$ } from './appSheets'
import type { BottomSheetName } from './bottomSheetNames'
import { bottomSheetStyles, CLOSED_BOTTOM_SHEET_INDEX } from './bottomSheetStyles'
import { ExpandSheetContext } from './ExpandSheetContext'
import { barBackdrop, sheetBackdrops, type BackdropPressBehavior } from './sheetBackdrops'
import { createSheetHandle, type SheetHandle } from './sheetHandle'
import { SheetHandleBar } from './SheetHandleBar'
import { useSheetReports, type SheetStatus } from './sheetPackageState'
import { useBottomSheet } from './useBottomSheet'

export type SheetProps = Omit<BottomSheetProps, 'backdropComponent' | 'onChange'> & {
  /** Called with the index of the snap point at which the sheet has settled. */
  onChange?: (index: number) => void
  /** The sheet's name in the registry. */
  name?: BottomSheetName
  /** Lets the component that renders the sheet move it. */
  handle?: SheetHandle
  backdropShown?: boolean
  backdropPressBehavior?: BackdropPressBehavior
  /** The lowest snap point leaves a bar at the bottom of the screen, and the screen stays usable. */
  hasBar?: boolean
  /**
   * A press on the sheet can't be undone: it cancels or deletes something. It waits longer, because some people tap twice
   * slowly on the button that opens it.
   */
  isDestructive?: boolean
  /** Called when the sheet leaves its lowest snap point, and when it is back there. */
  onRaisedChange?: (isRaised: boolean) => void
}

type WatcherProps = {
  handle: SheetHandle
  /** The sheet blocks the screen below. */
  coversScreen: boolean
  /** The user can close the sheet, or lower it. */
  canDismiss: boolean
  /** The sheet is never closed, only lowered to a bar. */
  hasBar: boolean
  /** Closes or lowers the sheet. False if it is closing but not reported so yet: Back then closes what is below. */
  dismiss: () => boolean
  setIsOpen: (isOpen: boolean) => void
  setIsRaised: (isRaised: boolean) => void
  setIsMeasured: (isMeasured: boolean) => void
  onClose?: () => void
  /** The initial snap point, if the sheet is there from the start without an animation. */
  startIndex?: number
}

/** Reports the sheet's state to the handle, and lets the back button close an open sheet. */
function SheetWatcher({
  handle,
  coversScreen,
  canDismiss,
  hasBar,
  dismiss,
  setIsOpen,
  setIsRaised,
  setIsMeasured,
  onClose,
  startIndex = CLOSED_BOTTOM_SHEET_INDEX,
}: WatcherProps) {
  const [isLeaving, setIsLeaving] = useState(false)

  const goBack = useEffectEvent(dismiss)
  useEffect(() => {
    // While the sheet still slides out, the back button no longer belongs to it.
    if (!coversScreen || isLeaving) return
    return handleBackButton(canDismiss ? () => goBack() : undefined)
  }, [coversScreen, isLeaving, canDismiss])

  useEffect(
    () => (coversScreen && !isLeaving ? expandOnScroll(handle.expand) : undefined),
    [coversScreen, isLeaving, handle],
  )

  const report = (status: SheetStatus, previous: SheetStatus | null) => {
    setIsOpen(status !== 'closed')
    if (status !== 'closed') handle.shown()
    if (status === 'resting') handle.rested()
    if (status !== 'closed' || previous === null) return
    onClose?.()
    handle.closed()
  }

  useSheetReports(
    { startIndex, hasBar },
    {
      onStatusChange: report,
      onReady: handle.ready,
      onHidden: handle.hidden,
      onMeasuredChange: setIsMeasured,
      onSnapPointMoved: handle.snapPointMoved,
      onLeavingChange: setIsLeaving,
      onRaisedChange: setIsRaised,
    },
  )
  return null
}

/**
 * After this time a sheet with a spring has risen. Before that, nobody has seen what a press on it would hit. Others rise
 * within the time of a double tap.
 */
const RISE_MS = 500

/**
 * The package's spring. The package ends it by thresholds that Reanimated 4 no longer has, so that a closed sheet
 * caught all presses for another 0.4 s. With this one, at most 0.1% of the way are left at the end: less than a point
 * for a sheet as high as a phone.
 */
const spring = {
  damping: 500,
  stiffness: 1000,
  mass: 3,
  overshootClamping: true,
  energyThreshold: 2e-6,
}
/** Android's sheets move in a fixed time. */
const animationConfigs = Platform.OS === 'android' ? undefined : spring

/** Replaces the package's background, which screen readers announce as a slider. */
const SheetBackground = ({ style, pointerEvents }: BottomSheetBackgroundProps) => (
  <View pointerEvents={pointerEvents} style={[styles.background, style]} />
)

/** The base of the bottom sheets, closed at first. Content and options are up to the caller. */
export function Sheet({
  name,
  handle: givenHandle,
  index = CLOSED_BOTTOM_SHEET_INDEX,
  backdropShown = true,
  backdropPressBehavior = 'close',
  hasBar = false,
  isDestructive = false,
  onRaisedChange,
  onChange,
  onClose,
  children,
  ...rest
}: SheetProps) {
  const { register, unregister } = useBottomSheet()
  const navigation = useContext(NavigationContext)
  const [ownHandle] = useState(createSheetHandle)
  const handle = givenHandle ?? ownHandle
  /** Undefined before the first report. A sheet without one isn't hidden from screen readers. */
  const [isOpen, setIsOpen] = useState<boolean>()
  const [isRaised, setIsRaised] = useState(false)
  const [isMeasured, setIsMeasured] = useState(true)
  // An open sheet stays open below the next screen. The back button then closes that screen.
  const isScreenCovered = useIsScreenCovered()
  const coversScreen =
    backdropShown && !isScreenCovered && (hasBar ? isRaised && isMeasured : !!isOpen)
  const risesSlowly = !useReducedMotion() && !!animationConfigs
  const backdrop = hasBar ? barBackdrop : sheetBackdrops[backdropPressBehavior]

  const canDismiss =
    hasBar || rest.enablePanDownToClose !== false || backdropPressBehavior === 'close'
  const dismiss = () => {
    if (handle.isClosing()) return false
    if (hasBar) handle.collapse()
    else handle.close()
    return true
  }

  // The package calls the handler from the start of the animation: a stale closure of the previous opening.
  const handleChange = useStableCallback((index: number) => onChange?.(index))

  useEffect(() => {
    if (!name) return
    register(name, handle)
    // If two screens have a sheet of this name, the name belongs to the focused one.
    const stopListening = navigation?.addListener('focus', () => register(name, handle))
    return () => {
      stopListening?.()
      unregister(name, handle)
    }
  }, [name, handle, navigation, register, unregister])

  useEffect(() => {
    if (!navigation) return CloseAppSheetsSubject$.subscribe(() => handle.close())
  }, [navigation, handle])

  return (
    <SheetFocusScope
      isOpen={coversScreen}
      isClosed={isOpen === false}
      dismiss={canDismiss ? dismiss : undefined}
    >
      {/* Around the whole sheet, because a footer may contain a text field, too. */}
      <ExpandSheetContext value={handle.expand}>
        <PackageSheet
          ref={(sheet) => handle.attach(sheet)}
          index={index}
          animationConfigs={animationConfigs}
          enablePanDownToClose
          // Android would also give the sheet the horizontal drags that are meant for the rows inside.
          activeOffsetY={[-8, 8]}
          failOffsetX={[-5, 5]}
          accessible={false}
          // By default screen readers announce the sheet as a slider, in English.
          accessibilityRole={null}
          accessibilityLabel={null}
          handleComponent={SheetHandleBar}
          backgroundComponent={SheetBackground}
          backdropComponent={backdropShown ? backdrop : undefined}
          {...rest}
          onChange={handleChange}
          style={[
            bottomSheetStyles.bottomSheet,
            rest.style,
            !(isOpen && isMeasured) && styles.closed,
          ]}
        >
          <SheetWatcher
            handle={handle}
            coversScreen={coversScreen}
            canDismiss={canDismiss}
            hasBar={hasBar}
            dismiss={dismiss}
            setIsOpen={setIsOpen}
            setIsRaised={(isNowRaised) => {
              setIsRaised(isNowRaised)
              onRaisedChange?.(isNowRaised)
            }}
            setIsMeasured={setIsMeasured}
            onClose={onClose}
            startIndex={rest.animateOnMount === false ? index : undefined}
          />
          <SheetContentMarker />
          {children}
        </PackageSheet>
      </ExpandSheetContext>
      <PressShield
        inFront={isOpen && backdropShown && !hasBar ? 'sheet' : ''}
        duration={risesSlowly || isDestructive ? RISE_MS : undefined}
      />
      {/* For a screen above the sheet that closes: in a browser the open sheet makes the stack's own shield inert. */}
      <PressShield inFront={coversScreen && !hasBar ? 'sheet' : ''} />
    </SheetFocusScope>
  )
}

// A closed sheet is right below the screen, and its shadow would show above the edge. In a browser its content would
// still be focusable by keyboard, and would scroll into view.
const styles = StyleSheet.create({
  background: { borderRadius: 15, backgroundColor: colorTokens.baseWhite },
  closed: {
    shadowOpacity: 0,
    elevation: 0,
    ...(Platform.OS === 'web' && ({ visibility: 'hidden' } as object)),
  },
})
