import { useEffect } from 'react'
import { WheelPicker } from 'app/components/pickers/WheelPicker'
import { BottomSheet } from 'app/components/sheets/BottomSheet'
import { BottomSheetNames } from 'app/components/sheets/bottomSheetNames'
import { useBottomSheet } from 'app/components/sheets/useBottomSheet'
import { localized } from 'app/i18n/localized'

/** The sheet has to be rendered before it can open. */
const OPENING_DELAY = 50

type Props = {
  values: { id: string; name: string }[]
  /** The id of the selected value. */
  selectedValue?: string
  /** Is called with the index of the value at every turn of the wheel. */
  onValueChange: (index: number) => void
  onClose: () => void
  pickerTestID?: string
}

/** A wheel picker in a bottom sheet, which opens on mount. */
export function BottomSheetPicker({
  values,
  selectedValue,
  onValueChange,
  onClose,
  pickerTestID,
}: Props) {
  const { openBottomSheet } = useBottomSheet()
  const title = localized('create_addon.bottom_sheet.select_one')

  useEffect(() => {
    const opening = setTimeout(
      () => openBottomSheet(BottomSheetNames.BottomSheetPicker),
      OPENING_DELAY,
    )
    return () => clearTimeout(opening)
  }, [openBottomSheet])

  return (
    <BottomSheet
      name={BottomSheetNames.BottomSheetPicker}
      title={title}
      closeButtonShown={false}
      gestureEnabled={false}
      onClose={onClose}
    >
      <WheelPicker
        aria-label={title}
        items={values.map(({ id, name }) => ({ value: id, label: name }))}
        selectedValue={selectedValue}
        onValueChange={(id) => onValueChange(values.findIndex((value) => value.id === id))}
        testID={pickerTestID}
      />
    </BottomSheet>
  )
}
