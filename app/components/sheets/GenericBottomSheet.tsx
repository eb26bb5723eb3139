import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useSubject } from 'app/basics/useSubject'
import { CloseAppSheetsSubject$ } from './appSheets'
import { bottomSheetStyles } from './bottomSheetStyles'
import { closeGenericSheet, GenericBottomSheetSubject$ } from './genericSheet'
import { createGenericSheetControl, defaultOptions, type SheetContent } from './genericSheetControl'
import { Sheet } from './Sheet'
import { createSheetHandle } from './sheetHandle'
import { SheetHeader } from './SheetHeader'
import { SheetView } from './SheetView'

const WHOLE_SCREEN = ['100%']

/** The app-wide sheet, above every screen. `openGenericSheet` sets its content. */
export function GenericBottomSheet() {
  const { top, bottom } = useSafeAreaInsets()
  const [content, setContent] = useState<SheetContent | null>(null)
  const [handle] = useState(createSheetHandle)
  const [control] = useState(() => createGenericSheetControl(handle, setContent))
  useSubject(GenericBottomSheetSubject$, control.receive)
  useSubject(CloseAppSheetsSubject$, control.cancelPending)

  const options = content?.options ?? defaultOptions
  const { fullscreen, showHandle } = options

  return (
    <Sheet
      handle={handle}
      style={options.roundedTopCorners && bottomSheetStyles.roundedTopCorners}
      handleStyle={!showHandle && bottomSheetStyles.noHandle}
      handleIndicatorStyle={bottomSheetStyles.indicator()}
      enablePanDownToClose={options.enablePanDownToClose}
      enableDynamicSizing={!fullscreen}
      snapPoints={fullscreen ? WHOLE_SCREEN : undefined}
      topInset={top || 24}
      backdropPressBehavior={options.backdropPressBehavior}
      isDestructive={options.isDestructive}
      onClose={control.closed}
    >
      <SheetView
        fillsSheet={fullscreen}
        style={[
          bottomSheetStyles.container(bottom),
          fullscreen && styles.fullscreen,
          options.containerStyle,
        ]}
      >
        <SheetHeader
          title={options.title}
          titleTestID={options.testID}
          subtitle={options.subtitle}
          onClose={options.showCloseButton ? () => closeGenericSheet() : undefined}
          style={options.headerStyle}
          titleStyle={options.headerTitleStyle}
        />
        {content?.component}
      </SheetView>
    </Sheet>
  )
}

const styles = StyleSheet.create({ fullscreen: { flex: 1 } })
