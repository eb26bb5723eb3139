import type { GenericSheetOptions } from 'app/components/sheets/genericSheet'
import { localized } from 'app/i18n/localized'
import type { TextKey } from 'app/i18n/textKeys'

/** The sheet options of the calendar's menus. */
export const menuSheet = (titleKey: TextKey): GenericSheetOptions => ({
  title: localized(titleKey),
  roundedTopCorners: true,
  showHandle: false,
  showCloseButton: true,
  // No margin: it isn't part of the sheet's height, and would push the end of the sheet off screen.
  containerStyle: { minHeight: 0, paddingTop: 16, gap: 20 },
})
