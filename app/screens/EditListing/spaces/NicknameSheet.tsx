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
  selectSpaceIdToRename,
  submitChangeSpaceNickname,
} from 'app/screens/EditListing/editSpaceNicknameSlice'
import { useForm } from 'app/services/forms/useForm'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'

/** Names that were saved elsewhere can be longer. */
const LETTERS_LIMIT = 24

const texts = 'screens.my_spaces.edit_space_nickname'

type Props = {
  name: BottomSheetName
  /** The counter shows while at most this many letters remain. */
  remainingShowLimit?: number
  inputTestID: string
  submitTestID?: string
}

/** Edits the private name that a host gives to a space. */
export const NicknameSheet = (props: Props) =>
  // In a browser the sheet would also open if another screen covers its own.
  useIsFocused() && (
    // Rendered above the header as well, whose buttons would navigate away from the open sheet.
    <Portal>
      <OpenableSheet {...props} />
    </Portal>
  )

function OpenableSheet({ name, remainingShowLimit, inputTestID, submitTestID }: Props) {
  const dispatch = useDispatch()
  const { closeBottomSheet } = useBottomSheet()
  const field = useRef<TextInput>(null)
  const spaceId = useAppSelector(selectSpaceIdToRename)
  const stored = useAppSelector((state) => selectNickname(state, spaceId))
  const [isOpen, setIsOpen] = useState(false)
  const { values, updateValues, isDirty } = useForm(
    `nickname/${spaceId}`,
    { nickname: stored },
    // The sheet stays mounted while it is closed, and may be open again when a save ends.
    { isOpen },
  )
  const { nickname } = values
  const canSubmit = isDirty && nickname && nickname.length <= LETTERS_LIMIT

  const submit = () => {
    // The second tap of a double tap arrives during the closing animation.
    if (!isOpen) return
    dispatch(submitChangeSpaceNickname({ spaceId, nickname }))
    // Closes the form at once: a sheet in its closing animation must not show errors.
    setIsOpen(false)
    closeBottomSheet(name)
  }
  const handleSheetChange = (index: number) => {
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
          // A new key unlocks the button, which is locked during a save: the next name may be for another space.
          key={String(isOpen)}
          title={localized(`${texts}.submit`)}
          highlighted
          disabled={!canSubmit}
          onPress={submit}
          {...(submitTestID && { testID: resolveTestID(submitTestID) })}
        />
      )}
      // The sheet may be opened again during its closing animation.
      onAnimate={(_from, to) => setIsOpen(to >= 0)}
      onChange={handleSheetChange}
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
