import { useRoute, type RouteProp } from '@react-navigation/native'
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

/** What the editor on screen asks. */
export function useTopic() {
  const { spaceId, subsectionVariant } = useRoute<Route>().params
  return { spaceId, topic: subsectionVariant as EventTopic }
}

/** The host's answers. */
export function useEventFaq() {
  const topic = useTopic()
  const eventFaq = useAppSelector((state) => selectAnswers(state, topic), isEqual)
  return { eventFaq, ...useUpdates() }
}

/** One of the answers. The others may change without a new drawing. */
export function useAnswer<Field extends keyof EventFaqRecord>(field: Field) {
  const topic = useTopic()
  const answer = useAppSelector((state) => selectAnswers(state, topic)[field], isEqual)
  return { answer, ...useUpdates() }
}

function useUpdates() {
  const { dispatch, getState } = useStore<RootState>()
  const topic = useTopic()
  /** An item that was only switched on holds nothing, and shows the blank one. */
  const updateValues = (values: EventFaqRecord, blank?: EventFaqItem) => {
    const held = selectEventFaq(getState(), topic.spaceId)
    const items = Object.entries(values).map(([name]) => [
      name,
      { ...blank, ...held[name as KeysOf<EventFaqItem>] },
    ])
    const initialValues = blank ? Object.fromEntries(items) : held
    dispatch(formEdited({ key: getAnswersKey(topic), values, initialValues }))
  }
  const send = () => void dispatch(putEventFaqRequest(topic))
  return {
    /** Holds what is being typed. */
    updateValues,
    /** Sends what was typed. */
    send,
    /** An answer that is sent at once. */
    updateParameters(answers: EventFaqRecord) {
      updateValues(answers)
      send()
    },
  }
}

/** The fields whose answers are of this kind. */
export type KeysOf<Answer> = {
  [Key in keyof EventFaqRecord]-?: NonNullable<EventFaqRecord[Key]> extends Answer ? Key : never
}[keyof EventFaqRecord]
