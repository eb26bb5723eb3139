import { Fragment } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { Accordion } from 'app/components/layout/Accordion'
import { Divider } from 'app/components/layout/Divider'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import type { ListingDetails } from 'app/screens/Listing/listingDetails'
import { useListingAnalytics } from 'app/screens/Listing/useListingAnalytics'
import { legacyTheme } from 'app/theme/legacyTheme'
import { typography } from 'app/theme/typography'
import { createListingCategories } from './createListingCategories'
import type { ListingCategoryRecord } from './listingCategory'

const ids = testIDs.components.listing

export const ListingCategories = ({ listing }: { listing: ListingDetails }) =>
  createListingCategories(listing).map((category) => (
    <Fragment key={category.title}>
      <ListingCategory category={category} />
      <Divider variant="medium" />
    </Fragment>
  ))

function ListingCategory({ category }: { category: ListingCategoryRecord }) {
  const { Icon, title, content } = category
  const { TrackListingSectionExpanded } = useListingAnalytics()
  return (
    <Accordion
      Icon={Icon}
      title={title}
      onToggle={(wasExpanded) => {
        if (!wasExpanded) TrackListingSectionExpanded(title)
      }}
      contentContainerStyle={styles.entries}
    >
      {content.map(({ subtitle, data = [] }) => (
        <View key={subtitle} testID={resolveTestID(ids.listingCategoryContainer)}>
          <Text style={typography.body2M} testID={resolveTestID(ids.listingCategorySubtitle)}>
            {subtitle}
          </Text>
          {data.filter(Boolean).map((text) => (
            <Text
              key={text}
              style={styles.text}
              testID={resolveTestID(ids.listingCategoryDescription)}
            >
              {text}
            </Text>
          ))}
        </View>
      ))}
    </Accordion>
  )
}

const styles = StyleSheet.create({
  entries: { gap: 24 },
  text: { ...typography.body2Long, color: legacyTheme.colors.gray700, marginTop: 4 },
})
