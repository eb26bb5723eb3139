import { Portal } from '@gorhom/portal'
import { useIsFocused } from '@react-navigation/native'
import { useRef, useState } from 'react'
import { StyleSheet, Text, type TextInput } from 'react-native'
import { useDispatch } from 'react-redux'
import { CloseButton } from 'app/components/buttons/CloseButton'
import { SubmitButton } from 'app/components/buttons/SubmitButton'
import { Input } from 'app/components/fields/Input'
import { BottomSheet } from 'app/components/sheets/BottomSheet'
import type { BottomSheetName } from 'app/components/sheets/bottomSheetNames'
import { useBottomSheet } from 'app/components/sheets/useBottomSheet'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { localized } from 'app/i18n/localized'
import {
  selectNickname,
  selectRenamedSpaceId,
  submitChangeSpaceNickname,
} from 'app/screens/EditListing/editSpaceNicknameSlice'
import { useForm } from 'app/services/forms/useForm'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'

/** Names given elsewhere can be longer. */
const LETTERS_LIMIT = 24

const texts = 'screens.my_spaces.edit_space_nickname'

type Props = {
  name: BottomSheetName
  /** The counter shows while at most this many letters remain. */
  remainingShowLimit?: number
  inputTestID: string
  submitTestID?: string
}

/** Gives a space the name that its host knows it by. */
export const NicknameSheet = (props: Props) =>
  // A browser would open the sheet of a screen that another one covers.
  useIsFocused() && (
    // Above the header too, whose buttons would lead away from an open sheet.
    <Portal>
      <OpenableSheet {...props} />
    </Portal>
  )

function OpenableSheet({ name, remainingShowLimit, inputTestID, submitTestID }: Props) {
  const dispatch = useDispatch()
  const { closeBottomSheet } = useBottomSheet()
  const field = useRef<TextInput>(null)
  const spaceId = useAppSelector(selectRenamedSpaceId)
  const stored = useAppSelector((state) => selectNickname(state, spaceId))
  const [isOpen, setIsOpen] = useState(false)
  const { values, updateValues, isDirty } = useForm(
    `nickname/${spaceId}`,
    { nickname: stored },
    // The sheet may be open again by then.
    { isOpen },
  )
  const { nickname } = values
  const canSubmit = isDirty && nickname && nickname.length <= LETTERS_LIMIT

  const submit = () => {
    // The second press of two comes while the sheet leaves.
    if (!isOpen) return
    dispatch(submitChangeSpaceNickname({ spaceId, nickname }))
    // A sheet on its way out tells nothing any more.
    setIsOpen(false)
    closeBottomSheet(name)
  }
  const follow = (index: number) => {
    setIsOpen(index >= 0)
    if (index >= 0) field.current?.focus()
    else field.current?.blur()
  }
  return (
    <BottomSheet
      name={name}
      title={localized(`${texts}.title`)}
      closeButtonShown={false}
      renderHeaderLeft={() => <CloseButton onPress={() => closeBottomSheet(name)} />}
      renderHeaderRight={() => (
        <SubmitButton
          // A button that has sent is locked until the outcome, and the next name may be for another space.
          key={String(isOpen)}
          title={localized(`${texts}.submit`)}
          highlighted
          disabled={!canSubmit}
          onPress={submit}
          {...(submitTestID && { testID: resolveTestID(submitTestID) })}
        />
      )}
      // The sheet may be opened again before it has come to rest.
      onAnimate={(_from, to) => setIsOpen(to >= 0)}
      onChange={follow}
    >
      <Input
        inputRef={field}
        bottomSheetInput
        aria-label={localized(`${texts}.title`)}
        value={nickname}
        onChange={(text) => updateValues({ nickname: text })}
        lettersLimit={LETTERS_LIMIT}
        canShorten
        remainingShowLimit={remainingShowLimit}
        testID={resolveTestID(inputTestID)}
      />
      <Text style={styles.description}>{localized(`${texts}.description`)}</Text>
    </BottomSheet>
  )
}

const styles = StyleSheet.create({
  description: {
    ...legacyTheme.corvantiaTypography.Small,
    color: colorTokens.gray600,
    marginTop: 8,
    marginBottom: 16,
  },
})
