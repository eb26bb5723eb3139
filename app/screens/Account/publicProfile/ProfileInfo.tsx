/*
 * Draws the top row of a profile: the avatar, with the shortened name and the month of joining
 * next to it.
 */
import { StyleSheet, Text, View } from 'react-native'
import { Avatar } from 'app/components/images/Avatar'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { formatDateAs } from 'app/i18n/dates'
import { shortenName } from 'app/i18n/labels'
import { localized } from 'app/i18n/localized'
import type { Profile } from 'app/services/profile/profile'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'

const ids = testIDs.screens.viewProfile
/**
 * Serves as both width and height, which keeps the avatar square.
 */
const SIDE = 58

export function ProfileInfo({ ownerProfile }: { ownerProfile: Profile }) {
  // Without `date_created` the whole joining line is left out, so the label cannot appear without
  // a date after it.
  const { avatar_id, date_created } = ownerProfile
  // Label and date are joined with a space, so a date in March 2021 gives the label followed by
  // "Mar 2021" in English.
  const joined = localized('view_profile_screen.sections.profile_info.joined_label')
  return (
    <View style={styles.row}>
      <Avatar
        imageId={avatar_id}
        width={SIDE}
        height={SIDE}
        testID={resolveTestID(ids.profileImageIcon)}
      />
      <View style={styles.texts}>
        <Text
          role="heading"
          aria-level={1}
          style={legacyTheme.corvantiaHeadlines.H6}
          testID={resolveTestID(ids.userNameLabel)}
        >
          {shortenName(ownerProfile.first_name, ownerProfile.last_name)}
        </Text>
        {!!date_created && (
          <Text style={styles.gray} testID={resolveTestID(ids.joinDateLabel)}>
            {`${joined} ${formatDateAs(date_created, 'MMM yyyy')}`}
          </Text>
        )}
      </View>
    </View>
  )
}

/**
 * `flex: 1` on the texts gives them the width that the avatar leaves, so a long name wraps inside
 * the row and does not run past its edge.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    marginHorizontal: 16,
    paddingVertical: 24,
    borderBottomWidth: 1,
    borderBottomColor: colorTokens.gray300,
  },
  texts: { flex: 1, gap: 4 },
  gray: { ...legacyTheme.corvantiaTypography.Small, color: colorTokens.gray600 },
})
