import { useState } from 'react'
import { Platform, StyleSheet, TextInput, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { fieldEvents } from 'app/platform/views/fieldEvents'
import { isValidEmail } from 'app/screens/Auth/authRules'
import { selectBoardCollaborators } from 'app/records/boards/boardsSelectors'
import { selectValidEmails } from 'app/screens/Boards/inviteSelectors'
import { changeInviteValidEmails } from 'app/screens/Boards/inviteSlice'
import { profilesMeSelector } from 'app/session/profileSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { legacyTheme } from 'app/theme/legacyTheme'
import { EmailAddress } from './EmailAddress'

const ids = testIDs.screens.addCollaborators
const separators = [' ', ',']

/** Takes addresses one by one, each ended by a blank, a comma, return or leaving the field, or a pasted list. */
export function EmailsInput({ externalId }: { externalId: string }) {
  const dispatch = useDispatch()
  const emails = useAppSelector((state) => selectValidEmails(state, externalId))
  const collaborators = useAppSelector((state) => selectBoardCollaborators(state, externalId))
  const ownEmail = useAppSelector(profilesMeSelector)?.email ?? ''
  const [text, setText] = useState('')

  const add = (value: string) => {
    // Whoever invites is on the board, also on a new one, whose members were never asked for.
    const isOwn = value.toLowerCase() === ownEmail.toLowerCase()
    const alreadyCollaborator = isOwn || collaborators.some(({ email }) => email === value)
    const isValid = isValidEmail(value) && !alreadyCollaborator
    const email = { value, isValid, alreadyCollaborator }
    dispatch(changeInviteValidEmails({ externalId, email }))
  }
  const commit = () => {
    if (!text) return
    setText('')
    add(text)
  }
  const change = (value: string) => {
    const addresses = value.split(/[\s,;]+/)
    const isTyping = addresses.length === 1
    setText(isTyping ? value : '')
    // What was typed is there already, by the key that has ended it. A pasted address comes without one.
    if (!isTyping) new Set(addresses.filter(Boolean)).forEach(add)
  }

  const placeholder = localized('screens.add_collaborators.add_emails.placeholder')
  return (
    <View style={styles.row} testID={resolveTestID(ids.emailsWrapper)}>
      {emails.map((email) => (
        <EmailAddress key={email.value} externalId={externalId} email={email} />
      ))}
      <TextInput
        value={text}
        placeholder={emails.length ? '' : placeholder}
        placeholderTextColor={legacyTheme.colors.gray500}
        aria-label={placeholder}
        keyboardType="email-address"
        autoCapitalize="none"
        autoCorrect={false}
        submitBehavior="submit"
        underlineColorAndroid="transparent"
        style={styles.field}
        testID={resolveTestID(ids.enterEmailInput)}
        {...fieldEvents({
          // The key is pressed before the text changes.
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
    flexGrow: 1,
    width: 80,
    minHeight: 32,
    padding: 0,
    ...(Platform.OS === 'web' && ({ outlineStyle: 'none' } as object)),
  },
})
