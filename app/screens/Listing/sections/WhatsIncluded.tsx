/*
 * Shows two cards side by side in a horizontal scroller, one for the space and one for the menu,
 * each with a button that opens a full-screen sheet. The texts and pictures are derived from the
 * listing on each render: pictures are found by the name of their highlight, and included extras
 * by their category among the add-ons. Missing details fall back to defaults, so the cards appear
 * in any case.
 */
import { ScrollView, StyleSheet, View } from 'react-native'
import { openGenericSheet } from 'app/components/sheets/genericSheet'
import { getCurrencyFromListing, localizedCurrencyNative } from 'app/i18n/currency'
import { localized, localizedValue, localizedWithArgs, textsUnder } from 'app/i18n/localized'
import { formatHours } from 'app/i18n/localizedCount'
import { useUserLocale } from 'app/i18n/useUserLocale'
import type { ListingDetails } from 'app/records/listings/listingDetails'
import { FSVCard } from './FSVCard'
import { FSVMenuBottomSheet } from './FSVMenuBottomSheet'
import { FSVSpaceInfoBottomSheet } from './FSVSpaceInfoBottomSheet'
import { SectionHeading } from './SectionHeading'

const text = textsUnder('screens.listing.fsv_section')

/**
 * Both sheets spread these options and add their own title. With the handle hidden, the close
 * button is the visible way out.
 */
const wholeScreen = {
  roundedTopCorners: true,
  showHandle: false,
  showCloseButton: true,
  fullscreen: true,
}

/** What a full-service booking includes: the room, food, drinks and staff. */
export function WhatsIncluded({ listing }: { listing: ListingDetails }) {
  const locale = useUserLocale()
  // The default applies when `full_service` is undefined, and the defaults on the next line then
  // fill in its fields.
  const { full_service = {}, images, addOns } = listing
  const { room_type = '', food_packages = [], drink_options = '' } = full_service

  // Gives the external ID of the first image with this highlight, or an empty string if there is
  // none.
  const pictureOf = (highlightName: string) =>
    images.find(({ highlight }) => highlight?.highlight_name === highlightName)?.external_id ?? ''
  // An add-on must match the category and also be of type "included". Extras of another type don't
  // count.
  const included = (category: string) =>
    addOns?.inventory?.find((addOn) => addOn.category === category && addOn.type === 'included')

  const spacePicture = pictureOf('full_service_space')
  // Without an included food and drinks add-on, or with a unit cost of zero, the credit is falsy.
  // The credit line is then left out of the menu card instead of showing an amount of zero.
  const credit = included('food_drinks')?.unit_cost
  const menuCredit =
    credit && localizedCurrencyNative(credit, getCurrencyFromListing(listing), locale, true)

  // The first two lines are always there, and the staff line is added only if staffing is
  // included. A missing minimum duration is formatted as 0 hours.
  const spaceLines = [
    {
      iconName: 'ExtraSpace20',
      name: localizedValue(
        'screens.listing.fsv_section.room_type_&_duration',
        room_type,
        formatHours(full_service.min_booking_duration_hours ?? 0),
      ),
    },
    {
      iconName: 'CreditCard20',
      name: text(
        full_service.is_drinking_age_restricted ? 'venues_is_21_&_over' : 'no_age_restriction',
      ),
    },
    ...(included('staffing') ? [{ iconName: 'Group20', name: text('includes_staff') }] : []),
  ]
  // With a credit there are three lines, otherwise two. Only the first food package is named, even
  // if the listing has several.
  const menuLines = [
    ...(menuCredit
      ? [
          {
            iconName: 'Experiences20',
            name: localizedWithArgs(
              'screens.listing.fsv_section.booking_includes_menu_options',
              menuCredit,
            ),
          },
        ]
      : []),
    {
      iconName: 'CocktailBar20',
      name: localizedValue('screens.listing.fsv_section.drink_option', drink_options),
    },
    {
      iconName: 'Utensils20',
      name: localizedValue('screens.listing.fsv_section.food_option', food_packages[0]),
    },
  ]

  // The sheet gets the same picture as the card that opens it.
  const viewSpace = () =>
    openGenericSheet(<FSVSpaceInfoBottomSheet imageId={spacePicture} />, {
      ...wholeScreen,
      title: localizedValue('screens.listing.fsv_section.room_type', room_type),
    })
  const viewMenu = () =>
    openGenericSheet(<FSVMenuBottomSheet menuUrl={full_service.menu_url ?? ''} />, {
      ...wholeScreen,
      title: localized('screens.listing.fsv_menu_bottom_sheet.title'),
      subtitle: localized('screens.listing.fsv_menu_bottom_sheet.subtitle'),
    })

  // The side padding sits on the heading and on the scroller's content, not on the outer view.
  // That way the cards can slide up to the edge while they scroll.
  return (
    <View>
      <View style={styles.inset}>
        <SectionHeading>{localized('screens.listing.sections.whats_included')}</SectionHeading>
      </View>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.cards}
      >
        <FSVCard
          imageId={spacePicture}
          title={text('space_rental_highlights')}
          items={spaceLines}
          buttonLabel={text('view_space')}
          onPress={viewSpace}
        />
        <FSVCard
          imageId={pictureOf('full_service_menu')}
          title={text('menu_offerings')}
          items={menuLines}
          buttonLabel={text('view_menu')}
          onPress={viewMenu}
        />
      </ScrollView>
    </View>
  )
}

const styles = StyleSheet.create({
  inset: { paddingHorizontal: 16 },
  cards: { gap: 16, paddingHorizontal: 16, paddingTop: 20 },
})
