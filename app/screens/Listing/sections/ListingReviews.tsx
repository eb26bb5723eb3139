/*
 * Loads the reviews of a space when it mounts and shows them with a divider between neighbours.
 * The effect dispatches the request, the result lands in the store, and the selector brings list,
 * failure and loading state back here. A failed request adds a retry below whatever reviews are
 * already there, and the retry dispatches the same action as the first load.
 */
import { Fragment, useEffect, useEffectEvent } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { Avatar } from 'app/components/images/Avatar'
import { Divider } from 'app/components/layout/Divider'
import { LoadFailure } from 'app/components/text/LoadFailure'
import { Rating } from 'app/components/text/Rating'
import { localizeCommonDateString } from 'app/i18n/dateTexts'
import { joinNames } from 'app/i18n/labels'
import { localized } from 'app/i18n/localized'
import { useUserLocale } from 'app/i18n/useUserLocale'
import type { ListingReview } from 'app/records/listings/listingReview'
import { selectReviewsOfSpace } from 'app/records/listings/listingSelectors'
import { getListingReviews } from 'app/records/listings/listingsSlice'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { typography } from 'app/theme/typography'
import { SectionHeading } from './SectionHeading'

/** What guests wrote about the space. */
export function ListingReviews({ parentSpaceId }: { parentSpaceId: string }) {
  // Reviews belong to the parent space rather than to one listing, so the request and the selector
  // must use the same id.
  const dispatch = useDispatch()
  const { list, hasFailed, isLoading } = useAppSelector(selectReviewsOfSpace(parentSpaceId))
  // Created anew in every render, with the current id. The retry button uses it directly.
  const load = () => void dispatch(getListingReviews({ parentSpaceId }))
  // Wrapped so that the effect can call the latest load without listing it as a dependency, which
  // would send a request after every render.
  const loadFirst = useEffectEvent(load)
  // Runs on mount and again when the space changes.
  useEffect(() => loadFirst(), [parentSpaceId])

  // Covers both the first load and a space without reviews: neither shows a heading. A failure
  // gets past this line even with an empty list, since the retry has to be reachable.
  if (!list.length && !hasFailed) return null
  return (
    <>
      <SectionHeading>{localized('screens.listing.reviews.title')}</SectionHeading>
      <View style={styles.list}>
        {list.map((review, index) => (
          <Fragment key={review._id}>
            {index > 0 && <Divider variant="large" />}
            <Review review={review} />
          </Fragment>
        ))}
      </View>
      {hasFailed && <LoadFailure onRetry={load} isRetrying={isLoading} />}
    </>
  )
}

/**
 * The guest may be missing, and the parts of the name and the picture are then simply undefined. A
 * missing date gives an empty line of text instead of a formatted one.
 */
function Review({ review }: { review: ListingReview }) {
  const locale = useUserLocale()
  const { guest, stars, would_you_book_again, review_text, date_modified } = review
  return (
    <View>
      <Guest
        avatarId={guest?.avatar_id}
        firstName={guest?.name?.first}
        lastName={guest?.name?.last}
        profession={guest?.profession}
      />
      <View style={styles.rating}>
        <Rating rating={stars} containerStyle={styles.stars} />
        {would_you_book_again && (
          <Text style={styles.again}>{localized('screens.listing.reviews.yes_book_again')}</Text>
        )}
      </View>
      <Text style={typography.body2Long}>{review_text}</Text>
      <Text style={styles.date}>
        {date_modified ? localizeCommonDateString(date_modified, locale) : ''}
      </Text>
    </View>
  )
}

/**
 * The picture id and the profession may be null as well as undefined; both are tested for truth,
 * so an empty text is left out too.
 */
type GuestProps = {
  avatarId?: string | null
  firstName?: string
  lastName?: string
  profession?: string | null
}

/**
 * Without a picture the name moves to the left edge, as no placeholder is put in its place.
 */
const Guest = ({ avatarId, firstName, lastName, profession }: GuestProps) => (
  <View style={styles.guest}>
    {!!avatarId && <Avatar imageId={avatarId} width={58} height={58} />}
    <View style={styles.name}>
      <Text style={legacyTheme.corvantiaHeadlines.H6}>{joinNames(firstName, lastName)}</Text>
      {!!profession && <Text style={typography.body2}>{profession}</Text>}
    </View>
  </View>
)

const styles = StyleSheet.create({
  list: { marginTop: 24 },
  guest: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  name: { flex: 1 },
  rating: { flexDirection: 'row', alignItems: 'center', gap: 12, marginVertical: 16 },
  stars: { paddingRight: 12, borderRightWidth: 1, borderRightColor: colorTokens.gray300 },
  again: { ...typography.body1Long, flexShrink: 1 },
  date: { ...typography.body1Long, color: colorTokens.gray600, marginTop: 12 },
})
