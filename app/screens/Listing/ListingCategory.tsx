/*
 * Shows one category of a listing's details as an accordion whose body is a list of entries.
 * ListingCategory handles the accordion, the spacing between entries and the analytics of opening
 * it. Entry lays out a single entry: its subtitle, then its texts, its items and an optional extra
 * component. The content comes from the category record, so a new kind of category needs no change
 * here as long as it fits that shape.
 */
import { createElement, Fragment } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { Accordion } from 'app/components/layout/Accordion'
import { Divider } from 'app/components/layout/Divider'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import type {
  CategoryContentEntry,
  ListingCategoryRecord,
} from 'app/records/listings/eventFaq/listingCategory'
import { typography } from 'app/theme/typography'
import { Description } from './details/Description'
import { ListingCategoryItems } from './details/ListingCategoryItems'
import { useListingAnalytics } from './useListingAnalytics'

const ids = testIDs.components.listing

type Props = {
  listingId: string
  category: ListingCategoryRecord
  alwaysExpanded?: boolean
}

/** A collapsible category of a listing's details. */
export function ListingCategory({ listingId, category, alwaysExpanded = false }: Props) {
  // Subtitles serve as React keys below, so they have to be unique within a category. The same
  // goes for the texts within an entry.
  const { Icon, title, content, showDivider, testID } = category
  const { TrackListingSectionExpanded } = useListingAnalytics(listingId)
  return (
    <Accordion
      Icon={Icon}
      title={title}
      alwaysExpanded={alwaysExpanded}
      onToggle={(wasExpanded) => {
        // The accordion passes the state from before the toggle, so opening is tracked and closing
        // is not. Opening and closing once sends one event.
        if (!wasExpanded) TrackListingSectionExpanded(title)
      }}
      contentContainerStyle={alwaysExpanded && styles.wide}
      testID={resolveTestID(testID)}
    >
      {content.map((entry, index) => (
        <Fragment key={entry.subtitle}>
          {index > 0 && <View style={styles.gap} />}
          {index > 0 && showDivider && <Divider />}
          <Entry entry={entry} />
        </Fragment>
      ))}
    </Accordion>
  )
}

/**
 * The texts, items and extra part are each optional, and an entry with none of them shows just its
 * subtitle.
 */
function Entry({ entry }: { entry: CategoryContentEntry }) {
  // additionalInformation holds a component, not an element, which is why it goes through
  // createElement below.
  const { subtitle, data = [], truncate = false, items = [], additionalInformation } = entry
  return (
    <View testID={resolveTestID(ids.listingCategoryContainer)}>
      <Text style={typography.body2M} testID={resolveTestID(ids.listingCategorySubtitle)}>
        {subtitle}
      </Text>
      {data.map((text) => (
        <Description key={text} description={text} truncate={truncate} />
      ))}
      {items.length > 0 && <ListingCategoryItems items={items} />}
      {!!additionalInformation && (
        <View style={styles.note} testID={resolveTestID(ids.listingCategoryAdditionalInformation)}>
          {createElement(additionalInformation)}
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  wide: { paddingRight: 0 },
  gap: { height: 24 },
  note: { marginTop: 16 },
})
