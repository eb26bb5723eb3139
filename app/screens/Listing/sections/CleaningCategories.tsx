/*
 * Lists a listing's cleaning measures as accordions, each with a subtitle and its lines of text.
 * What they contain is decided in `createCleaningCategories`, and this component just lays it out.
 */
import { Fragment } from 'react'
import { StyleSheet, Text } from 'react-native'
import { Accordion } from 'app/components/layout/Accordion'
import { Divider } from 'app/components/layout/Divider'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import type { ListingDetails } from 'app/records/listings/listingDetails'
import { typography } from 'app/theme/typography'
import { createCleaningCategories } from './createCleaningCategories'
import { sectionStyles } from './sectionStyles'

/**
 * Titles serve as keys, and so do the lines within a category, so neither may repeat among its
 * siblings. Without categories the result is an empty array, which renders nothing, not even a
 * divider.
 */
export const CleaningCategories = ({ listing }: { listing: ListingDetails }) =>
  createCleaningCategories(listing).map(({ Icon, title, subtitle, data }) => (
    <Fragment key={title}>
      <Accordion
        Icon={Icon}
        title={title}
        contentContainerStyle={styles.lines}
        testID={resolveTestID(testIDs.components.listing.listingCleaningCategory)}
      >
        <Text style={typography.body2M}>{subtitle}</Text>
        {data.map((line) => (
          <Text key={line} style={sectionStyles.text}>
            {line}
          </Text>
        ))}
      </Accordion>
      <Divider variant="medium" />
    </Fragment>
  ))

const styles = StyleSheet.create({ lines: { gap: 16 } })
