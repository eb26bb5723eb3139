/*
 * Draws a pressable badge for a listing with an award and, on a press, swaps the booking preview
 * sheet for the awards sheet. The store's flag, the summary from hasAwards and the icon lookup
 * each have to yield something, or nothing is drawn. The summary's last winning year both picks
 * the icon and completes the spoken label.
 */
import { createElement } from 'react'
import { Pressable, StyleSheet } from 'react-native'
import { BottomSheetNames } from 'app/components/sheets/bottomSheetNames'
import { useBottomSheet } from 'app/components/sheets/useBottomSheet'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localizedWithArgs } from 'app/i18n/localized'
import { selectIsAwardsProgramEnabled } from 'app/session/envSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { opacityTokens } from 'app/theme/opacityTokens'
import { getAwardsIcon, hasAwards, type AwardsRecord } from './hasAwards'

/** How long the other sheet takes to close. */
const SHEET_CLOSING_MS = 250

/** The badge of an award-winning listing over its photo. It opens the listing's awards. */
export function Awards({ awards }: { awards: AwardsRecord }) {
  const isEnabled = useAppSelector(selectIsAwardsProgramEnabled)
  const sheets = useBottomSheet()

  const summary = hasAwards(awards)
  if (!isEnabled || !summary || !summary.hasAward) return null
  // The icon depends on country and year together. A pair without an icon gives no badge, rather
  // than a button with nothing in it.
  const Badge = getAwardsIcon(awards.countryCode, summary.lastWinningYear)
  if (!Badge) return null

  // The preview is told to close at once and the awards to open 250 ms later, so the second sheet
  // doesn't start while the first is still moving.
  const openAwards = () => {
    sheets.closeBottomSheet(BottomSheetNames.BookingPreview)
    setTimeout(() => sheets.openBottomSheet(BottomSheetNames.Awards), SHEET_CLOSING_MS)
  }

  return (
    <Pressable
      role={awards.disabled ? 'img' : 'button'}
      aria-label={localizedWithArgs(
        'screens.listing.awards.bottom_sheet.winner',
        summary.lastWinningYear,
      )}
      disabled={awards.disabled}
      onPress={openAwards}
      testID={resolveTestID(testIDs.components.awards.awardsIconButton)}
      style={({ pressed }) => [styles.badge, pressed && styles.pressed]}
    >
      {createElement(Badge)}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  badge: { position: 'absolute', left: 16, bottom: 16 },
  pressed: { opacity: opacityTokens.active },
})
