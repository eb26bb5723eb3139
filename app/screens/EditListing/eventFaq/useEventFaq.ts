import { useRoute, type RouteProp } from '@react-navigation/native'
import { createContext, use } from 'react'
import { useStore } from 'react-redux'
import { isEqual } from 'app/basics/isEqual'
import type { EventFaqItem, EventFaqRecord } from 'app/records/listings/eventFaq/eventFaqRecord'
import type { EventTopic } from 'app/screens/EditListing/contentKeys'
import type { EditListingParams } from 'app/screens/EditListing/editListingParams'
import { selectAnswers, selectEventFaq } from 'app/screens/EditListing/editListingSelectors'
import { formEdited } from 'app/services/forms/formsSlice'
import type { RootState } from 'app/session/rootState'
import { useAppSelector } from 'app/session/useAppSelector'
import { getAnswersKey, putEventFaqRequest } from './eventFaqSlice'

type Route = RouteProp<EditListingParams, 'EditListingSettingsSecondaryScreen'>

/** The topic of the open editor. */
export function useTopic() {
  const { spaceId, subsectionVariant } = useRoute<Route>().params
  return { spaceId, topic: subsectionVariant as EventTopic }
}

/** All answers about the space, and how to change them. */
export function useEventFaq() {
  const topic = useTopic()
  const eventFaq = useAppSelector((state) => selectAnswers(state, topic), isEqual)
  return { eventFaq, ...useUpdates() }
}

/** What answers were before they were switched off, while their editor is open. */
export const PreviousAnswers = createContext<{ current: EventFaqRecord }>({ current: {} })

/** A single answer. Changes of the others don't re-render the component. */
export function useAnswer<Field extends keyof EventFaqRecord>(field: Field) {
  const topic = useTopic()
  const answer = useAppSelector((state) => selectAnswers(state, topic)[field], isEqual)
  const previousRef = use(PreviousAnswers)
  const updates = useUpdates()
  return {
    answer,
    ...updates,
    /** Changes a text without saving it. One that the host deletes doesn't come back. */
    updateAnswer(text: string) {
      delete previousRef.current[field]
      updates.updateValues({ [field]: text })
    },
    /** Off saves `off`. On saves the answer as it was before, or `blank` if it has not been on. */
    switchAnswer(isOn: boolean, off: EventFaqRecord[Field], blank?: EventFaqRecord[Field]) {
      // Quick taps may switch off twice before the component re-renders.
      if (!isOn && !isEqual(answer, off)) previousRef.current[field] = answer
      const previous = isOn ? previousRef.current[field] : undefined
      const next = isOn ? (previous ?? blank) : off
      const restored = previous === undefined ? undefined : field
      if (next !== undefined) updates.updateParameters({ [field]: next }, restored)
    },
  }
}

function useUpdates() {
  const { dispatch, getState } = useStore<RootState>()
  const topic = useTopic()
  /** `blank` is the merge base of an item that was only switched on: it is stored empty, but shows these values. */
  const updateValues = (values: EventFaqRecord, blank?: EventFaqItem) => {
    const stored = selectEventFaq(getState(), topic.spaceId)
    const items = Object.entries(values).map(([name]) => [
      name,
      { ...blank, ...stored[name as KeysOf<EventFaqItem>] },
    ])
    const initialValues = blank ? Object.fromEntries(items) : stored
    dispatch(formEdited({ key: getAnswersKey(topic), values, initialValues }))
  }
  return {
    /** Changes the form without saving it, for text that is still being edited. */
    updateValues,
    /** Saves the changes. */
    send: () => void dispatch(putEventFaqRequest(topic)),
    /** Changes answers and saves them at once. */
    updateParameters(answers: EventFaqRecord, restored?: keyof EventFaqRecord) {
      updateValues(answers)
      dispatch(putEventFaqRequest({ ...topic, restored }))
    },
  }
}

/** The names of the fields whose answers have this type. */
export type KeysOf<Answer> = {
  [Key in keyof EventFaqRecord]-?: NonNullable<EventFaqRecord[Key]> extends Answer ? Key : never
}[keyof EventFaqRecord]
