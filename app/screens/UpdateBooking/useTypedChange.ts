import { useFormWords } from 'app/services/forms/useForm'
import { getChangeKey, type TypedChange } from './updateBookingSelectors'
import { useBookingChange } from './useBookingChange'

/** What is typed for the change of a booking, and how a step types into it. */
export function useTypedChange(bookingId: string) {
  const { selectedAddons } = useBookingChange(bookingId)
  const { words, type } = useFormWords<TypedChange>(getChangeKey(bookingId), {})

  function count(index: number, step: 1 | -1) {
    const { _id = '', count: former, maxCount = Infinity } = selectedAddons[index]
    if (step > 0 ? former >= maxCount : former <= 0) return
    type({ counts: { ...words.counts, [_id]: former + step } })
  }
  return {
    type,
    /** One more of an add-on, by its place in the list. */
    addOne: (index: number) => count(index, 1),
    removeOne: (index: number) => count(index, -1),
  }
}
