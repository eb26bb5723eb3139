import { StyleSheet, Text, View } from 'react-native'
import { Avatar } from 'app/components/images/Avatar'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localizeHostResponsiveness } from 'app/i18n/filterLabels'
import { joinNames } from 'app/i18n/labels'
import { localized } from 'app/i18n/localized'
import { DravelHostIcon } from 'app/icons/namedIcons'
import type { ListingDetails } from 'app/screens/Listing/listingDetails'
import { legacyTheme } from 'app/theme/legacyTheme'
import { sectionStyles } from './sectionStyles'

const ids = testIDs.screens.listing

export function Host({ listing }: { listing: ListingDetails }) {
  const { ownerAvatarId, ownerFirstName, ownerLastName, is_dravel_host } = listing
  const response = localizeHostResponsiveness(listing.host_responsiveness)
  return (
    <View style={styles.host}>
      {!!ownerAvatarId && (
        <Avatar
          imageId={ownerAvatarId}
          width={90}
          height={90}
          testID={resolveTestID(ids.hostProfileIcon)}
        />
      )}
      <Text style={legacyTheme.corvantiaHeadlines.H5} testID={resolveTestID(ids.hostNameLabel)}>
        {joinNames(ownerFirstName, ownerLastName)}
      </Text>
      {is_dravel_host && <DravelHostIcon />}
      {!!response && (
        <Text style={[sectionStyles.text, styles.response]}>
          {`${ownerFirstName ?? ''} ${localized('screens.listing.host.responds')} ${response}`}
        </Text>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  host: { alignItems: 'center', gap: 12 },
  response: { textAlign: 'center' },
})
