import { useFocusEffect, useNavigation } from '@react-navigation/native'
import { useCallback, useEffect, useState } from 'react'
import { Keyboard } from 'react-native'
import { useDispatch } from 'react-redux'
import { SaveAddButton } from 'app/components/buttons/SaveAddButton'
import { headerActionStyles } from 'app/components/buttons/headerActionStyles'
import { getAnswersKey, putEventFaqRequest } from 'app/screens/EditListing/faq/eventFaqSlice'
import { useKept } from 'app/services/forms/useKept'
import { useTopic } from './useEventFaq'

/**
 * Every answer is sent as it is given. This one waits until all are stored, and closes the editor. It
 * stays open when one could not be stored, which the next press sends again.
 */
export function EventFAQSaveButton() {
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const topic = useTopic()
  const form = useKept(getAnswersKey(topic), {}, { isKeptUnsaved: true })
  const { hasTyped, isSending, refusal } = form
  const [isLeaving, setIsLeaving] = useState(false)
  useFocusEffect(
    useCallback(() => {
      if (!isLeaving || isSending) return
      if (!hasTyped) navigation.goBack()
      else if (refusal) setIsLeaving(false)
      // A phone's field keeps the focus, and what was typed into it, until the editor closes.
      else dispatch(putEventFaqRequest(topic))
    }, [dispatch, navigation, topic, isLeaving, isSending, hasTyped, refusal]),
  )
  // Whoever leaves by the way back keeps what was typed, too: the field sends it when it loses the focus.
  useEffect(() => navigation.addListener('beforeRemove', () => Keyboard.dismiss()), [navigation])
  const leave = () => {
    if (!isSending) dispatch(putEventFaqRequest(topic))
    setIsLeaving(true)
  }
  return (
    <SaveAddButton
      onPress={leave}
      actionTextStyle={headerActionStyles.saveActionTextEditSpaceSettings(false)}
    />
  )
}
