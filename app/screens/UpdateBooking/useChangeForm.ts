import { useFormValues } from 'app/services/forms/useForm'
import { getChangeKey, type ChangeValues } from './updateBookingSelectors'
import { useBookingChange } from './useBookingChange'

/** Updates the form of a booking's change, which all steps share. */
export function useChangeForm(bookingId: string) {
  const { selectedAddons } = useBookingChange(bookingId)
  const { values, updateValues } = useFormValues<ChangeValues>(getChangeKey(bookingId), {})

  function changeCount(index: number, step: 1 | -1) {
    const { _id = '', count: previous, maxCount = Infinity } = selectedAddons[index]
    if (step > 0 ? previous >= maxCount : previous <= 0) return
    updateValues({ counts: { ...values.counts, [_id]: previous + step } })
  }
  return {
    updateValues,
    /** Adds one of an add-on, by its index in the list. */
    addOne: (index: number) => changeCount(index, 1),
    removeOne: (index: number) => changeCount(index, -1),
    /** Sets the price of an add-on for this offer alone. Without one, the agreed or listed price applies. */
    setPrice: (id: string, price?: number) =>
      updateValues({ prices: { ...values.prices, [id]: price } }),
  }
}
