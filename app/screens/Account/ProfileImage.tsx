/*
 * Shows the user's photo in one of two sizes: a plain small avatar, or a large one with the name
 * and a label below it for the edit form. Nothing in it reacts to taps, so it can sit inside a
 * touchable of the parent.
 */
import { StyleSheet, Text, View } from 'react-native'
import { Avatar } from 'app/components/images/Avatar'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'

type Props = {
  imageId?: string
  /**
   * The name and the button's text appear only with `edit`; the small version ignores them.
   */
  fullName?: string
  buttonText?: string
  /** The large version, with the name and a label to change the photo. */
  edit?: boolean
}

const ids = testIDs.components.profileImage

/** The user's own photo. The parent handles taps. */
export function ProfileImage({ imageId, fullName, buttonText, edit = false }: Props) {
  // The small version returns early and carries none of the test ids below, so tests can find
  // those only in the large one.
  if (!edit) return <Avatar imageId={imageId ?? ''} width={32} height={32} />
  return (
    <View style={styles.container} testID={resolveTestID(ids.profileImageContainer)}>
      <Avatar
        imageId={imageId ?? ''}
        width={100}
        height={100}
        testID={resolveTestID(ids.profileImage)}
      />
      <Text style={styles.name} testID={resolveTestID(ids.profileNameLabel)}>
        {fullName}
      </Text>
      <Text style={styles.action} testID={resolveTestID(ids.editPhotoButton)}>
        {buttonText}
      </Text>
    </View>
  )
}

const { corvantiaHeadlines, corvantiaTypography } = legacyTheme

const styles = StyleSheet.create({
  container: { alignItems: 'center', gap: 8 },
  name: { ...corvantiaHeadlines.H6, textAlign: 'center' },
  action: { ...corvantiaTypography.Regular, color: colorTokens.purple600, textAlign: 'center' },
})
