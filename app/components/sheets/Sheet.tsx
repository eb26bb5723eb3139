import PackageSheet, {
  type BottomSheetBackgroundProps,
  type BottomSheetProps,
} from '@gorhom/bottom-sheet'
import { NavigationContext } from '@react-navigation/native'
import { useContext, useEffect, useEffectEvent, useState } from 'react'
import { Platform, StyleSheet, View } from 'react-native'
import { useStableCallback } from 'app/basics/useStableCallback'
import { PressShield } from 'app/components/layout/PressShield'
import { handleBackButton } from 'app/platform/views/backButton'
import { SheetFocusScope } from 'app/platform/views/focusScope'
import { useIsScreenCovered } from 'app/platform/views/useIsScreenCovered'
import { colorTokens } from 'app/theme/colorTokens'
import { LeaveAppSheetsSubject$ } from './appSheets'
import type { BottomSheetName } from './bottomSheetNames'
import { bottomSheetStyles, CLOSED_BOTTOM_SHEET_INDEX } from './bottomSheetStyles'
import { barBackdrop, sheetBackdrops, type BackdropPressBehavior } from './sheetBackdrops'
import { createSheetHandle, type SheetHandle } from './sheetHandle'
import { SheetHandleBar } from './SheetHandleBar'
import { useSheetReports, type SheetPlace } from './sheetPackageState'
import { useBottomSheet } from './useBottomSheet'

export type SheetProps = Omit<BottomSheetProps, 'backdropComponent' | 'onChange'> & {
  /** Told at which of its points the sheet has come to rest. */
  onChange?: (index: number) => void
  /** The name under which the registry reaches the sheet. */
  name?: BottomSheetName
  /** Moves the sheet for the component that draws it. */
  handle?: SheetHandle
  backdropShown?: boolean
  backdropPressBehavior?: BackdropPressBehavior
  /** The lowest point leaves a bar at the foot of the screen, which stays in use. */
  hasBar?: boolean
  /** Told when the sheet leaves its lowest point, and when it is back there. */
  onRaisedChange?: (isRaised: boolean) => void
}

type WatcherProps = {
  handle: SheetHandle
  /** The screen below can't be used now. */
  coversScreen: boolean
  /** The user can close the sheet, or lower it. */
  canLeave: boolean
  /** The sheet is never closed, only lowered to a bar. */
  hasBar: boolean
  /** False when the sheet is closing already, which it reports a moment later. */
  leave: () => boolean
  setIsOpen: (isOpen: boolean) => void
  setIsRaised: (isRaised: boolean) => void
  setIsMeasured: (isMeasured: boolean) => void
  onClose?: () => void
  /** Where the sheet stands from the start, without rising to it. */
  startIndex?: number
}

/** Tells the handle where the sheet stands, and leads Back to an open sheet. */
function SheetWatcher({
  handle,
  coversScreen,
  canLeave,
  hasBar,
  leave,
  setIsOpen,
  setIsRaised,
  setIsMeasured,
  onClose,
  startIndex = CLOSED_BOTTOM_SHEET_INDEX,
}: WatcherProps) {
  const [isLeaving, setIsLeaving] = useState(false)

  const goBack = useEffectEvent(leave)
  useEffect(() => {
    // While the sheet still slides out, Back already leads on.
    if (!coversScreen || isLeaving) return
    return handleBackButton(canLeave ? () => goBack() : undefined)
  }, [coversScreen, isLeaving, canLeave])

  const report = (place: SheetPlace, previous: SheetPlace | null) => {
    setIsOpen(place !== 'closed')
    if (place !== 'closed') handle.shown()
    if (place === 'resting') handle.rested()
    if (place !== 'closed' || previous === null) return
    onClose?.()
    handle.closed()
  }

  useSheetReports(
    { startIndex, hasBar },
    {
      onPlace: report,
      onReady: handle.ready,
      onHidden: handle.hidden,
      onMeasuredChange: setIsMeasured,
      onMissed: handle.missed,
      onLeavingChange: setIsLeaving,
      onRaisedChange: setIsRaised,
    },
  )
  return null
}

