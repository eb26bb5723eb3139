import { useState } from 'react'
import { useDispatch } from 'react-redux'
import { selectEventFaq } from 'app/screens/EditListing/editListingSelectors'
import type { EventFaqRecord } from 'app/screens/EditListing/faq/eventFaqRecord'
import { putEventFaqRequest } from 'app/screens/EditListing/faq/eventFaqSlice'
import { useAppSelector } from 'app/session/useAppSelector'

/** The host's answers. Each change is sent at once. */
export function useEventFaq() {
  const dispatch = useDispatch()
  return {
    eventFaq: useAppSelector(selectEventFaq),
    updateParameters: (answers: EventFaqRecord) => void dispatch(putEventFaqRequest(answers)),
  }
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
