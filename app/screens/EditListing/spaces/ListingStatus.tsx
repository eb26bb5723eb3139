/*
 * Shows the status of a listing as a coloured label on one line. One map gives the text key for a
 * status and another the colour. Both are partial, and each lookup has its own fallback, so a
 * status that neither map knows still gets a label.
 */
import { StyleSheet, Text } from 'react-native'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import type { TextUnder } from 'app/i18n/textKeys'
import { ListingStatusEnum } from 'app/records/listings/listingDetails'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'

const { corvantiaTypography } = legacyTheme

/**
 * Typed by any string, so that a lookup may give undefined and the fallback can't be forgotten.
 * Both deleted statuses share the label of the revoked one.
 */
const labels: Partial<Record<string, TextUnder<'my_spaces.components.listing_status'>>> = {
  [ListingStatusEnum.Draft]: 'draft',
  [ListingStatusEnum.Pending]: 'pending',
  [ListingStatusEnum.InReview]: 'in_review',
  [ListingStatusEnum.Active]: 'active',
  [ListingStatusEnum.Inactive]: 'inactive',
  [ListingStatusEnum.Cancelled]: 'cancelled',
  [ListingStatusEnum.Revoked]: 'revoked',
  [ListingStatusEnum.HostDeleted]: 'revoked',
  [ListingStatusEnum.AdminDeleted]: 'revoked',
}

// The theme's own orange and green are too light to be read on white.
const titleColorByStatus: Partial<Record<string, string>> = {
  [ListingStatusEnum.Draft]: colorTokens.gray600,
  [ListingStatusEnum.Pending]: colorTokens.yellow900,
  [ListingStatusEnum.InReview]: colorTokens.yellow900,
  [ListingStatusEnum.Active]: colorTokens.green900,
}

/**
 * A status without a label is shown as 'not_matched', and one without a colour in gray900.
 * Inactive, for example, has its own label but the fallback colour.
 */
export const ListingStatus = ({ status }: { status: string }) => (
  <Text
    numberOfLines={1}
    style={[styles.status, { color: titleColorByStatus[status] ?? colorTokens.gray900 }]}
    testID={resolveTestID(testIDs.screens.mySpaces.spaceListingStatusLabel)}
  >
    {localized(`my_spaces.components.listing_status.${labels[status] ?? 'not_matched'}`)}
  </Text>
)

const styles = StyleSheet.create({ status: corvantiaTypography.SmallBold })
