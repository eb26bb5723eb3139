import { useState } from 'react'
import { useDispatch } from 'react-redux'
import { selectEventFaq } from 'app/screens/EditListing/editListingSelectors'
import type { EventFaqRecord } from 'app/records/listings/eventFaq/eventFaqRecord'
import { putEventFaqRequest } from 'app/screens/EditListing/faq/eventFaqSlice'
import { useAppSelector } from 'app/session/useAppSelector'

/** The host's answers. Each change is sent at once. */
export function useEventFaq() {
  const eventFaq = useAppSelector(selectEventFaq)
  return { eventFaq, updateParameters: useUpdateParameters() }
}

/** One of the answers. The others may change without a new drawing. */
export function useAnswer<Field extends keyof EventFaqRecord>(field: Field) {
  const answer = useAppSelector((state) => selectEventFaq(state)[field])
  return { answer, updateParameters: useUpdateParameters() }
}

function useUpdateParameters() {
  const dispatch = useDispatch()
  return (answers: EventFaqRecord) => void dispatch(putEventFaqRequest(answers))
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
