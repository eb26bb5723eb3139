/*
 * Draws one person as a row with an avatar, a name and, for the creator, a label below it. It has
 * no state and reads nothing from the store, so the parent decides who counts as the creator.
 */
import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native'
import { Avatar } from 'app/components/images/Avatar'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { joinNames } from 'app/i18n/labels'
import { localized } from 'app/i18n/localized'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'

type Props = {
  firstName?: string
  lastName?: string
  avatarImageId?: string | null
  isCreator?: boolean
  containerStyle?: StyleProp<ViewStyle>
}

/** A member of a board. */
export function Collaborator({
  firstName = '',
  lastName = '',
  avatarImageId,
  isCreator = false,
  containerStyle,
}: Props) {
  // Names with fewer than two characters after trimming are replaced by the anonymous label: "A"
  // or no name at all shows the label, "Al" is shown as it is.
  const name = joinNames(firstName, lastName).trim()
  return (
    <View style={[styles.row, containerStyle]}>
      <Avatar imageId={avatarImageId} width={40} height={40} />
      <View style={styles.texts}>
        <Text
          numberOfLines={1}
          style={corvantiaTypography.Medium}
          testID={resolveTestID(
            testIDs.components.boardCollaboratorsBottomSheet.collaboratorNameLabel,
          )}
        >
          {name.length < 2 ? localized('event_details.avatar_panel.anonymous') : name}
        </Text>
        {isCreator && (
          <Text style={styles.creator}>
            {localized('components.view_board_collaborators_sheet.creator')}
          </Text>
        )}
      </View>
    </View>
  )
}

const { corvantiaTypography } = legacyTheme

/**
 * `flex: 1` gives the texts the width that the avatar leaves, so a long name is cut to its one
 * line.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1 },
  creator: { ...corvantiaTypography.Small, color: colorTokens.gray600 },
})
