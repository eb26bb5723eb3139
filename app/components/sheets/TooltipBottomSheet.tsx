/*
 * Shows the content that arrives on a subject in one sheet, so that callers need no access to this
 * component. An open message stores the element with its options and expands the sheet through its
 * handle. A close message works the other way round: the sheet closes first, and only then is the
 * content cleared.
 */
import { useState } from 'react'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useSubject } from 'app/basics/useSubject'
import type { AppSheetContent } from './appSheets'
import { bottomSheetStyles } from './bottomSheetStyles'
import { Sheet } from './Sheet'
import { createSheetHandle } from './sheetHandle'
import { SheetHeader } from './SheetHeader'
import { SheetView } from './SheetView'
import {
  closeTooltipSheet,
  TooltipBottomSheetSubject$,
  type TooltipSheetOptions,
} from './tooltipSheet'

/**
 * The empty `options` let the render read `options.title` without a null check.
 */
const nothing: AppSheetContent<TooltipSheetOptions> = { component: null, options: {} }

/** The app-wide sheet, above every screen, that explains a price, a fee or a policy. */
export function TooltipBottomSheet() {
  const { bottom } = useSafeAreaInsets()
  const [{ component, options }, setContent] = useState(nothing)
  // React calls the initializer once, so the handle survives rerenders. A new one would lose
  // pending moves and callbacks.
  const [handle] = useState(createSheetHandle)

  useSubject(TooltipBottomSheetSubject$, (message) => {
    if (message.action === 'open') {
      // Replaces shown content at once, without closing the sheet in between.
      setContent(message)
      handle.expand()
    } else {
      handle.close(() => {
        // Content that was opened while the sheet was closing stays.
        setContent((current) => (current.component === component ? nothing : current))
        // Runs after the clearing, so that content opened by the callback isn't wiped.
        message.then?.()
      })
    }
  })

  return (
    <Sheet
      handle={handle}
      handleIndicatorStyle={bottomSheetStyles.indicator()}
      isDestructive={options.isDestructive}
    >
      <SheetView style={[bottomSheetStyles.container(bottom), options.containerStyle]}>
        <SheetHeader
          title={options.title}
          titleTestID={options.testID}
          onClose={() => closeTooltipSheet()}
          style={options.headerStyle}
          titleStyle={options.titleStyle}
        />
        {component}
      </SheetView>
    </Sheet>
  )
}