/** The package's own one is a slider for screen readers. */
const SheetBackground = ({ style, pointerEvents }: BottomSheetBackgroundProps) => (
  <View pointerEvents={pointerEvents} style={[styles.background, style]} />
)

/** A panel that rises from the bottom edge, closed at first. Everything else about it is the caller's. */
export function Sheet({
  name,
  handle: givenHandle,
  index = CLOSED_BOTTOM_SHEET_INDEX,
  backdropShown = true,
  backdropPressBehavior = 'close',
  hasBar = false,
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
  const [isOpen, setIsOpen] = useState(false)
  const [isRaised, setIsRaised] = useState(false)
  const [isMeasured, setIsMeasured] = useState(true)
  // An open sheet stays where it is below the next screen, which Back then closes.
  const isScreenCovered = useIsScreenCovered()
  const coversScreen =
    backdropShown && !isScreenCovered && (hasBar ? isRaised && isMeasured : isOpen)
  const backdrop = hasBar ? barBackdrop : sheetBackdrops[backdropPressBehavior]

  const canLeave =
    hasBar || rest.enablePanDownToClose !== false || backdropPressBehavior === 'close'
  const leave = () => {
    if (handle.isClosing()) return false
    if (hasBar) handle.collapse()
    else handle.close()
    return true
  }

  // The package tells the handler that it had when the sheet set off, which is that of the opening before.
  const tellChange = useStableCallback((index: number) => onChange?.(index))

  useEffect(() => {
    if (!name) return
    register(name, handle)
    // Of two screens with a sheet of this name the one in view takes it.
    const stopListening = navigation?.addListener('focus', () => register(name, handle))
    return () => {
      stopListening?.()
      unregister(name, handle)
    }
  }, [name, handle, navigation, register, unregister])

  useEffect(() => {
    if (!navigation) return LeaveAppSheetsSubject$.subscribe(() => handle.close())
  }, [navigation, handle])

  return (
    <SheetFocusScope isOpen={coversScreen} leave={canLeave ? leave : undefined}>
      <PackageSheet
        ref={(sheet) => handle.attach(sheet)}
        index={index}
        enablePanDownToClose
        // Android would also give the sheet the sideways drags that are meant for the rows inside.
        activeOffsetY={[-8, 8]}
        failOffsetX={[-5, 5]}
        accessible={false}
        // The package's own name and role are those of a slider, in English.
        accessibilityRole={null}
        accessibilityLabel={null}
        handleComponent={SheetHandleBar}
        backgroundComponent={SheetBackground}
        backdropComponent={backdropShown ? backdrop : undefined}
        {...rest}
        onChange={tellChange}
        style={[
          bottomSheetStyles.bottomSheet,
          rest.style,
          !(isOpen && isMeasured) && styles.closed,
        ]}
      >
        <SheetWatcher
          handle={handle}
          coversScreen={coversScreen}
          canLeave={canLeave}
          hasBar={hasBar}
          leave={leave}
          setIsOpen={setIsOpen}
          setIsRaised={(isNowRaised) => {
            setIsRaised(isNowRaised)
            onRaisedChange?.(isNowRaised)
          }}
          setIsMeasured={setIsMeasured}
          onClose={onClose}
          startIndex={rest.animateOnMount === false ? index : undefined}
        />
        {children}
      </PackageSheet>
      <PressShield inFront={coversScreen && !hasBar ? 'sheet' : ''} />
    </SheetFocusScope>
  )
}

// A closed sheet stands right below the screen, and its shadow would show above the edge. In a browser
// the keyboard could reach its content, and bring it into view.
const styles = StyleSheet.create({
  background: { borderRadius: 15, backgroundColor: colorTokens.baseWhite },
  closed: {
    shadowOpacity: 0,
    elevation: 0,
    ...(Platform.OS === 'web' && ({ visibility: 'hidden' } as object)),
  },
})
