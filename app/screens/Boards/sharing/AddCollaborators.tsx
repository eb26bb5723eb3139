/*
 * Shows the invitation form for one board: the address field, a personal message and the errors of
 * both. Its values are shared through the key from `useInviteForm`, so an address entered in
 * `EmailsInput` changes what the validations report here without any props for it. Nothing in this
 * component submits the form. It only follows the result: a loader while `isSubmitting`, a dialog
 * on an error, and a step back once `isSaved` is true.
 */
import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native'
import { useEffect } from 'react'
import { StyleSheet, Text } from 'react-native'
import { useDispatch } from 'react-redux'
import { ErrorMessage } from 'app/components/fields/ErrorMessage'
import { TextArea } from 'app/components/fields/TextArea'
import { Divider } from 'app/components/layout/Divider'
import { KeyboardAvoidingScrollView } from 'app/components/layout/KeyboardAvoidingScrollView'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { ScreenLoader } from 'app/components/layout/ScreenLoader'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { useErrorDialog } from 'app/navigation/useErrorDialog'
import { useRunWhileFocused } from 'app/navigation/useRunWhileFocused'
import { withDrag } from 'app/platform/views/keyboardDismissal'
import { getAllBoardsRequest } from 'app/records/boards/allBoardsSlice'
import { useBoard } from 'app/records/boards/useBoard'
import type { BoardsParams } from 'app/screens/Boards/boardsParams'
import { useForm } from 'app/services/forms/useForm'
import { legacyTheme } from 'app/theme/legacyTheme'
import { EmailsInput } from './EmailsInput'
import { MAX_MESSAGE, useAddCollaboratorsValidations } from './useAddCollaboratorsValidations'
import { useInviteForm } from './useInviteForm'

const ids = testIDs.screens.addCollaborators
/**
 * Prefix of the translation keys: `${texts}.title` becomes `screens.add_collaborators.title`.
 */
const texts = 'screens.add_collaborators'

/** Invites people to a board by e-mail. */
export function AddCollaborators() {
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const { externalId } = useRoute<RouteProp<BoardsParams, 'AddCollaboratorsScreen'>>().params
  // The key contains the board's id, as in `collaborators/b1` for the board `b1`, so the entries
  // for one board don't show up in the form of another.
  const { key, stored } = useInviteForm(externalId)
  const showErrorDialog = useErrorDialog()
  // `key` and `stored` have to be those of `useInviteForm`. With a different key, the message
  // edited here would be separate from the one that the validations check and the button sends.
  const { values, updateValues, isSubmitting, isSaved } = useForm(key, stored, {
    onSubmitError: (reason) =>
      showErrorDialog(localized('common.exceptions.something_went_wrong_2'), reason),
  })
  const { emailsError, inviteMessageError } = useAddCollaboratorsValidations(externalId)

  useBoard(externalId)
  // `void` makes the effect return undefined. React would take a returned value for a cleanup
  // function.
  useEffect(() => void dispatch(getAllBoardsRequest()), [dispatch])
  useRunWhileFocused(() => {
    if (isSaved) navigation.goBack()
  }, [isSaved])

  // Both errors are empty strings when there is nothing to report, and `!!` keeps such a string
  // from becoming a child outside a `Text`. With "handled", a tap on a button inside the scroll
  // view reaches it even while the keyboard is open.
  return (
    <ScreenContainer edges={['bottom']}>
      <KeyboardAvoidingScrollView
        keyboardDismissMode={withDrag}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
        renderHeader={() => isSubmitting && <ScreenLoader />}
      >
        <Text role="heading" aria-level={1} style={styles.title}>
          {localized(`${texts}.title`)}
        </Text>
        <Text style={styles.subtitle}>{localized(`${texts}.add_emails.title`)}</Text>
        <EmailsInput externalId={externalId} />
        {!!emailsError && (
          <ErrorMessage testID={resolveTestID(ids.enterEmailInputError)}>
            {emailsError}
          </ErrorMessage>
        )}
        <Divider variant="extraSmall" />
        <TextArea
          title={localized(`${texts}.add_personal_message.title`)}
          value={values.message}
          onChange={(message) => updateValues({ message })}
          maxLength={MAX_MESSAGE}
          autoCorrect={false}
          hasError={Boolean(inviteMessageError)}
          errorMessage={inviteMessageError}
          style={styles.message}
          testID={ids.enterMessageInput}
        />
      </KeyboardAvoidingScrollView>
    </ScreenContainer>
  )
}

const { corvantiaHeadlines, corvantiaTypography } = legacyTheme

const styles = StyleSheet.create({
  content: { paddingHorizontal: 16, paddingTop: 8, paddingBottom: 24 },
  title: { ...corvantiaHeadlines.H4, marginBottom: 24 },
  subtitle: { ...corvantiaTypography.Medium, marginBottom: 12 },
  message: { borderWidth: 0, paddingHorizontal: 0, minHeight: 120 },
})
