import { useState } from 'react'
import { Platform, StyleSheet, TextInput, View } from 'react-native'
import { RemovalShield } from 'app/components/layout/PressShield'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { fieldEvents } from 'app/platform/views/fieldEvents'
import { selectBoardCollaborators } from 'app/records/boards/boardsSelectors'
import { isValidEmail } from 'app/screens/Auth/authRules'
import { profilesMeSelector } from 'app/session/profileSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { EmailAddress } from './EmailAddress'
import { useInviteForm } from './useInviteForm'

const ids = testIDs.screens.addCollaborators
const separators = [' ', ',']

/** What mail programs copy in front of an address, as in `"Last, First" <name@example.com>`. */
const NAME = /"[^"]*"\s*<|(^|[\s,;>])[^@;<>]*</g

const splitAddresses = (text: string) => text.replace(NAME, ' ').split(/(?:[\s,;<>]|mailto:)+/i)

/** An input for email addresses. A space, a comma, Enter or blur adds the entered one; a list can be pasted. */
export function EmailsInput({ externalId }: { externalId: string }) {
  const { values, updateValues } = useInviteForm(externalId)
  const { emails } = values
  const collaborators = useAppSelector((state) => selectBoardCollaborators(state, externalId))
  const ownEmail = useAppSelector(profilesMeSelector)?.email ?? ''
  const [text, setText] = useState('')

  const check = (value: string) => {
    // The user is a member as well, even if the members were never loaded, as on a new board.
    const members = [ownEmail, ...collaborators.map(({ email }) => email)]
    const address = value.toLowerCase()
    const alreadyCollaborator = members.some((email) => email.toLowerCase() === address)
    const isValid = isValidEmail(value) && !alreadyCollaborator
    return { value, isValid, alreadyCollaborator }
  }
  const add = (values: string[]) => {
    const known = emails.map(({ value }) => value)
    const added = [...new Set(values)].filter((value) => value && !known.includes(value))
    if (added.length) updateValues({ emails: [...emails, ...added.map(check)] })
  }
  const commit = () => {
    setText('')
    add(splitAddresses(text))
  }
  // Android's browsers send no key for a space, and the text has it only together with the next letter. What is being
  // typed stays untouched until its end: a keyboard that is composing a word would repeat letters after a change.
  const change = (value: string) => {
    const addresses = splitAddresses(value)
    const last = addresses.at(-1) ?? ''
    // A typed "@" comes alone, also in the middle. A pasted address comes as a whole.
    const isPasted =
      value.length > text.length + 1 &&
      value.split('@').length > text.split('@').length &&
      /@./.test(last)
    const isComplete = addresses.length > 1 && (!last || isPasted)
    setText(isComplete ? '' : value)
    if (isComplete) add(addresses)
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
        value={text}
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
