/*
 * Shows a listing's event answers as a scrolling list of categories below a fixed heading. The
 * route supplies only the listing's id: useListing looks up the listing, and useEventFaqInquiry
 * supplies the categories to draw. They are drawn by the same ListingCategory component as the
 * categories among the listing's details.
 */
import { useRoute, type RouteProp } from '@react-navigation/native'
import { Fragment } from 'react'
import { ScrollView, StyleSheet, Text, View } from 'react-native'
import { Divider } from 'app/components/layout/Divider'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { localized } from 'app/i18n/localized'
import { useListing } from 'app/records/listings/useListing'
import { ListingCategory } from 'app/screens/Listing/ListingCategory'
import type { ListingParams } from 'app/screens/Listing/listingParams'
import { useEventFaqInquiry } from 'app/screens/Listing/useEventFaqInquiry'
import { colorTokens } from 'app/theme/colorTokens'
import { typography } from 'app/theme/typography'

/** Everything that the host of a listing has answered about events. */
export function EventFaqModal() {
  const { listingId } = useRoute<RouteProp<ListingParams, 'EventFaqModal'>>().params
  const { listingItems } = useEventFaqInquiry(useListing(listingId).listing, true)
  // Dividers go between categories: the first category gets none, as the line under the header
  // already separates it. Three categories thus have two dividers in the list.
  return (
    <ScreenContainer edges={['left', 'right']}>
      <View style={styles.header}>
        <Text role="heading" aria-level={1} style={typography.headline3M}>
          {localized('screens.listing_properties.row.about.event_faq.title')}
        </Text>
        <Text style={styles.subtitle}>{localized('screens.listing.event_Faq.modal.subtitle')}</Text>
      </View>
      <Divider variant="medium" style={styles.line} />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.list}>
        {listingItems.map((category, index) => (
          <Fragment key={category.title}>
            {index > 0 && <Divider variant="medium" />}
            <ListingCategory listingId={listingId} category={category} />
          </Fragment>
        ))}
      </ScrollView>
    </ScreenContainer>
  )
}

/**
 * The line gives up its bottom margin, as the list brings its own padding of 30. That padding
 * belongs to the scrolled content, so it moves along with the categories.
 */
const styles = StyleSheet.create({
  header: { gap: 8, paddingHorizontal: 16 },
  subtitle: { ...typography.body2, color: colorTokens.gray600 },
  line: { marginBottom: 0 },
  list: { paddingVertical: 30, paddingHorizontal: 16 },
})
