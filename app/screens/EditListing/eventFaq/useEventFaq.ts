import { useRoute, type RouteProp } from '@react-navigation/native'
import { useState } from 'react'
import { useDispatch } from 'react-redux'
import type { EventFaqRecord } from 'app/records/listings/eventFaq/eventFaqRecord'
import type { EditListingParams } from 'app/screens/EditListing/editListingParams'
import { selectEventFaq } from 'app/screens/EditListing/editListingSelectors'
import { putEventFaqRequest } from 'app/screens/EditListing/faq/eventFaqSlice'
import { useAppSelector } from 'app/session/useAppSelector'

type Route = RouteProp<EditListingParams, 'EditListingSettingsSecondaryScreen'>

/** The space whose answers the editor on screen changes. */
export const useAnsweredSpaceId = () => useRoute<Route>().params.spaceId

/** The host's answers. Each change is sent at once. */
export function useEventFaq() {
  const spaceId = useAnsweredSpaceId()
  const eventFaq = useAppSelector((state) => selectEventFaq(state, spaceId))
  return { eventFaq, updateParameters: useUpdateParameters(spaceId) }
}

/** One of the answers. The others may change without a new drawing. */
export function useAnswer<Field extends keyof EventFaqRecord>(field: Field) {
  const spaceId = useAnsweredSpaceId()
  const answer = useAppSelector((state) => selectEventFaq(state, spaceId)[field])
  return { answer, updateParameters: useUpdateParameters(spaceId) }
}

function useUpdateParameters(spaceId: string) {
  const dispatch = useDispatch()
  return (answers: EventFaqRecord) => void dispatch(putEventFaqRequest({ spaceId, answers }))
}

/** A text until it is sent. A stored one that arrives late is shown, unless the host has typed. */
export function useDraft(stored: string) {
  const [draft, setDraft] = useState<string>()
  return [draft ?? stored, setDraft] as const
}

/** The fields whose answers are of this kind. */
export type KeysOf<Answer> = {
  [Key in keyof EventFaqRecord]-?: NonNullable<EventFaqRecord[Key]> extends Answer ? Key : never
}[keyof EventFaqRecord]
