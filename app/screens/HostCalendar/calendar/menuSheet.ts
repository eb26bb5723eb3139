import type { GenericSheetOptions } from 'app/components/sheets/genericSheet'
import { localized } from 'app/i18n/localized'

/** How the calendar's menus look. */
export const menuSheet = (titleKey: string): GenericSheetOptions => ({
  title: localized(titleKey),
  roundedTopCorners: true,
  showHandle: false,
  showCloseButton: true,
  containerStyle: { minHeight: 0, marginTop: 16, gap: 20 },
})
