import { useFocusEffect, useNavigation } from '@react-navigation/native'
import { useCallback, useEffect, useState } from 'react'
import { Keyboard } from 'react-native'
import { SaveAddButton } from 'app/components/buttons/SaveAddButton'
import { headerActionStyles } from 'app/components/buttons/headerActionStyles'
import { selectEventFaqIsSubmitting } from 'app/screens/EditListing/editListingSelectors'
import { useAppSelector } from 'app/session/useAppSelector'

const KEYBOARD_LEAVES = 200

/** Every answer is sent as it is given. This one waits for the last of them, and closes the editor. */
export function EventFAQSaveButton() {
  const navigation = useNavigation()
  const isSubmitting = useAppSelector(selectEventFaqIsSubmitting)
  const [isLeaving, setIsLeaving] = useState(false)
  useFocusEffect(
    useCallback(() => {
      if (isLeaving && !isSubmitting) navigation.goBack()
    }, [navigation, isLeaving, isSubmitting]),
  )
  // Whoever leaves by the way back keeps what was typed, too.
  useEffect(() => navigation.addListener('beforeRemove', () => Keyboard.dismiss()), [navigation])
  const leave = () => {
    // A browser's field has lost the focus to this button already.
    if (!Keyboard.isVisible()) return setIsLeaving(true)
    // The field sends what it holds when it loses the keyboard.
    Keyboard.dismiss()
    setTimeout(() => setIsLeaving(true), KEYBOARD_LEAVES)
  }
  return (
    <SaveAddButton
      onPress={leave}
      actionTextStyle={headerActionStyles.saveActionTextEditSpaceSettings(false)}
    />
  )
}
