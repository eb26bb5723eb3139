/*
 * Puts the listing's frequently asked questions in front of the inquiry form. The listing is
 * loaded by the id from the route and feeds both the header and the FAQ hook, which returns the
 * categories to show and the handler for going on. The guest can open the complete FAQ from two
 * places or continue with the button in the footer. The footer is outside the scroll view, so it
 * stays visible however long the answers are.
 */
import { useRoute, type RouteProp } from '@react-navigation/native'
import { Fragment } from 'react'
import { ScrollView, StyleSheet, Text, View } from 'react-native'
import { TrackEventFaqInquiryViewAllPressed } from 'app/analytics/listingEvents'
import { Divider } from 'app/components/layout/Divider'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { Navigate } from 'app/navigation/navigationService'
import { useBookingStep } from 'app/records/bookingInProgress/useNewBooking'
import { ListingCategory } from 'app/screens/Listing/ListingCategory'
import { useEventFaqInquiry } from 'app/screens/Listing/useEventFaqInquiry'
import type { MessagesParams } from 'app/screens/Messages/messagesParams'
import { useAppSelector } from 'app/session/useAppSelector'
import { ssoIdSelector } from 'app/session/userSelectors'
import { colorTokens } from 'app/theme/colorTokens'
import { typography } from 'app/theme/typography'
import { InquiryStepFooter } from './InquiryStepFooter'
import { MessageHostHeader } from './MessageHostHeader'

const ids = testIDs.screens.messageHost

/** Shows the host's FAQ before the inquiry: it may already answer the guest's question. */
export function ListingMessageHostEventFaqScreen() {
  const { listingId } = useRoute<RouteProp<MessagesParams, 'MessageHostEventFaqScreen'>>().params
  // The route carries just the id; the header and the FAQ hook below share this one listing, so
  // they cannot show different ones.
  const listing = useBookingStep(listingId)
  // The hook decides both which categories appear and what continuing means; this screen only lays
  // them out and passes the handler to the button.
  const { listingItems, onPressContinue } = useEventFaqInquiry(listing)
  const userId = useAppSelector(ssoIdSelector)

  // Shared by the link beside the heading and the one below the categories. The event carries no
  // hint of which was pressed; only their test IDs differ.
  function viewAll() {
    Navigate('EventFaqModal', { listingId })
    TrackEventFaqInquiryViewAllPressed({ userId, listingId })
  }
  // A category's title is its key, so titles have to be unique within the list. Each category is
  // followed by a divider, and the last one drops its bottom margin so that the grey band joins it
  // without a gap: with three categories that is index 2. `alwaysExpanded` shows the answers
  // without a tap. The footer leaves out `isLast`, since this button leads on to the inquiry and
  // does not send it.
  return (
    <ScreenContainer edges={['bottom']}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <MessageHostHeader listing={listing} hideRequired />
        <View style={styles.heading}>
          <Text role="heading" aria-level={2} style={styles.title}>
            {localized('screens.listing.event_faq.title')}
          </Text>
          <Text
            role="button"
            onPress={viewAll}
            style={styles.link}
            testID={resolveTestID(ids.eventFaq.viewAll)}
          >
            {localized('screens.listing_properties.row.about.photos.view_all')}
          </Text>
        </View>
        {listingItems.map((category, index) => (
          <Fragment key={category.title}>
            <ListingCategory listingId={listingId} category={category} alwaysExpanded />
            <Divider
              variant="medium"
              style={index === listingItems.length - 1 && styles.lastLine}
            />
          </Fragment>
        ))}
        <View style={styles.band}>
          <Text
            role="button"
            onPress={viewAll}
            style={styles.link}
            testID={resolveTestID(ids.eventFaq.viewAllFooter)}
          >
            {localized('screens.listing.event_faq.view_more')}
          </Text>
        </View>
      </ScrollView>
      <InquiryStepFooter
        title={localized('screens.listing.button.message_host')}
        onPress={onPressContinue}
        testID={resolveTestID(ids.selectDate.continueMessagingButton)}
      >
        <Text style={typography.body2M}>{localized('screens.listing.event_faq.footer.title')}</Text>
      </InquiryStepFooter>
    </ScreenContainer>
  )
}

/**
 * The band's horizontal margin of -16 cancels the content's padding of 16, which lets its
 * background reach both edges of the screen. The two numbers must change together.
 */
const styles = StyleSheet.create({
  content: { paddingHorizontal: 16, paddingTop: 24 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 16, marginVertical: 24 },
  title: { ...typography.headline2M, flex: 1 },
  link: { ...typography.body2Link, paddingVertical: 8 },
  lastLine: { marginBottom: 0 },
  band: {
    alignItems: 'center',
    marginHorizontal: -16,
    paddingVertical: 16,
    backgroundColor: colorTokens.gray100,
  },
})
