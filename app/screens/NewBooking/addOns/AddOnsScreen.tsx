/*
 * Shows the add-ons that a listing offers for a booking, with a category filter above the list and
 * a footer with the total and the button to the next step. The listing id from the route ties the
 * parts together: the screen, the filter and the total each select their own data from the store
 * by it. A press on a card dispatches an action, and the changed store then renders the list and
 * the total again. Nothing is kept in local state.
 */
import { useRoute, type RouteProp } from '@react-navigation/native'
import { FlatList, StyleSheet, Text } from 'react-native'
import { useDispatch } from 'react-redux'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { ScreenFooter } from 'app/components/layout/ScreenFooter'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized, localizedWithArgs } from 'app/i18n/localized'
import { Navigate } from 'app/navigation/navigationService'
import { useChangeAnnouncement } from 'app/platform/views/announcement'
import { decrementAddOn, incrementAddOn } from 'app/records/bookingInProgress/addOnsSlice'
import {
  selectFilteredAddons,
  selectSelectedAddOns,
} from 'app/records/bookingInProgress/quoteSelectors'
import { useBookingStep } from 'app/records/bookingInProgress/useNewBooking'
import { formatAddOnsTotal } from 'app/records/prices/getAddOnPriceLabel'
import type { NewBookingParams } from 'app/screens/NewBooking/newBookingParams'
import { StepButton } from 'app/screens/NewBooking/StepButton'
import { useAppSelector } from 'app/session/useAppSelector'
import { typography } from 'app/theme/typography'
import { AddOnCard } from './AddOnCard'
import { CategoryFilter } from './CategoryFilter'

const ids = testIDs.screens.addOns

/** Selects the add-ons of a booking, and their quantities. */
export function AddOnsScreen() {
  const dispatch = useDispatch()
  // Needed in the route's params: each selector and action below works on the booking of this
  // listing.
  const { listingId } = useRoute<RouteProp<NewBookingParams, 'AddOnsScreen'>>().params
  // The list after filtering. The total below uses a different selector for what is chosen.
  const addOns = useAppSelector((state) => selectFilteredAddons(state, listingId))
  useBookingStep(listingId)
  return (
    <ScreenContainer edges={['bottom']}>
      <FlatList
        data={addOns}
        keyExtractor={({ _id }, index) => _id ?? String(index)}
        ListHeaderComponent={<CategoryFilter listingId={listingId} />}
        renderItem={({ item }) => {
          // Everything the two actions need is gathered here, so the callbacks ignore the value
          // and id that the card passes. The store works out the new count, not the counter. An
          // add-on without an id is sent with an empty one.
          const chosen = { listingId, addOnId: item._id ?? '', maxCount: item.maxCount }
          return (
            <AddOnCard
              item={item}
              onIncrement={() => void dispatch(incrementAddOn(chosen))}
              onDecrement={() => void dispatch(decrementAddOn(chosen))}
            />
          )
        }}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.list}
      />
      <ScreenFooter>
        <Total listingId={listingId} />
        <StepButton
          listingId={listingId}
          onPress={() => Navigate('BookingDetailsScreen', { listingId })}
          testID={resolveTestID(ids.nextButton)}
        >
          {localized('components.next_button')}
        </StepButton>
      </ScreenFooter>
    </ScreenContainer>
  )
}

/** How many add-ons are chosen, and what they cost. */
function Total({ listingId }: { listingId: string }) {
  // The length of this list counts add-ons, not pieces: an add-on taken three times adds one to
  // the number of items.
  const chosen = useAppSelector((state) => selectSelectedAddOns(state, listingId))
  const items = localizedWithArgs(
    `common.labels.${chosen.length === 1 ? 'item_selected' : 'items_selected'}`,
    chosen.length,
  )
  // One chosen add-on with charges is enough. The fees are named but not added up, since their
  // amounts are not part of the total.
  const hasFees = chosen.some(({ additionalCharges = [] }) => additionalCharges.length > 0)
  const fees = hasFees ? ` + ${localized('screens.add_ons_v2.labels.fees')}` : ''
  // False when nothing is chosen. With two add-ons, one of them with charges, it holds the label
  // for 2 items, then the sum and the word for fees in brackets.
  const total = chosen.length > 0 && `${items} (${formatAddOnsTotal(chosen)}${fees})`
  // Must stay above the early return, because React needs the same hooks in the same order on each
  // render. The hook takes a string, so false is turned into an empty one.
  useChangeAnnouncement(total || '')
  if (!total) return null
  return (
    <Text aria-live="polite" style={styles.total} testID={resolveTestID(ids.totalLabel)}>
      {total}
    </Text>
  )
}

const styles = StyleSheet.create({
  list: { gap: 24, padding: 16 },
  total: { ...typography.body2M, marginBottom: 12, textAlign: 'center' },
})
