/*
 * Shows the cancellation terms of a listing in an accordion. The policies come from the
 * environment settings in the store, and useCancellationPolicy picks and translates the one for
 * this listing.
 */
import { StyleSheet, Text } from 'react-native'
import { Accordion } from 'app/components/layout/Accordion'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import type { ListingDetails } from 'app/records/listings/listingDetails'
import { useCancellationPolicy } from 'app/services/listings/listingTexts'
import { selectCancellationPolicies } from 'app/session/envSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { sectionStyles } from './sectionStyles'

export function ListingCancellationPolicy({ listing }: { listing: ListingDetails }) {
  const policies = useAppSelector(selectCancellationPolicies)
  const { localizedCancellationPolicy: policy } = useCancellationPolicy(policies, listing)
  // No heading is left behind when no policy is found.
  if (!policy) return null
  // One paragraph is a string, several are an array.
  const paragraphs = [policy.description ?? []].flat()
  // A string 'A' has become ['A'], an array stays as it is, and a missing description gives an
  // empty list. The text serves as the key, so the paragraphs of one policy must differ.
  return (
    <Accordion
      title={localized('screens.listing.cancellation_policy.title')}
      contentContainerStyle={styles.paragraphs}
      testID={resolveTestID(testIDs.components.listing.listingCancellationPolicy)}
    >
      {paragraphs.map((paragraph) => (
        <Text key={paragraph} style={sectionStyles.text}>
          {paragraph}
        </Text>
      ))}
    </Accordion>
  )
}

const styles = StyleSheet.create({ paragraphs: { gap: 16 } })
