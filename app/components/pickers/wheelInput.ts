export type WheelInput = {
  /** The selected item's label. */
  value: string
  /** The element of the selected item. */
  optionID: string
  /** Chooses the item that many places further. */
  step: (by: number) => void
}
