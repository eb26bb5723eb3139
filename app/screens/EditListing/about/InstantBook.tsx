import { localized } from 'app/i18n/localized'
import { selectEditListingInstantBookVariant } from 'app/screens/EditListing/editListingSelectors'
import { RadioEditor } from 'app/screens/EditListing/editor/RadioEditor'
import { selectActiveListing } from 'app/records/listings/listingSelectors'
import { useLinking } from 'app/services/links/useLinking'
import { changeInstantBook, instantBookVariants } from './instantBookSlice'

const { INSTANT_BOOK_ON, INSTANT_BOOK_OFF } = instantBookVariants
const texts = 'screens.edit_listing.about.instant_book.radio_buttons'

export function InstantBook() {
  const { openInstantBookGuidelinesURL } = useLinking()
  return (
    <RadioEditor
      texts="about.instant_book"
      link={{
        text: localized('screens.edit_listing.buttons.learn_more'),
        onPress: openInstantBookGuidelinesURL,
      }}
      items={[INSTANT_BOOK_ON, INSTANT_BOOK_OFF].map((value) => ({
        key: value,
        value,
        label: localized(`${texts}.${value}.title`),
        hintText: localized(`${texts}.${value}.hint`),
      }))}
      from={selectActiveListing}
      fill={(listing) =>
        changeInstantBook(listing.is_instant_book_enabled ? INSTANT_BOOK_ON : INSTANT_BOOK_OFF)
      }
      select={selectEditListingInstantBookVariant}
      change={changeInstantBook}
    />
  )
}
