import { useState } from 'react'
import { Platform, StyleSheet, TextInput, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { fieldEvents } from 'app/platform/views/fieldEvents'
import { isValidEmail } from 'app/screens/Auth/authRules'
import {
  selectBoardCollaborators,
  selectBoardId,
  selectValidEmails,
} from 'app/screens/Boards/boardsSelectors'
import { changeInviteValidEmails } from 'app/screens/Boards/inviteSlice'
import { useAppSelector } from 'app/session/useAppSelector'
import { legacyTheme } from 'app/theme/legacyTheme'
import { EmailAddress } from './EmailAddress'

const ids = testIDs.screens.addCollaborators
const separators = [' ', ',']

/** Takes one address after another: a blank, a comma, return or leaving the field ends each. */
export function EmailsInput({ boardId }: { boardId?: string }) {
  const dispatch = useDispatch()
  const emails = useAppSelector(selectValidEmails)
  const openBoardId = useAppSelector(selectBoardId)
  const collaborators = useAppSelector(selectBoardCollaborators)
  const [text, setText] = useState('')

  const commit = () => {
    if (!text) return
    setText('')
    if (emails.some(({ value }) => value === text)) return
    // A board that was made just now has other people than the open one.
    const alreadyCollaborator =
      boardId === openBoardId && collaborators.some(({ email }) => email === text)
    const isValid = isValidEmail(text) && !alreadyCollaborator
    dispatch(changeInviteValidEmails({ value: text, isValid, alreadyCollaborator }))
  }

  const placeholder = localized('screens.add_collaborators.add_emails.placeholder')
  return (
    <View style={styles.row} testID={resolveTestID(ids.emailsWrapper)}>
      {emails.map((email) => (
        <EmailAddress key={email.value} email={email} />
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
          onChangeText: (value) => setText(separators.includes(value.slice(-1)) ? '' : value),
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
    height: 32,
    padding: 0,
    ...(Platform.OS === 'web' && ({ outlineStyle: 'none' } as object)),
  },
})
