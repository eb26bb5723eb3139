import type { GenericSheetOptions } from 'app/components/sheets/genericSheet'
import { localized } from 'app/i18n/localized'
import type { TextKey } from 'app/i18n/textKeys'

/** How the calendar's menus look. */
export const menuSheet = (titleKey: TextKey): GenericSheetOptions => ({
  title: localized(titleKey),
  roundedTopCorners: true,
  showHandle: false,
  showCloseButton: true,
  // A margin would not count to the height of the sheet, and push its end out of the window.
  containerStyle: { minHeight: 0, paddingTop: 16, gap: 20 },
})
