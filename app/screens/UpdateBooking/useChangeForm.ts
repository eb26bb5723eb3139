import { useFormValues } from 'app/services/forms/useForm'
import { getChangeKey, type ChangeValues } from './updateBookingSelectors'
import { useBookingChange } from './useBookingChange'

/** What is typed for the change of a booking, and how a step types into it. */
export function useChangeForm(bookingId: string) {
  const { selectedAddons } = useBookingChange(bookingId)
  const { values, updateValues } = useFormValues<ChangeValues>(getChangeKey(bookingId), {})

  function count(index: number, step: 1 | -1) {
    const { _id = '', count: previous, maxCount = Infinity } = selectedAddons[index]
    if (step > 0 ? previous >= maxCount : previous <= 0) return
    updateValues({ counts: { ...values.counts, [_id]: previous + step } })
  }
  return {
    updateValues,
    /** One more of an add-on, by its place in the list. */
    addOne: (index: number) => count(index, 1),
    removeOne: (index: number) => count(index, -1),
  }
}
