import { useFocusEffect, useNavigation } from '@react-navigation/native'
import { useCallback, useEffect, useState } from 'react'
import { Keyboard } from 'react-native'
import { useDispatch } from 'react-redux'
import { SaveAddButton } from 'app/components/buttons/SaveAddButton'
import { headerActionStyles } from 'app/components/buttons/headerActionStyles'
import {
  selectEventFaqIsSubmitting,
  selectUnstoredEventFaq,
} from 'app/screens/EditListing/editListingSelectors'
import { putEventFaqRequest } from 'app/screens/EditListing/faq/eventFaqSlice'
import { useAppSelector } from 'app/session/useAppSelector'
import { useAnsweredSpaceId } from './useEventFaq'

const KEYBOARD_LEAVES = 200

/**
 * Every answer is sent as it is given. This one waits until all are stored, and closes the editor. It
 * stays open when one could not be stored, which the next press sends again.
 */
export function EventFAQSaveButton() {
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const spaceId = useAnsweredSpaceId()
  const isSubmitting = useAppSelector((state) => selectEventFaqIsSubmitting(state, spaceId))
  const unstored = useAppSelector((state) => selectUnstoredEventFaq(state, spaceId))
  const isAllStored = Object.keys(unstored).length === 0
  const [isLeaving, setIsLeaving] = useState(false)
  useFocusEffect(
    useCallback(() => {
      if (!isLeaving || isSubmitting) return
      if (isAllStored) navigation.goBack()
      else setIsLeaving(false)
    }, [navigation, isLeaving, isSubmitting, isAllStored]),
  )
  // Whoever leaves by the way back keeps what was typed, too.
  useEffect(() => navigation.addListener('beforeRemove', () => Keyboard.dismiss()), [navigation])
  const leave = () => {
    if (!isAllStored) dispatch(putEventFaqRequest({ spaceId, answers: unstored }))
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
