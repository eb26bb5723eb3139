/*
 * Lays out a booking's details as a column of panels and icon rows, for both the guest and the
 * host. A single hook turns the booking, and optionally a pending change or a drafted offer, into
 * the values shown, so this component only decides which parts appear. Title, listing, the other
 * details of contact and schedule come first; address, activity, add-ons and alcohol are left out
 * when the hook gives nothing to show for them, while the number of attendees is always there.
 */
import type { ReactNode } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { LinkButton } from 'app/components/buttons/LinkButton'
import { Divider } from 'app/components/layout/Divider'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized, localizedValue } from 'app/i18n/localized'
import { localizedCount } from 'app/i18n/localizedCount'
import { DrinkAlcoholicIcon, FlagIcon, NewIcon, PeopleIcon } from 'app/icons/namedIcons'
import type { BookingBundle } from 'app/records/bookings/bookingBundle'
import { AddressPanel } from 'app/screens/Bookings/AddressPanel'
import { AvatarPanel } from 'app/screens/Bookings/AvatarPanel'
import { DateTimePanel } from 'app/screens/Bookings/DateTimePanel'
import { ListingPanel } from 'app/screens/Bookings/ListingPanel'
import { getAddOnCountLabel } from 'app/services/listings/addOnsConverter'
import { selectActivityTranslator } from 'app/session/envSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { type DraftedOffer, useBookingInfoCard } from './useBookingInfoCard'

const ids = testIDs.screens.manageBooking.components

type Props = {
  /**
   * Passed on to the hook together with the two options below. Nothing else in this component
   * reads it, so the panels can't mix current and changed terms by themselves.
   */
  booking: BookingBundle
  /** Shows the terms of a pending change instead of the current ones. */
  showUpdateRequest?: boolean
  /** The terms of the offer that the host is writing. */
  draftedOffer?: DraftedOffer
}

/** What is booked, when, where and with whom. */
export function ActivityDetails({ booking, showUpdateRequest = false, draftedOffer }: Props) {
  // The source of nearly all that is rendered. A booking that is completed or called off loses its
  // calendar link, but directions disappear only when it is called off. `alcoholConsumed` has
  // three states: null hides the row, while false still shows it, with the text for no alcohol.
  // `userStatus` and `bookingView` form the translation key of the message button, so a new value
  // of either needs a matching text.
  const card = useBookingInfoCard(booking, showUpdateRequest, draftedOffer)
  // The selector yields a function, which is called further down only if the booking has an
  // activity.
  const nameActivity = useAppSelector(selectActivityTranslator)
  // Add-ons share one row, with a line for each. A count of 2 without a unit label reads " (x2)":
  // the missing label becomes an empty string, and `trim` removes the space left before the
  // bracket. `_id` is the React key, so it must be unique within the list.
  const { isGuest, activity, addedAddOns } = card
  return (
    <View testID={resolveTestID(ids.activityDetails.activityDetailsContainer)}>
      <Text role="heading" aria-level={2} style={styles.title}>
        {card.title}
      </Text>
      <ListingPanel listingImgId={card.listingImgId} title={card.listingTitle} />
      <Divider variant="medium" />
      <AvatarPanel imgId={card.avatarId} name={card.name} imageSize={32} hidePanel>
        {!!card.phoneNumber && (
          <Text style={styles.text} testID={resolveTestID(ids.bookingInfoCard.hostPhoneNumber)}>
            {card.phoneNumber}
          </Text>
        )}
        <LinkButton
          onPress={card.onShowMessagesPress}
          containerStyle={styles.link}
          testID={resolveTestID(
            isGuest
              ? ids.bookingInfoCard.messageHostButton
              : ids.bookingInfoCard.messageGuestButton,
          )}
        >
          {localizedValue('booking_panel', `${card.userStatus}.message_${card.bookingView}`)}
        </LinkButton>
      </AvatarPanel>
      <Divider variant="medium" />
      <DateTimePanel
        schedule={card.schedule}
        timezone={card.timezone}
        addToCalendar={card.addToCalendar}
        hideAddCalendar={card.completed || card.isCalledOff}
      />
      {card.showAddressPanel && (
        <>
          <Divider variant="medium" />
          <AddressPanel
            fullAddress={card.address ?? ''}
            getDirections={card.getDirections}
            hideDirections={card.isCalledOff}
            hidePanel
            hideMap
          />
        </>
      )}
      {!!activity && (
        <Row icon={<FlagIcon />}>
          <Text style={styles.text}>{nameActivity(activity)}</Text>
        </Row>
      )}
      {addedAddOns.length > 0 && (
        <Row icon={<NewIcon color={colorTokens.gray900} />}>
          {addedAddOns.map(({ _id, name = '', count, costBasis }) => (
            <Text
              key={_id}
              style={styles.text}
              testID={resolveTestID(ids.activityDetails.addOnNameAmountContainer)}
            >
              <Text style={styles.name} testID={resolveTestID(ids.activityDetails.addOnNameLabel)}>
                {name}
              </Text>
              <Text testID={resolveTestID(ids.activityDetails.addOnAmountLabel)}>
                {` (${`x${count} ${getAddOnCountLabel(count, costBasis) ?? ''}`.trim()})`}
              </Text>
            </Text>
          ))}
        </Row>
      )}
      <Row icon={<PeopleIcon />}>
        <Text style={styles.text} testID={resolveTestID(ids.bookingInfoCard.attendeesNumberLabel)}>
          {localizedCount('booking_panel.guest_count', card.attendees)}
        </Text>
      </Row>
      {card.alcoholConsumed !== null && (
        <Row icon={<DrinkAlcoholicIcon />}>
          <Text
            style={styles.text}
            testID={resolveTestID(ids.bookingInfoCard.alcoholConsumptionLabel)}
          >
            {localized(`booking_panel.alcohol_${card.alcoholConsumed ? '' : 'not_'}consumed`)}
          </Text>
        </Row>
      )}
    </View>
  )
}

/**
 * The divider belongs to the row, so leaving out a row leaves no stray line behind. The column
 * takes the width beside the icon, which lets long texts wrap, and it spaces several children,
 * such as the add-ons.
 */
const Row = ({ icon, children }: { icon: ReactNode; children: ReactNode }) => (
  <>
    <Divider variant="medium" />
    <View style={styles.row}>
      {icon}
      <View style={styles.column}>{children}</View>
    </View>
  </>
)

/**
 * Has to stay above `styles`, which reads these fonts as soon as the module loads. The components
 * above can use both, because they run only later, when rendered.
 */
const { corvantiaHeadlines, corvantiaTypography } = legacyTheme

/**
 * `alignSelf` in `link` keeps the message button from stretching across the panel.
 */
const styles = StyleSheet.create({
  title: { ...corvantiaHeadlines.H6, marginBottom: 24 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  column: { flex: 1, gap: 8 },
  text: corvantiaTypography.Regular,
  name: corvantiaTypography.Medium,
  link: { alignSelf: 'flex-start', marginTop: 4 },
})
