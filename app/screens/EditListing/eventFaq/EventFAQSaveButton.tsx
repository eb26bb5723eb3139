import { useNavigation } from '@react-navigation/native'
import { useEffect, useEffectEvent, useState } from 'react'
import { Keyboard } from 'react-native'
import { useDispatch } from 'react-redux'
import { isSame } from 'app/basics/isSame'
import { headerActionStyles } from 'app/components/buttons/headerActionStyles'
import { SaveAddButton } from 'app/components/buttons/SaveAddButton'
import { useRunWhileFocused } from 'app/navigation/useRunWhileFocused'
import type { Words } from 'app/services/forms/formsSlice'
import { useForm } from 'app/services/forms/useForm'
import { getAnswersKey, putEventFaqRequest } from './eventFaqSlice'
import { useTopic } from './useEventFaq'

/**
 * Every answer is sent as it is given. This one sends what is still being typed, too, and closes the editor once
 * all is stored, unless the host types on meanwhile.
 */
export function EventFAQSaveButton() {
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const topic = useTopic()
  /** The answers at the press. */
  const [finished, setFinished] = useState<Words>()
  const form = useForm<Words>(getAnswersKey(topic), {}, { isKeptUnsaved: true })
  const { words, hasTyped, isSending, refusal } = form
  const isFinished = isSame(words, finished)
  const isDone = isFinished && form.isStored
  useRunWhileFocused(() => {
    if (isDone) navigation.goBack()
  }, [isDone])
  const send = () => void dispatch(putEventFaqRequest(topic))
  // A phone's field keeps the focus, and what was typed into it, until the editor closes.
  const sendRest = useEffectEvent(() => void (isFinished && hasTyped && !refusal && send()))
  useEffect(() => {
    if (!isSending) sendRest()
  }, [isSending])
  // Whoever leaves by the way back keeps what was typed, too: the field sends it when it loses the focus.
  useEffect(() => navigation.addListener('beforeRemove', () => Keyboard.dismiss()), [navigation])
  const leave = () => {
    if (!isSending) send()
    setFinished(words)
  }
  return (
    <SaveAddButton
      onPress={leave}
      actionTextStyle={headerActionStyles.saveActionTextEditSpaceSettings(false)}
    />
  )
}
