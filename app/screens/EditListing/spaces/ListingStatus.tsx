import { StyleSheet, Text } from 'react-native'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import type { TextUnder } from 'app/i18n/textKeys'
import { ListingStatusEnum } from 'app/records/listings/listingDetails'
import { legacyTheme } from 'app/theme/legacyTheme'

const { colors, corvantiaTypography } = legacyTheme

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
  [ListingStatusEnum.Draft]: colors.gray600,
  [ListingStatusEnum.Pending]: colors.orange200,
  [ListingStatusEnum.InReview]: colors.orange200,
  [ListingStatusEnum.Active]: colors.green200,
}

export const ListingStatus = ({ status }: { status: string }) => (
  <Text
    numberOfLines={1}
    style={[styles.status, { color: titleColorByStatus[status] ?? colors.gray900 }]}
    testID={resolveTestID(testIDs.screens.mySpaces.spaceListingStatusLabel)}
  >
    {localized(`my_spaces.components.listing_status.${labels[status] ?? 'not_matched'}`)}
  </Text>
)

const styles = StyleSheet.create({ status: corvantiaTypography.SmallBold })
