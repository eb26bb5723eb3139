import { useNavigation } from '@react-navigation/native'
import { useEffect, useEffectEvent, useState } from 'react'
import { Keyboard } from 'react-native'
import { useDispatch } from 'react-redux'
import { isEqual } from 'app/basics/isEqual'
import { headerActionStyles } from 'app/components/buttons/headerActionStyles'
import { SaveAddButton } from 'app/components/buttons/SaveAddButton'
import { showErrorToast } from 'app/components/toasts/showErrorToast'
import { useRunWhileFocused } from 'app/navigation/useRunWhileFocused'
import type { FormValues } from 'app/services/forms/formsSlice'
import { useForm } from 'app/services/forms/useForm'
import { getAnswersKey, putEventFaqRequest } from './eventFaqSlice'
import { useTopic } from './useEventFaq'

/**
 * Answers are saved automatically. This button also saves the text of a field that still has the focus, and closes
 * the editor once everything is saved, unless the host has gone on editing.
 */
export function EventFAQSaveButton() {
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const topic = useTopic()
  /** The values when the host tapped Save. */
  const [submittedValues, setSubmittedValues] = useState<FormValues>()
  const form = useForm<FormValues>(
    getAnswersKey(topic),
    {},
    {
      isKeptUnsaved: true,
      onSubmitError(reason) {
        showErrorToast(reason)
        // A later save doesn't close the editor, until the host taps Save again.
        setSubmittedValues(undefined)
      },
    },
  )
  const { values, isDirty, isSubmitting, submitError } = form
  const isUnchanged = isEqual(values, submittedValues)
  const isDone = isUnchanged && form.isSaved
  useRunWhileFocused(() => {
    if (isDone) navigation.goBack()
  }, [isDone])
  const send = () => void dispatch(putEventFaqRequest(topic))
  // On a phone the field keeps the focus after the tap, and so doesn't send its text itself.
  const sendRest = useEffectEvent(() => void (isUnchanged && isDirty && !submitError && send()))
  useEffect(() => {
    if (!isSubmitting) sendRest()
  }, [isSubmitting])
  // Going back saves the text, too: the field sends it on blur.
  useEffect(() => navigation.addListener('beforeRemove', () => Keyboard.dismiss()), [navigation])
  const saveAndClose = () => {
    if (!isSubmitting) send()
    setSubmittedValues(values)
  }
  return (
    <SaveAddButton
      onPress={saveAndClose}
      actionTextStyle={headerActionStyles.saveActionTextEditSpaceSettings(false)}
    />
  )
}
