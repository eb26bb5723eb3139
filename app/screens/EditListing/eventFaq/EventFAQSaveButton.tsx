import { useNavigation } from '@react-navigation/native'
import { useEffect, useEffectEvent, useState } from 'react'
import { Keyboard } from 'react-native'
import { useDispatch } from 'react-redux'
import { isEqual } from 'app/basics/isEqual'
import { headerActionStyles } from 'app/components/buttons/headerActionStyles'
import { SaveAddButton } from 'app/components/buttons/SaveAddButton'
import { useRunWhileFocused } from 'app/navigation/useRunWhileFocused'
import type { FormValues } from 'app/services/forms/formsSlice'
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
  const [finished, setFinished] = useState<FormValues>()
  const form = useForm<FormValues>(getAnswersKey(topic), {}, { isKeptUnsaved: true })
  const { values, isDirty, isSubmitting, submitError } = form
  const isFinished = isEqual(values, finished)
  const isDone = isFinished && form.isSaved
  useRunWhileFocused(() => {
    if (isDone) navigation.goBack()
  }, [isDone])
  const send = () => void dispatch(putEventFaqRequest(topic))
  // A phone's field keeps the focus, and what was typed into it, until the editor closes.
  const sendRest = useEffectEvent(() => void (isFinished && isDirty && !submitError && send()))
  useEffect(() => {
    if (!isSubmitting) sendRest()
  }, [isSubmitting])
  // Whoever leaves by the way back keeps what was typed, too: the field sends it when it loses the focus.
  useEffect(() => navigation.addListener('beforeRemove', () => Keyboard.dismiss()), [navigation])
  const leave = () => {
    if (!isSubmitting) send()
    setFinished(values)
  }
  return (
    <SaveAddButton
      onPress={leave}
      actionTextStyle={headerActionStyles.saveActionTextEditSpaceSettings(false)}
    />
  )
}
