import { Platform, StyleSheet, TextInput, View } from 'react-native'
import { RemovalShield } from 'app/components/layout/PressShield'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { fieldEvents } from 'app/platform/views/fieldEvents'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { EmailAddress } from './EmailAddress'
import { splitAddresses, useInviteForm } from './useInviteForm'

const ids = testIDs.screens.addCollaborators
const separators = [' ', ',']

/**
 * An input for email addresses. A space, a comma, Enter, blur or "Send" adds the entered one; a list can be pasted.
 */
export function EmailsInput({ externalId }: { externalId: string }) {
  const { values, updateValues, enter, isSubmitting } = useInviteForm(externalId)
  const { emails, typed } = values
  const commit = () => enter(typed)
  // Android's browsers send no key for a space, and the text has it only together with the next letter. What is being
  // typed stays untouched until its end: a keyboard that is composing a word would repeat letters after a change.
  const change = (value: string) => {
    // A phone's keyboard is still open then, and another letter would keep the form open, with the addresses just sent.
    if (isSubmitting) return
    const addresses = splitAddresses(value)
    const last = addresses.at(-1) ?? ''
    // A typed "@" comes alone, also in the middle. A pasted address comes as a whole.
    const isPasted =
      value.length > typed.length + 1 &&
      value.split('@').length > typed.split('@').length &&
      /@./.test(last)
    const isComplete = addresses.length > 1 && (!last || isPasted)
    if (isComplete) enter(value)
    else updateValues({ typed: value })
  }

  const placeholder = localized('screens.add_collaborators.add_emails.placeholder')
  return (
    <View style={styles.row} testID={resolveTestID(ids.emailsWrapper)}>
      {emails.map((email) => (
        <EmailAddress
          key={email.value}
          email={email}
          onRemove={() => updateValues({ emails: emails.filter((other) => other !== email) })}
        />
      ))}
      <RemovalShield count={emails.length} />
      <TextInput
        value={typed}
        placeholder={emails.length ? '' : placeholder}
        placeholderTextColor={colorTokens.gray600}
        aria-label={placeholder}
        keyboardType="email-address"
        autoCapitalize="none"
        autoCorrect={false}
        // Browsers would ignore the newer `submitBehavior`.
        blurOnSubmit={false}
        underlineColorAndroid="transparent"
        style={styles.field}
        testID={resolveTestID(ids.enterEmailInput)}
        {...fieldEvents({
          // `onKeyPress` is called before `onChangeText`.
          onKeyPress: ({ nativeEvent }) => {
            if (separators.includes(nativeEvent.key)) commit()
          },
          onChangeText: change,
          onSubmitEditing: commit,
          onBlur: commit,
        })}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  field: {
    ...legacyTheme.corvantiaTypography.Regular,
    // In browsers, the shield would cover it otherwise.
    position: 'relative',
    flexGrow: 1,
    width: 80,
    minHeight: 32,
    padding: 0,
    ...(Platform.OS === 'web' && ({ outlineStyle: 'none' } as object)),
  },
})
