/*
 * Draws a booking as a card with picture, activity, listing title, place and date. The same
 * content serves two forms: a plain view that only displays the booking, and a button that stores
 * the booking's id as the selection and moves on to the photo step. Whether photos were already
 * uploaded for the booking decides if the button still works. The later steps read the selection
 * from the store, which is why the tap passes no params.
 */
import { Image, StyleSheet, Text, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { useTapSource } from 'app/analytics/useTapSource'
import { toPlaceTime } from 'app/i18n/dates'
import { localizeCommonDateString } from 'app/i18n/dateTexts'
import { localized } from 'app/i18n/localized'
import { useUserLocale } from 'app/i18n/useUserLocale'
import { ChevronRightIcon } from 'app/icons/namedIcons'
import { Navigate } from 'app/navigation/navigationService'
import { TouchableOpacity } from 'app/platform/views/touchable'
import type { UgcEligibleBooking } from 'app/screens/IdeasPages/ideasRecords'
import { setSelectedBookingId } from 'app/screens/IdeasPages/ideasSlice'
import { selectActivityTranslator } from 'app/session/envSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { opacityTokens } from 'app/theme/opacityTokens'
import { radiusTokens } from 'app/theme/radiusTokens'
import { shadowStyles } from 'app/theme/shadowStyles'
import { typography } from 'app/theme/typography'

type Props = {
  booking: UgcEligibleBooking
  /** Only displays the selected booking. */
  isStatic?: boolean
}

/** A past booking. Photos can be submitted once for each. */
export function IdeasBookingItemCard({ booking, isStatic = false }: Props) {
  const dispatch = useDispatch()
  const setTapSource = useTapSource()
  const nameActivity = useAppSelector(selectActivityTranslator)
  const preferredLang = useUserLocale()
  const { id, activityType, bookingDate, numOfImagesUploaded, listing } = booking
  // One uploaded image is enough to grey the card out, show the badge and disable the button. A
  // static card is exempt, so it keeps its normal colours even when its booking has uploads.
  const isInactive = !isStatic && numOfImagesUploaded > 0
  // The listing or its location may be absent. The empty defaults are then dropped by the filter
  // in the place line, so a city of Austin without a state reads "Austin" with no stray comma.
  const { city = '', state = '' } = listing?.location ?? {}
  const date = localizeCommonDateString(toPlaceTime(bookingDate), preferredLang, true)

  const choose = () => {
    // The tap source is set before navigating, and the id is stored before the next screen opens,
    // because that screen renders nothing without a selected booking.
    setTapSource('ideas booking selection booking card')
    dispatch(setSelectedBookingId(id))
    Navigate('IdeasPhotoSelectionScreen')
  }

  // Shared by both forms, so a change here shows up in the selection list and at the top of the
  // later steps. The chevron appears only where a tap leads somewhere: neither on static nor on
  // inactive cards.
  const content = (
    <>
      <Image source={{ uri: listing?.coverImage, cache: 'force-cache' }} style={styles.picture} />
      <View style={styles.texts}>
        <View style={styles.row}>
          <Text numberOfLines={1} style={[styles.activity, isInactive && styles.inactive]}>
            {nameActivity(activityType)}
          </Text>
          {isInactive && (
            <Text style={styles.badge}>{localized('ideas_pages.submission.submitted')}</Text>
          )}
        </View>
        <Text numberOfLines={1} style={[typography.body1Long, isInactive && styles.inactive]}>
          {listing?.title}
        </Text>
        <Text style={[typography.body1Long, isInactive && styles.inactive]}>
          {`${[city, state].filter(Boolean).join(', ')} · ${date}`}
        </Text>
      </View>
      {!isInactive && !isStatic && <ChevronRightIcon />}
    </>
  )

  // Without a touchable around it, the static card has no button role and lacks the raised shadow.
  if (isStatic) return <View style={styles.card}>{content}</View>
  return (
    <TouchableOpacity
      role="button"
      disabled={isInactive}
      activeOpacity={opacityTokens.active}
      onPress={choose}
      style={[styles.card, styles.raised]}
    >
      {content}
    </TouchableOpacity>
  )
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderRadius: radiusTokens.rounded6,
    backgroundColor: colorTokens.baseWhite,
  },
  raised: shadowStyles.shadowXs,
  picture: {
    width: 64,
    height: 64,
    borderRadius: radiusTokens.rounded4,
    backgroundColor: colorTokens.gray200,
  },
  texts: { flex: 1, gap: 2 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  activity: { ...typography.body2M, flexShrink: 1 },
  inactive: { color: colorTokens.gray600 },
  badge: {
    ...typography.caption2M,
    flexShrink: 0,
    paddingVertical: 2,
    paddingHorizontal: 8,
    borderRadius: radiusTokens.rounded12,
    backgroundColor: colorTokens.gray200,
    color: colorTokens.gray600,
    overflow: 'hidden',
  },
})
