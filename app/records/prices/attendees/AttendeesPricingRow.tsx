/*
 * Shows a pressable row with the number of attendees and keeps the parent's number in step with
 * it. The effective count is the user's number or, while that is 0, the default; an effect sends
 * such a default up through `updateAttendees` and reports the tiers that contain the count to
 * analytics. The component stores whether its modal is open, but no number: a choice saved in
 * `Attendees` goes to the parent and comes back as a prop, which runs the effect again if the
 * count changed.
 */
import { useEffect, useEffectEvent, useState } from 'react'
import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native'
import { PricingCalcAttendeeAnalytics } from 'app/analytics/bookingEvents'
import { Divider } from 'app/components/layout/Divider'
import { KeyboardAvoidingContainer } from 'app/components/layout/KeyboardAvoidingContainer'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { ForwardArrowIcon, PeopleIcon } from 'app/icons/namedIcons'
import { Backdrop, Modal } from 'app/platform/views/modal'
import { TouchableOpacity } from 'app/platform/views/touchable'
import type { ListingDetails } from 'app/records/listings/listingDetails'
import { getTiers, hasAttendeePricing } from 'app/records/prices/attendeePricing'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { opacityTokens } from 'app/theme/opacityTokens'
import { radiusTokens } from 'app/theme/radiusTokens'
import { Attendees } from './Attendees'

const ids = testIDs.screens.dateTime

type Props = {
  listing: Pick<ListingDetails, '_id' | 'attendee_pricing' | 'prices'>
  /** Zero until the user has said how many. */
  attendees?: number
  /** Applied while `attendees` is 0. */
  defaultAttendees?: number
  /**
   * Also gets the default, so it can run without any press by the user.
   */
  updateAttendees: (attendees: number) => void
  /** Called when the row is pressed. By default the row opens its own picker. */
  onPressRow?: () => void
  showIcon?: boolean
  /**
   * Adds an asterisk to the title, and so to the accessible name; it enforces nothing.
   */
  isRequired?: boolean
  hidePrices?: boolean
  containerStyle?: StyleProp<ViewStyle>
}

/** Shows the number of attendees, as a tier if the listing's price depends on it, and opens a picker to change it. */
export function AttendeesPricingRow({
  listing: { _id, attendee_pricing, prices },
  attendees = 0,
  defaultAttendees = 0,
  updateAttendees,
  onPressRow,
  showIcon = false,
  isRequired = false,
  hidePrices,
  containerStyle,
}: Props) {
  // Set to true only by the row's own press handler, so the modal stays closed when `onPressRow`
  // is given.
  const [isOpen, setIsOpen] = useState(false)
  const tiers = getTiers(attendee_pricing)
  // With 0 attendees and a default of 10 the count is 10; with neither it is 0, and the effect
  // then does nothing.
  const count = attendees > 0 ? attendees : defaultAttendees
  const fitting = tiers.filter(({ min = 0, max = 0 }) => min <= count && count <= max)
  // Where tiers share a limit the later one wins, as in `getChosenAttendees`: 5 in 1-5 and 5-10
  // shows 5-10.
  const tier = fitting.at(-1)

  // An effect event sees the latest props without being a dependency, so a new `updateAttendees`
  // function on a render does not run the effect again.
  const apply = useEffectEvent(() => {
    if (count <= 0) return
    // The parent treats each call as a change, even with the number that it already has.
    if (count !== attendees) updateAttendees(count)
    // Reports every tier that contains the count, not just the one displayed, so a shared limit
    // gives two events.
    for (const { min = 0, max = 0 } of fitting) {
      PricingCalcAttendeeAnalytics({ min, max }, _id || 'unknown')
    }
  })
  // The pricing is compared by identity: a new object with the same content runs this again and
  // repeats the analytics events.
  useEffect(() => apply(), [count, _id, attendee_pricing])

  const title = `${localized('components.attendees.title')}${isRequired ? '*' : ''}`
  const isPriced = hasAttendeePricing(attendee_pricing)
  const add = localized('components.attendees.title.add')
  // With hourly tiers, 8 shows as "6-15" and the word for people, and a number outside the tiers
  // shows the text for adding. Without them the number itself is shown once the parent has it; a
  // default still on its way up shows as the text for adding.
  const value =
    isPriced && tier
      ? `${tier.min}-${tier.max} ${localized('list_item.list_title.people')}`
      : isPriced || attendees <= 0
        ? add
        : String(attendees)
  // Closing by the backdrop, the close button or the system's request leaves the parent's number
  // as it was.
  const close = () => setIsOpen(false)

  return (
    <View style={containerStyle}>
      <TouchableOpacity
        role="button"
        aria-label={`${title}: ${value}`}
        activeOpacity={opacityTokens.active}
        onPress={onPressRow ?? (() => setIsOpen(!isOpen))}
        style={styles.row}
        testID={resolveTestID(ids.attendeeRow)}
      >
        {showIcon && (
          <View style={styles.icon}>
            <PeopleIcon />
          </View>
        )}
        <View style={styles.texts}>
          <Text style={legacyTheme.corvantiaHeadlines.H6}>{title}</Text>
          <Text style={styles.value} testID={resolveTestID(ids.attendeeValueLabel)}>
            {value}
          </Text>
        </View>
        <View testID={resolveTestID(ids.attendeeArrowIcon)}>
          <ForwardArrowIcon color={colorTokens.gray700} />
        </View>
      </TouchableOpacity>
      <Divider style={styles.divider} />
      <Modal
        transparent
        animationType="slide"
        visible={isOpen}
        aria-label={title}
        onRequestClose={close}
      >
        <KeyboardAvoidingContainer style={styles.backdrop}>
          <Backdrop onPress={close} style={styles.beside} />
          <View style={styles.panel}>
            <Attendees
              data={tiers}
              attendees={attendees}
              prices={prices}
              hidePrices={hidePrices}
              onClose={close}
              saveAttendees={(chosen) => {
                close()
                // Once the parent passes this number back, the effect finds it equal to
                // `attendees` and does not update a second time.
                updateAttendees(chosen)
              }}
            />
          </View>
        </KeyboardAvoidingContainer>
      </Modal>
    </View>
  )
}

const { corvantiaTypography } = legacyTheme

/**
 * The panel covers the lower 80% of the height, and the backdrop that closes the modal fills the
 * rest above it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  icon: { flex: 1 },
  texts: { flex: 9, gap: 5 },
  value: { ...corvantiaTypography.Regular, color: colorTokens.gray700 },
  divider: { marginTop: 16 },
  backdrop: { flex: 1, backgroundColor: colorTokens.gray900At60 },
  beside: { flex: 1 },
  panel: {
    height: '80%',
    borderTopLeftRadius: radiusTokens.rounded12,
    borderTopRightRadius: radiusTokens.rounded12,
    backgroundColor: colorTokens.baseWhite,
  },
})
