/*
 * Shows a bottom sheet about an award: a dark upper part with the icon and, if known, the title
 * and subtitle, then a light part with a general description. The texts of the award are derived
 * on each render from its type, the listing and the year. An award of another type, or one without
 * its category, leaves just the icon and the description. Closing the sheet brings the booking
 * sheet back to its first position.
 */
import { StyleSheet, Text, View } from 'react-native'
import { BottomSheet } from 'app/components/sheets/BottomSheet'
import { BottomSheetNames } from 'app/components/sheets/bottomSheetNames'
import { bottomSheetStyles } from 'app/components/sheets/bottomSheetStyles'
import { useBottomSheet } from 'app/components/sheets/useBottomSheet'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localizeEventDescriptionPlaceholder } from 'app/i18n/listingLabels'
import { getDeviceLocale, localizedWithArgs, textsUnder } from 'app/i18n/localized'
import { AwardsTitleIcon } from 'app/icons/namedIcons'
import type { ListingDetails } from 'app/records/listings/listingDetails'
import { useListingAddress } from 'app/services/listings/listingTexts'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'

/**
 * Looks up texts under this prefix, so `text('description')` reads the key
 * `screens.listing.awards.bottom_sheet.description`. Texts with arguments go through
 * `localizedWithArgs`, which is given the full key.
 */
const text = textsUnder('screens.listing.awards.bottom_sheet')

/**
 * The two optional fields depend on each other: `category` is used only when `type` is "category",
 * and is then needed for a title.
 */
type Props = {
  listing: ListingDetails
  year: string
  /** The category that the award was won in, in the user's language. */
  category?: string | null
  /** "metro" for the best of a city, or "category". */
  type?: string
}

/** Explains the badge on the photos of an award-winning space. */
export function AwardsBottomSheet({ listing, year, category, type }: Props) {
  const { snapToIndexBottomSheet } = useBottomSheet()
  // Only the subtitle of a "metro" award uses the city, but a hook can't be called conditionally,
  // so it is read for each type.
  const { city } = useListingAddress(listing)
  // Shared by both kinds of award: alone it is the subtitle of a category award, and a city award
  // appends the city to it.
  const winner = localizedWithArgs('screens.listing.awards.bottom_sheet.winner', year)
  // English titles use the server's own term.
  const isEnglish = getDeviceLocale().startsWith('en')

  // Picks the texts by type. For "metro" the title names the kind of space and the subtitle adds
  // the city: a winner line "Winner" and the city "Paris" give "Winner | Paris". For "category"
  // the title names the category, and a null or empty one falls through to `undefined`, which
  // hides both texts rather than showing a title with a gap.
  const award =
    type === 'metro'
      ? {
          title: localizedWithArgs(
            'screens.listing.awards.bottom_sheet.best_in_space_category',
            isEnglish ? listing.use_type : localizeEventDescriptionPlaceholder(listing.use_type),
          ),
          subtitle: `${winner} | ${city}`,
        }
      : type === 'category' && category
        ? {
            title: localizedWithArgs(
              'screens.listing.awards.bottom_sheet.best_in_category',
              category,
            ),
            subtitle: winner,
          }
        : undefined

  return (
    <BottomSheet
      name={BottomSheetNames.Awards}
      // The badge that opens this sheet closes the booking sheet first.
      onClose={() => snapToIndexBottomSheet(BottomSheetNames.BookingPreview, 0)}
      handleStyle={bottomSheetStyles.noHandle}
      gestureEnabled={false}
      enableHandlePanningGesture={false}
      closeIconColor={colorTokens.baseWhite}
      containerStyle={styles.sheet}
      headerStyle={styles.header}
    >
      <View style={styles.award} testID={resolveTestID(testIDs.components.awards.awardsTitleIcon)}>
        <AwardsTitleIcon />
        {!!award && (
          <View style={styles.texts}>
            <Text role="heading" aria-level={2} style={styles.title}>
              {award.title}
            </Text>
            <Text style={styles.subtitle}>{award.subtitle}</Text>
          </View>
        )}
      </View>
      <View style={styles.footer}>
        <Text style={corvantiaTypography.Medium}>{text('description_title')}</Text>
        <Text style={corvantiaTypography.Regular}>{text('description')}</Text>
      </View>
    </BottomSheet>
  )
}

/**
 * The component above reads these constants only when it renders, after the module has been
 * evaluated, so they can stand below it. The style sheet reads them at once and must come after
 * them.
 */
const { corvantiaHeadlines, corvantiaTypography } = legacyTheme
/**
 * `as const` keeps 'center' as a literal type; as a plain string it wouldn't fit the type of
 * `textAlign`.
 */
const white = { color: colorTokens.baseWhite, textAlign: 'center' } as const

/**
 * The sheet drops its side padding so that the dark area reaches both edges; the header, award and
 * footer each bring their own 16. Header and award share one background, so they look like a
 * single surface.
 */
const styles = StyleSheet.create({
  sheet: { paddingHorizontal: 0 },
  header: { paddingHorizontal: 16, backgroundColor: colorTokens.gray900 },
  award: {
    alignItems: 'center',
    gap: 24,
    paddingHorizontal: 16,
    paddingBottom: 32,
    backgroundColor: colorTokens.gray900,
  },
  texts: { gap: 8 },
  title: { ...corvantiaHeadlines.H4, ...white },
  subtitle: { ...corvantiaTypography.Regular, ...white },
  footer: { gap: 8, padding: 16 },
})
