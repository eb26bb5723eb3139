import { useFocusEffect, useNavigation } from '@react-navigation/native'
import { useCallback, useEffect, useState } from 'react'
import { Keyboard } from 'react-native'
import { useDispatch } from 'react-redux'
import { SaveAddButton } from 'app/components/buttons/SaveAddButton'
import { headerActionStyles } from 'app/components/buttons/headerActionStyles'
import { getAnswersKey, putEventFaqRequest } from './eventFaqSlice'
import type { Words } from 'app/services/forms/formsSlice'
import { useForm } from 'app/services/forms/useForm'
import { isSame } from 'app/services/values/isSame'
import { useTopic } from './useEventFaq'

/**
 * Every answer is sent as it is given. This one waits until all are stored, and closes the editor. It
 * stays open for a host who types on meanwhile, and when an answer could not be stored: the next press
 * sends that again.
 */
export function EventFAQSaveButton() {
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const topic = useTopic()
  const form = useForm<Words>(getAnswersKey(topic), {}, { isKeptUnsaved: true })
  const { words, hasTyped, isSending, refusal } = form
  /** The answers at the press. */
  const [finished, setFinished] = useState<Words>()
  const isLeaving = finished !== undefined
  const hasTypedOn = !isSame(words, finished)
  useFocusEffect(
    useCallback(() => {
      if (!isLeaving || isSending) return
      if (!hasTyped) navigation.goBack()
      else if (refusal || hasTypedOn) setFinished(undefined)
      // A phone's field keeps the focus, and what was typed into it, until the editor closes.
      else dispatch(putEventFaqRequest(topic))
    }, [dispatch, navigation, topic, isLeaving, isSending, hasTyped, hasTypedOn, refusal]),
  )
  // Whoever leaves by the way back keeps what was typed, too: the field sends it when it loses the focus.
  useEffect(() => navigation.addListener('beforeRemove', () => Keyboard.dismiss()), [navigation])
  const leave = () => {
    if (!isSending) dispatch(putEventFaqRequest(topic))
    setFinished(words)
  }
  return (
    <SaveAddButton
      onPress={leave}
      actionTextStyle={headerActionStyles.saveActionTextEditSpaceSettings(false)}
    />
  )
}
